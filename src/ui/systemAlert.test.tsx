/*
 * Renders the host, asks a question tied to a promise, and checks that the question goes when the
 * promise is fulfilled, with no button pressed.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AlertHost, showAlert } from './systemAlert';

test('a question goes by itself once there is nothing left to answer', async () => {
  render(<AlertHost />);
  // Takes over the promise's `done`, so that the test decides when it is fulfilled.
  let tell = () => {};
  await act(async () =>
    showAlert('', 'No answer came', undefined, new Promise<void>((done) => (tell = done))),
  );
  expect(screen.getByText('No answer came')).toBeTruthy();
  // The question is taken back in a `then`, which runs later: the awaited `act` lets that and the
  // new render happen before the check.
  await act(async () => tell());
  expect(screen.queryByText('No answer came')).toBeNull();
});
