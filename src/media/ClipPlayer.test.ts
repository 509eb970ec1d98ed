import type { SoundEvents, SoundSource } from '../platform/sound.types';
import { memoryFiles } from '../testing/memoryFiles';
import { ClipPlayer } from './ClipPlayer';

interface Sound extends SoundEvents {
  source: SoundSource;
  isStopped: boolean;
}
const mockSounds: Sound[] = [];
jest.mock('../platform/sound', () => ({
  startSound: (source: SoundSource, events: SoundEvents) => {
    const sound = { ...events, source, isStopped: false };
    mockSounds.push(sound);
    return () => {
      sound.isStopped = true;
    };
  },
}));
const latest = () => mockSounds[mockSounds.length - 1] as Sound;
const sources = () => mockSounds.map(({ source }) => source);

let clips: ClipPlayer;
beforeEach(() => {
  jest.useFakeTimers();
  mockSounds.length = 0;
  clips = new ClipPlayer();
});
afterEach(() => jest.useRealTimers());

test.each<[string, boolean, (sound: Sound) => void]>([
  ['that ends', true, (sound) => sound.onEnd()],
  ['that can not be loaded', false, (sound) => sound.onError()],
  ['that does not begin', false, () => jest.advanceTimersByTime(3000)],
  [
    'that stops on its way',
    true,
    (sound) => {
      jest.advanceTimersByTime(2900);
      sound.onMove();
      jest.advanceTimersByTime(3000);
    },
  ],
])(
  'whoever waits for a clip %s goes on, once, and knows whether it was heard: %s',
  (_what, heard, happens) => {
    const onEnd = jest.fn();
    clips.play('https://host/cat.mp3', onEnd);
    happens(latest());
    jest.advanceTimersByTime(9000);
    expect(onEnd.mock.calls).toEqual([[heard]]);
    expect(latest().isStopped).toBe(true);
  },
);

test('a clip takes the place of the one before, whose end nobody hears of; after the screen nothing sounds', () => {
  const onEnd = jest.fn();
  clips.play(1, onEnd);
  const first = latest();
  clips.play(2);
  expect([first.isStopped, latest().isStopped]).toEqual([true, false]);
  clips.playAll([3, 4], onEnd);
  clips.close();
  clips.play(5, onEnd);
  jest.advanceTimersByTime(9000);
  expect(onEnd).not.toHaveBeenCalled();
  expect([sources(), latest().isStopped]).toEqual([[1, 2, 3], true]);
});

test('without a voice the next best is heard, at once; several come in turn', () => {
  const onEnd = jest.fn();
  const unavailable = 7;
  clips.playFirst([undefined, './voUnavailable.mp3', unavailable], onEnd);
  jest.advanceTimersByTime(1);
  expect(sources()).toEqual([unavailable]);
  latest().onEnd();
  expect(onEnd).toHaveBeenCalledWith(true);

  clips.playAll([1, 2], onEnd);
  latest().onError();
  latest().onEnd();
  expect(sources()).toEqual([unavailable, 1, 2]);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a clip that was prepared plays from the device', async () => {
  jest.useRealTimers();
  const { fetched } = memoryFiles();
  const cat = 'https://host/cat.mp3';
  await clips.prepare([cat, null, 5, 'File Unavailable']);
  clips.play(cat);
  expect(fetched).toEqual([cat]);
  expect(latest().source).toMatch(/^\/temporary\/cat-/);
  clips.close();
  await clips.prepare(['https://host/dog.mp3']);
  expect(fetched).toEqual([cat]);
});
