/*
 * Checks with fake timers that a part whose first try fails is tried again by itself and then
 * drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later } from './later';

test('a part that could not be fetched comes as soon as it can', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('no network'));
  // Only the first call rejects; `mockResolvedValue` answers the later ones and returns the mock
  // itself.
  const Part = later(load.mockResolvedValue(() => <Text>Here</Text>));
  render(<Part />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The next try is due 3000 ms after the failure: 1000 is too early, 4000 in all is enough.
  expect(screen.queryByText('Here')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('Here')).toBeTruthy();
});
