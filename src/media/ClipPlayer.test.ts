import { AppState } from 'react-native';
import { App } from '../app/App';
import { limitMedia, silenceMedia } from '../app/runningMedia';
import { files } from '../platform/files';
import type { SoundEvents, SoundSource } from '../platform/sound.types';
import { memoryFiles } from '../testing/memoryFiles';
import { ClipPlayer } from './ClipPlayer';

/**
 * The player's own callbacks lie beside the two facts the tests check, so a test can call
 * sound.onEnd() as the platform would.
 */
interface Sound extends SoundEvents {
  source: SoundSource;
  isStopped: boolean;
}
/**
 * The name has to begin with "mock": Jest lifts jest.mock above the imports and lets its factory
 * use outer variables only if they are named so.
 */
const mockSounds: Sound[] = [];
jest.mock('../platform/sound', () => ({
  startSound: (source: SoundSource, events: SoundEvents) => {
    // The stop function below changes this very object, so a test that kept a sound sees isStopped
    // turn true later on.
    const sound = { ...events, source, isStopped: false };
    mockSounds.push(sound);
    return () => {
      sound.isStopped = true;
    };
  },
}));
const latest = () => mockSounds[mockSounds.length - 1] as Sound;
const sources = () => mockSounds.map(({ source }) => source);

const app = new App();
let clips: ClipPlayer;
beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mocked startSound keeps pushing into this same array.
  mockSounds.length = 0;
  clips = new ClipPlayer(app);
});
afterEach(() => jest.useRealTimers());

