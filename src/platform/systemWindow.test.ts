/*
 * Drives the queue of system windows on a fake clock, with windows that stay open until the test
 * closes them. The tests share that queue, so each has to leave it free for the next.
 */
import { appIsTapped, openSystemWindow } from './systemWindow';

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The last window closed still holds the queue for its 600 ms of fading.
  await jest.advanceTimersByTimeAsync(600);
  jest.useRealTimers();
});

/** A window that tells what came of it once it is closed, and then takes its time to fade. */
function windowOf(what: string) {
  let close!: (told: string) => void;
  const open = jest.fn(() => new Promise<string>((tell) => (close = tell)));
  const told = openSystemWindow(what, open);
  return { open, told, close: (word: string) => close(word) };
}

test('each window waits until the last one has faded, whatever became of it', async () => {
  const refused = openSystemWindow('camera', () => Promise.reject(new Error('permission')));
  const library = windowOf('library');
  await expect(refused).rejects.toThrow('permission');
  expect(library.open).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(600);
  expect(library.open).toHaveBeenCalled();
  const page = windowOf('page');
  library.close('a photo');
  expect(await library.told).toBe('a photo');
  await jest.advanceTimersByTimeAsync(300);
  expect(page.open).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(300);
  expect(page.open).toHaveBeenCalled();
  // Left open, this one would keep the sheet of the next test from opening.
  page.close('');
});

test('a double tap opens one window, and one that went without a word keeps no other away', async () => {
  const sheet = windowOf('sheet');
  await jest.advanceTimersByTimeAsync(600);
  const again = windowOf('sheet');
  // Only 600 ms after the sheet opened, this tap is within the 1000 ms a window may take to come,
  // so it doesn't end the wait.
  appIsTapped();
  expect(await again.told).toBeUndefined();
  await jest.advanceTimersByTimeAsync(5000);
  const camera = windowOf('camera');
  await jest.advanceTimersByTimeAsync(5000);
  expect([sheet.open, again.open, camera.open].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  // More than 10 seconds on, the same tap counts: the sheet is taken for gone, and the camera
  // follows after the fade.
  appIsTapped();
  await jest.advanceTimersByTimeAsync(600);
  expect(camera.open).toHaveBeenCalled();
});
