/*
 * Opens the photo picker with the device's own photo window replaced by a spy, and checks what
 * reaches the opener and when the picker goes back. Each test queues the batches that the window
 * will return, lets the picker ask for the first on opening, then taps, submits or leaves. The
 * spies sit on the shared library object, so they are restored after each test.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { library } from '../../platform/library';
import type { LibraryItem } from '../../platform/library.types';
import { onStage } from '../../testing/onStage';
import { PhotoLibrary } from '../PhotoLibrary';

const photo = (place: number): LibraryItem => ({
  id: `${place}`,
  name: `${place}.jpg`,
  picture: `picture ${place}`,
  path: `/photos/${place}.jpg`,
});
const photos = (...places: number[]) => places.map(photo);
afterEach(() => jest.restoreAllMocks());

/** The device's own window, in which these are chosen one time after the other. */
async function open(...chosen: LibraryItem[][]) {
  const choose = jest.spyOn(library, 'choose').mockResolvedValue({ items: [] });
  // Queued batches are used up in order; every later call gets the empty default.
  for (const items of chosen) choose.mockResolvedValueOnce({ items });
  const give = jest.fn();
  const stage = onStage(PhotoLibrary, { most: 3, give });
  // Lets the first choice, which the picker asks for on opening, arrive before a test goes on.
  await act(async () => undefined);
  const tap = (label: string) => act(async () => fireEvent.press(stage.getByLabelText(label)));
  const picker = () => stage.opened.current as PhotoLibrary;
  /** What the opener gets once the picker has closed. */
  const submit = async () => {
    await act(() => picker().submit());
    stage.unmount();
    return give.mock.calls;
  };
  return { ...stage, choose, tap, picker, submit };
}

test('what was chosen is handed over in that order, up to as many as are wanted', async () => {
  // Labels count places, not ids. Of 4, 1, 7, 9 the first three are chosen, as three is the most;
  // "Photo 1" drops id 4 and "Photo 4" adds id 9, which leaves 1, 7, 9.
  const { choose, tap, submit, navigation } = await open(photos(4, 1), photos(7, 9));
  await tap('Add');
  await tap('Photo 1');
  await tap('Photo 4');
  expect(choose.mock.calls).toEqual([
    ['photo', 3],
    ['photo', 1],
  ]);
  expect(navigation.setParams).toHaveBeenLastCalledWith({ selectedPhotos: 3 });
  expect(await submit()).toEqual([
    [[1, 7, 9].map((place) => ({ path: `/photos/${place}.jpg`, name: `${place}.jpg` }))],
  ]);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('without a choice it says so and stays; left like that it gives nothing', async () => {
  const { tap, submit, alert, navigation } = await open(photos(1));
  await tap('Photo 1');
  expect(await submit()).toEqual([[undefined]]);
  expect([alert.mock.lastCall?.[1], navigation.goBack.mock.calls]).toEqual(['No photo selected.', []]);
});

test('leaving with a choice asks first', async () => {
  const { picker, answer, navigation } = await open(photos(1));
  // Not awaited: leaving waits for the answer given on the next line.
  void picker().leave();
  await answer('No');
  expect(navigation.goBack).not.toHaveBeenCalled();
  void picker().leave();
  await answer('Yes');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('whoever leaves the device’s own window without a choice is back where they were', async () => {
  const { navigation } = await open();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