test.each<[string, boolean, (sound: Sound) => void]>([
  ['that ends', true, (sound) => sound.onEnd()],
  ['that can not be loaded', false, (sound) => sound.onError()],
  ['that does not begin', false, () => jest.advanceTimersByTime(3000)],
  [
    'that loads for long',
    true,
    (sound) => {
      // Nine rounds of 2900 ms make 26,100 ms of loading. Each onLoad comes just before the 3000
      // ms after which a silent clip is given up, and starts that wait again.
      for (let times = 0; times < 9; times++) {
        jest.advanceTimersByTime(2900);
        sound.onLoad?.();
      }
      sound.onEnd();
    },
  ],
  [
    'that stops on its way',
    true,
    (sound) => {
      // The sound moves once at 2900 ms and then stands still for 3000 ms. It is given up like one
      // that never began, but counts as heard because it had moved.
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
    // Nine more seconds would bring out a timer left behind. The list must hold exactly one call,
    // so a second onEnd fails the test.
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
  // Clip 3 replaces clip 2, and close() stops 3 before its end, so playAll never gets to 4. Clip 5
  // is refused because play() returns early once the player is closed. That leaves 1, 2 and 3 as
  // the started sounds.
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
  // Neither undefined nor a relative path passes isSound, so each ends unheard through a timer of
  // 0 ms, and playFirst goes on to the number 7. One millisecond is enough for both timers.
  clips.playFirst([undefined, './voUnavailable.mp3', unavailable], onEnd);
  jest.advanceTimersByTime(1);
  expect(sources()).toEqual([unavailable]);
  latest().onEnd();
  expect(onEnd).toHaveBeenCalledWith(true);

  clips.playAll([1, 2], onEnd);
  // In playAll a failed clip doesn't end the list: 2 still plays after 1 has failed. The list
  // reports once, at its end, which makes two calls of onEnd together with the one above.
  latest().onError();
  latest().onEnd();
  expect(sources()).toEqual([unavailable, 1, 2]);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a voice is silent behind a rest and said again after it, but not once another sound has taken its place', () => {
  const onEnd = jest.fn();
  clips.play(1, onEnd);
  // The limit stops the sound but keeps clip and onEnd as held. Releasing it calls play() again,
  // so 1 is started a second time, from its beginning, and nobody has been told of an end yet.
  const release = limitMedia(app, 'still');
  expect(latest().isStopped).toBe(true);
  release();
  expect([sources(), latest().isStopped, onEnd.mock.calls]).toEqual([[1, 1], false, []]);
  silenceMedia(app);
  expect([latest().isStopped, onEnd.mock.calls]).toEqual([true, [[true]]]);
  // Silencing has cleared what was wanted, so a further limit and its release find nothing to
  // resume and the list of sources doesn't grow.
  limitMedia(app, 'still')();
  expect(sources()).toEqual([1, 1]);
});

test('a clip that was prepared plays from the device', async () => {
  jest.useRealTimers();
  const { fetched } = memoryFiles();
  const cat = 'https://host/cat.mp3';
  // Of these four just the web address is fetched: null, a number and plain words are filtered out
  // before anything is queued.
  await clips.prepare([cat, null, 5, 'File Unavailable']);
  clips.play(cat);
  expect(fetched).toEqual([cat]);
  expect(latest().source).toMatch(/^\/temporary\/cat-/);
  clips.close();
  // After close() the loop in prepare returns before its first fetch, so the dog is never asked
  // for.
  await clips.prepare(['https://host/dog.mp3']);
  expect(fetched).toEqual([cat]);
});

/** Each file comes in three parts, ten seconds apart, unless nothing of it ever comes. */
function slowNetwork({ isDead = false } = {}) {
  const { stored, fetched } = memoryFiles();
  // Replaces the download, noting an address when its fetch begins and storing the file when it is
  // complete, 30 seconds later.
  jest.spyOn(files, 'download').mockImplementation(async (address, path, { onProgress } = {}) => {
    fetched.push(address);
    for (let part = 1; part <= 3; part++) {
      // With isDead the promise is never resolved, so the download hangs without progress and
      // without an error.
      await new Promise((done) => isDead || setTimeout(done, 10_000));
      onProgress?.(part, 3);
    }
    stored.set(path, address);
    return true;
  });
  return { fetched };
}
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const [cat, dog, cow] = ['cat', 'dog', 'cow'].map((name) => `https://host/${name}.mp3`) as [
  string,
  string,
  string,
];

test('a voice is waited for as long as it comes, and comes before what other pages need', async () => {
  const { fetched } = slowNetwork();
  // The cat is named twice but fetched once, since the waiting addresses are kept in a Set.
  void clips.prepare([cat, dog, cat, cow]);
  await pass(100);
  const onEnd = jest.fn();
  clips.play(cow, onEnd);
  await pass(29_000);
  // The cow was asked for at 0.1 s and needs until 30.1 s. At 29.1 s it is still coming, and its
  // parts at 10.1 and 20.1 s have kept the player from giving up. The dog has to wait for it.
  expect([fetched, sources(), onEnd.mock.calls]).toEqual([[cat, cow], [], []]);
  await pass(3000);
  expect(sources()).toEqual([expect.stringMatching(/^\/temporary\/cow-/)]);
  await pass(60_000);
  // The cow has left the Set by the time the loop would reach it, so it isn't fetched again after
  // the dog.
  expect(fetched).toEqual([cat, cow, dog]);
});

test('where nothing comes the next best is heard', async () => {
  slowNetwork({ isDead: true });
  void clips.prepare([cat]);
  await pass(100);
  clips.playFirst([cat, 7]);
  // No part ever arrives, so the wait runs out within these 21 seconds, the cat counts as unheard
  // and playFirst turns to 7.
  await pass(21_000);
  expect(sources()).toEqual([7]);
});

test('what was being said when the app went to sleep isn’t over as soon as it wakes', () => {
  const onEnd = jest.fn();
  clips.play(1, onEnd);
  AppState.currentState = 'background';
  // A minute in the background doesn't count as silence. Once the app is active again, the full
  // 3000 ms must pass before the clip is given up.
  jest.advanceTimersByTime(60_000);
  expect(onEnd).not.toHaveBeenCalled();
  AppState.currentState = 'active';
  jest.advanceTimersByTime(3000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
