import { act, fireEvent } from '@testing-library/react-native';
import { device } from '../../platform/device';
import { pass, playIn } from '../../testing/filmStage';
import { memoryFiles } from '../../testing/memoryFiles';
import { EmbeddedImageViewer } from './EmbeddedImageViewer';
import { EmbeddedPDFViewer } from './EmbeddedPDFViewer';

const mockOpened: string[] = [];
jest.mock('./PdfPages', () => ({
  PdfPages({ file }: { file?: string }) {
    jest.requireActual('react').useEffect(() => void (file && mockOpened.push(file)), [file]);
    return null;
  },
}));
test('a document opens once, in full screen, and gives way to the next', async () => {
  jest.useFakeTimers();
  memoryFiles();
  const [tree, frog] = ['https://host/tree.pdf', 'https://host/frog.pdf'];
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const { app, change, unmount } = playIn(EmbeddedPDFViewer, { pdfUrl: tree });
  await wait(2000);
  expect([mockOpened.length, app.state.globalWebViewIsFullscreen]).toEqual([1, true]);

  change({ pdfUrl: frog });
  await wait(2000);
  expect(mockOpened).toEqual(['tree', 'frog'].map((name) => expect.stringContaining(name)));
  unmount();
  jest.useRealTimers();
});

describe('a handed-in picture', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const open = (its = {}) =>
    playIn(EmbeddedImageViewer, {
      imageUrl: 'a.png',
      showToggleFullscreen: true,
      ...its,
    });

  test('takes the whole display by itself, and goes back before it is marked', () => {
    const onMark = jest.fn();
    const { app, screen } = open({ onMark });
    pass(1000);
    expect(app.state.globalWebViewIsFullscreen).toBe(true);
    fireEvent.press(screen.getByRole('button', { name: 'Marking' }));
    pass(500);
    expect([app.state.globalWebViewIsFullscreen, onMark.mock.calls.length]).toEqual([false, 0]);
    pass(100);
    expect(onMark).toHaveBeenCalledTimes(1);
  });

  test('leaves everything as it was when it closes on the way', () => {
    const { app, unmount } = open();
    pass(300);
    unmount();
    pass(2000);
    expect(app.state.globalWebViewIsFullscreen).toBe(false);
  });

  test('stays in its place on tablets that do not bear it', () => {
    const { os, model } = device;
    Object.assign(device, { os: 'android', model: 'TabVane 8' });
    const { app } = open();
    pass(2000);
    Object.assign(device, { os, model });
    expect(app.state.globalWebViewIsFullscreen).toBe(false);
  });
});
