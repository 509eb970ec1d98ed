import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ImageProps } from 'expo-image';
import { PixelRatio, StyleSheet, View } from 'react-native';
import * as network from '../platform/network';
import { FinePicture } from './FinePicture';
import { Picture } from './Picture';

const mockFetched = jest.fn();
let mockShown: ImageProps;
jest.mock('expo-image', () => ({
  Image: (props: ImageProps) => {
    mockShown = props;
    // A retry changes the key in Picture, which mounts this anew, so the number of mounts is the
    // number of fetches.
    jest.requireActual('react').useEffect(() => mockFetched(), []);
    return null;
  },
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a picture that got lost is fetched again: after a moment, then every minute, and once the network is back', () => {
  let tell: (isThere: boolean) => void = () => undefined;
  const leave = jest.fn();
  jest.spyOn(network, 'onNetworkChange').mockImplementation((told) => {
    tell = told;
    told(true);
    return leave;
  });
  render(<Picture source="https://school.test/frog.png" />);
  const miss = () => act(() => mockShown.onError?.({ error: '' }));
  const fetchedIn = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return mockFetched.mock.calls.length;
  };
  miss();
  // The first wait is 2000 ms: at 1000 only the first fetch has run, at 3000 the second has too.
  expect([fetchedIn(1000), fetchedIn(2000)]).toEqual([1, 2]);
  // The waits of 6, 20 and 60 seconds each fit into the minute, which brings the count from 2 to
  // 5.
  for (const _ of [1, 2, 3]) {
    miss();
    fetchedIn(60_000);
  }
  expect(fetchedIn(600_000)).toBe(5);

  act(() => tell(false));
  expect(fetchedIn(600_000)).toBe(5);
  act(() => tell(true));
  expect(fetchedIn(0)).toBe(6);
  miss();
  act(() => tell(false));
  // Nothing is asked for where nothing can come.
  expect(fetchedIn(600_000)).toBe(6);
  act(() => tell(true));
  act(() => mockShown.onLoad?.({} as never));
  expect([fetchedIn(600_000), leave.mock.calls.length]).toEqual([7, 1]);
});

test('a worksheet that is drawn closer is unpacked finer, as far as a phone’s memory goes', () => {
  const sheet = (isClose: boolean) => (
    <FinePicture source="https://school.test/sheet.jpg" isClose={isClose} />
  );
  const { rerender } = render(sheet(false));
  const [around, within] = screen.UNSAFE_getAllByType(View);
  fireEvent(around, 'layout', { nativeEvent: { layout: { width: 390, height: 780 } } });
  act(() => mockShown.onLoad?.({ source: { width: 3000, height: 4000 } } as never));
  rerender(sheet(true));
  const { width, transform } = StyleSheet.flatten(within.props.style);
  const growth = Number.parseFloat(width) / 100;
  // 3000 by 4000 fitted into 390 by 780 is 390 by 520, so 520 is the longer side before it grows.
  expect(520 * growth * PixelRatio.get()).toBeCloseTo(4096);
  expect(transform).toEqual([{ scale: 1 / growth }]);
});
