/*
 * Checks that an ended page is taken away, and that Retry mounts it again without calling onRetry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PdfPages } from './PdfPages';

// Pages draws no WebView while its html is empty, so this piece is enough.
jest.mock('./pdfPage', () => ({ pdfPage: async () => '<p>' }));
const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props;

test('a document whose page the system has ended comes back where it was read, once somebody asks for it', async () => {
  const onRetry = jest.fn();
  const onRead = jest.fn();
  const reading = { page: 4, numberOfPages: 5 };
  render(<PdfPages language="english" file="/a.pdf" percent={100} {...{ reading, onRead, onRetry }} />);
  await act(async () => undefined);
  const say = (word: object) =>
    act(() => page()?.onMessage({ nativeEvent: { data: JSON.stringify(word), url: 'about:blank' } }));
  // A message without end, link or isBroken counts as a reading: it marks the document as open and
  // removes the spinner.
  say(reading);
  expect(screen.queryByRole('progressbar')).toBeNull();

  act(() => page()?.onRenderProcessGone());
  expect(page()).toBeUndefined();
  await act(async () => fireEvent.press(screen.getByLabelText('Retry')));
  expect([page() !== undefined, onRetry.mock.calls.length]).toEqual([true, 0]);
});
