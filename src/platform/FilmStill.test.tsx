/*
 * Checks how several FilmStill on one page take turns at making a player, with a mock in place of
 * expo-video. Each mock player stands in a set from its making to its release, so the tests can
 * read at any moment which are open. Fake timers drive both the mock's delay and the waiting in
 * the component.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SharedObject } from 'expo';
import { Image } from 'expo-image';
import { FilmStill } from './FilmStill';

/** The players that a device has to keep, and what each of them can show. */
const mockOpen = new Set<MockPlayer>();
class MockPlayer extends SharedObject<{ sourceChange: () => void }> {
  constructor(readonly source: string) {
    super();
    mockOpen.add(this);
    // A source is ready after 100 ms, except 'nowhere', which stays silent.
    if (source !== 'nowhere') setTimeout(() => this.emit('sourceChange'), 100);
  }
  generateThumbnailsAsync = async () => {
    // A stream yields no still, so its player is what is left to show.
    if (this.source.endsWith('m3u8')) throw new Error('a stream');
    return [{ of: this.source }];
  };
  play(): void {}
  pause(): void {}
  release = () => void mockOpen.delete(this);
}
// Jest lifts this above the imports and lets the factory name outside variables only if they begin
// with "mock" in any case. MockPlayer isn't touched until a player is made, by which time the
// class exists.
jest.mock('expo-video', () => ({
  VideoView: () => null,
  createVideoPlayer: (source: string) => new MockPlayer(source),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of many films on a page one after the other shows its first picture, and only streams keep a player', async () => {
  const sources = ['https://host/a.mp4', 'https://host/b.m3u8', 'https://host/c.mp4'];
  const Page = () => sources.map((source) => <FilmStill key={source} source={source} />);
  render(<Page />);
  const opened: string[][] = [];
  for (let step = 0; step < 4; step++) {
    // The first step moves the clock by 0, the other three by 100 ms each, just the time a player
    // takes to be ready.
    await act(() => jest.advanceTimersByTimeAsync(step && 100));
    opened.push([...mockOpen].map(({ source }) => source.replace('https://host/', '')));
  }
  // A set keeps the order of adding. That c stands before b in the third step shows that b's
  // player there was made after c's, so it isn't the one that tried for a still.
  expect(opened).toEqual([['a.mp4'], ['b.m3u8'], ['c.mp4', 'b.m3u8'], ['b.m3u8']]);
  // Two pictures for three films: the stream has none.
  const shown = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);
  expect(shown).toEqual([{ of: sources[0] }, { of: sources[2] }]);
});

test('a film of which the system says nothing keeps the others waiting only for a while', async () => {
  const film = 'https://host/a.mp4';
  const Page = () => ['nowhere', film].map((source) => <FilmStill key={source} source={source} />);
  render(<Page />);
  // The silent film has to give up its turn early enough within these 21 seconds to leave the next
  // one its 100 ms.
  await act(() => jest.advanceTimersByTimeAsync(21_000));
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ of: film });
});
