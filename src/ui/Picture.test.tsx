import { act, render } from '@testing-library/react-native';
import type { ImageProps } from 'expo-image';
import * as network from '../platform/network';
import { Picture } from './Picture';

const mockFetched = jest.fn();
let mockShown: ImageProps;
jest.mock('expo-image', () => ({
  Image: (props: ImageProps) => {
    mockShown = props;
    jest.requireActual('react').useEffect(() => mockFetched(), []);
    return null;
  },
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a picture that got lost is fetched again: after a moment, a few times, and once the network is back', () => {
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
  expect([fetchedIn(1000), fetchedIn(2000)]).toEqual([1, 2]);
  for (const _ of [1, 2, 3]) {
    miss();
    fetchedIn(60_000);
  }
  expect(fetchedIn(600_000)).toBe(4);

  act(() => tell(false));
  expect(fetchedIn(600_000)).toBe(4);
  act(() => tell(true));
  expect(fetchedIn(0)).toBe(5);
  miss();
  act(() => tell(false));
  // Nothing is asked for where nothing can come.
  expect(fetchedIn(600_000)).toBe(5);
  act(() => tell(true));
  act(() => mockShown.onLoad?.({} as never));
  expect([fetchedIn(600_000), leave.mock.calls.length]).toEqual([6, 1]);
});
