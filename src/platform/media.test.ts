/*
 * Runs the film player, the sound player and the voice recorder without a device. Films get a mock
 * player that only logs its calls; a test sets its fields, emits events on it, and checks the log
 * or what the film's listeners were told. Sounds and recordings go through spies on the audio
 * module instead. The list of opened players and the set of wishes for a lit display are shared by
 * the tests, so they are emptied before use. Time is faked throughout: nothing delayed happens
 * until a test moves the clock.
 */
import { SharedObject } from 'expo';
import { AudioModule } from 'expo-audio';
import { DeviceEventEmitter } from 'react-native';
import { memoryFiles } from '../testing/memoryFiles';
import { openFilm } from './film';
import type { FilmEvents } from './film.types';
import { recordVoice } from './microphone';
import { startSound } from './sound';

/** Does nothing by itself. Each word on `muted` takes the device's sound for playing, as on Apple devices. */
class MockPlayer extends SharedObject<Record<string, (event: object) => void>> {
  /**
   * Each player adds itself in the order of its making, so a test finds the first film at index 0.
   */
  static readonly opened: MockPlayer[] = [];
  calls: string[] = [];
  playing = false;
  /**
   * Ready, not playing and in the middle, at 20 of 60 seconds: a halt in this state is due neither
   * to loading nor to the film's end.
   */
  status = 'readyToPlay';
  currentTime = 20;
  duration = 60;
  volume = 1;
  constructor(readonly source: string) {
    super();
    MockPlayer.opened.push(this);
  }
  get muted(): boolean {
    return false;
  }
  set muted(_: boolean) {
    this.calls.push('take the sound');
  }
  play = () => void this.calls.push('play');
  pause = () => void this.calls.push('pause');
  release(): void {
    this.calls.push('release');
  }
}
// Jest lifts this above the imports. That works because the class is only touched once a player is
// made, and because Jest lets such a factory use outer names that begin with "mock".
jest.mock('expo-video', () => ({
  VideoView: () => null,
  createVideoPlayer: (source: string) => new MockPlayer(source),
}));
/** Who wants the display to stay on. */
const mockAwake = new Set<object>();
jest.mock('./awake', () => ({
  stayAwake() {
    // A fresh object for each call: two wishes count separately, and giving one back twice can't
    // end the other.
    const wish = {};
    mockAwake.add(wish);
    return () => mockAwake.delete(wish);
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  // A film that an earlier test left open would otherwise still count as a wish.
  mockAwake.clear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** As devices do it: "remove" alone only forgets the player. */
function listenToDevice() {
  // Pausing takes a player out of the first set, releasing out of the second. Each has to be done
  // for both to become empty.
  const heard = new Set<object>();
  const held = new Set<object>();
  const { prototype } = AudioModule.AudioPlayer;
  // A plain function, since an arrow function wouldn't get the player as "this".
  jest.spyOn(prototype, 'play').mockImplementation(function (this: object) {
    heard.add(this);
    held.add(this);
  });
  jest.spyOn(prototype, 'pause').mockImplementation(function (this: object) {
    heard.delete(this);
  });
  jest.spyOn(prototype, 'release').mockImplementation(function (this: object) {
    held.delete(this);
  });
  return { heard, held };
}
test('a sound that was stopped is silent, and the device has its player back', () => {
  const { heard, held } = listenToDevice();
  const events = { onMove: jest.fn(), onEnd: jest.fn(), onError: jest.fn() };
  const stop = startSound('https://plumgrove.test/voice.mp3', events);
  expect([heard.size, held.size]).toEqual([1, 1]);
  stop();
  // Stopping again must not throw.
  stop();
  expect([heard.size, held.size]).toEqual([0, 0]);
});

test('a device that refuses sounds, as during a call, keeps no tap from its way', () => {
  jest.spyOn(AudioModule.AudioPlayer.prototype, 'play').mockImplementation(() => {
    throw new Error('a call');
  });
  const onError = jest.fn();
  startSound(1, { onMove: jest.fn(), onEnd: jest.fn(), onError });
  // The refusal is not told while the sound is being started, but by a timer: the caller has its
  // way to stop before it hears of the error.
  expect(onError).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onError).toHaveBeenCalledTimes(1);
});

const CALM = { paused: false, volume: 1 };
/** Chooses one film after the other. */
async function playing(events: FilmEvents, ...sources: string[]) {
  // Emptied in place, because the players returned below are this same array.
  MockPlayer.opened.length = 0;
  const film = openFilm(events);
  film.set(CALM);
  for (const source of sources) await film.load(source);
  return { film, players: MockPlayer.opened };
}

// Each row gives what the player reports, whether the app wants a pause, and what must be told.
// Only a contradiction counts: standing still though it should play is "held", playing though it
// should pause is "wanted". Loading explains a standstill, so nothing is told then.
test.each<[string, Partial<MockPlayer>, boolean, string[]]>([
  ['a call stops it', {}, false, ['held']],
  ['the network is slow', { status: 'loading' }, false, []],
  ['it goes on after a jump', { playing: true }, false, []],
  ['the keys of a headset have it play on', { playing: true }, true, ['wanted']],
])('a film tells what others decide: %s', async (_, found, paused, expected) => {
  const told: string[] = [];
  const events = { onHeld: () => told.push('held'), onWanted: () => told.push('wanted') };
  const { film, players } = await playing(events, 'a.mp4');
  film.set({ ...CALM, paused });
  // The fields are set before the event, which carries nothing itself: what has changed can only
  // be read from the player.
  Object.assign(players[0] as MockPlayer, found).emit('playingChange', {});
  // Leaves time for anything that is told with a delay.
  jest.advanceTimersByTime(1000);
  expect(told).toEqual(expected);
});

test('of several films that are chosen in turn only the last one is heard, and heard of', async () => {
  const onLoad = jest.fn();
  const { players } = await playing({ onLoad }, 'a.mp4', 'b.mp4');
  const [first, last] = players as [MockPlayer, MockPlayer];
  // The first is silenced before it is released. The last must have been told to play and nothing
  // else; a word on its sound would show up here as well.
  expect([first.calls.slice(-2), last.calls]).toEqual([['pause', 'release'], ['play']]);
  // This comes late, from a film already replaced, and must not reach the listener.
  first.emit('sourceLoad', { duration: 10 });
  last.emit('sourceLoad', { duration: 20 });
  expect(onLoad.mock.calls).toEqual([[{ duration: 20 }]]);
});

test('a film that can’t be played has not come, though an Apple device says that it has', async () => {
  const onLoad = jest.fn();
  const onError = jest.fn();
  const { players } = await playing({ onLoad, onError }, 'a.mp4');
  const [player] = players as [MockPlayer];
  player.emit('statusChange', { status: 'error' });
  // Loaded without a known duration, after an error: it doesn't count as come. The status that
  // follows must not bring a second error either.
  player.emit('sourceLoad', { duration: NaN });
  player.emit('statusChange', { status: 'loading' });
  expect([onLoad.mock.calls.length, onError.mock.calls.length]).toEqual([0, 1]);
});

test('where headphones are pulled out an Android tablet doesn’t play on aloud', async () => {
  const { players } = await playing({}, 'a.mp4');
  const [player] = players as [MockPlayer];
  // Set by hand, as the mock's play only writes down that it was called.
  player.playing = true;
  DeviceEventEmitter.emit('headphonesGone');
  expect(player.calls).toContain('pause');
});

test('a film that is drawn anew leaves the sound’s session to whoever records', async () => {
  const { film, players } = await playing({}, 'a.mp4');
  film.set({ ...CALM, paused: true });
  // Counted after the first pause, so that only the repeated, unchanged setting is measured.
  const before = players[0]?.calls.length;
  film.set({ ...CALM, paused: true });
  expect(players[0]?.calls.slice(before)).toEqual([]);
});

/** A microphone that has heard something for so long, unless the system has taken it away. */
function listening(seconds: number, { isRecording = true, url = 'file:///heard.mp4' as string | null } = {}) {
  const made: object[] = [];
  // Called with "new", a mock that returns an object yields that object: this is the recorder the
  // code gets.
  jest.spyOn(AudioModule, 'AudioRecorder').mockImplementation((options) => {
    made.push(options);
    return {
      prepareToRecordAsync: async () => undefined,
      record: () => undefined,
      isRecording,
      currentTime: seconds,
      // There is a level only if it was asked for at the making, so the test of the level also
      // proves that the option arrives.
      getStatus: () => (options.isMeteringEnabled ? { metering: -10 } : {}),
      stop: async () => ({ url }),
      release: () => undefined,
    } as never;
  });
  const told = { onLevel: jest.fn(), onKept: jest.fn(), onTaken: jest.fn() };
  return { made, told, record: () => recordVoice('/voice.mp4', told) };
}

test('a voice is recorded with its level, and kept though a call refuses all that comes after it', async () => {
  const { stored } = memoryFiles();
  // The recording must lie where the recorder says it is, or there is nothing to copy.
  stored.set('file:///heard.mp4', 'a voice');
  const { made, told, record } = listening(3);
  const voice = await record();
  // One round of the recorder's look at the microphone.
  jest.advanceTimersByTime(100);
  // With -50 decibels as silence, -10 gives 1 - (-10 / -50) = 0.8.
  expect(told.onLevel).toHaveBeenLastCalledWith(0.8);
  // The space at the end belongs to the format's name on Apple devices; the options for Android
  // would say "mpeg4".
  expect(made).toMatchObject([{ outputFormat: 'aac ' }]);
  // Set up only now, so that beginning succeeds and the refusal strikes after the recording.
  jest.spyOn(AudioModule, 'setAudioModeAsync').mockRejectedValueOnce(new Error('a call'));
  expect(await voice.stop()).toEqual({ path: '/voice.mp4', seconds: 3 });
  // A single entry: the copy is there, and the original was removed.
  expect([...stored]).toEqual([['/voice.mp4', 'a voice']]);
});

test('who records hears that the microphone was taken away', async () => {
  const { told, record } = listening(3, { isRecording: false });
  await record();
  jest.advanceTimersByTime(100);
  expect(told.onTaken).toHaveBeenCalled();
});

// No file comes out in either case. At 0.2 seconds, below the shortest of 0.5, that is no error;
// at 3 seconds it is one.
test.each([
  ['nothing', 'is a slip of the finger', 0.2],
  ['an error', 'brings a broken file', 3],
])('%s comes of a recording that %s', async (what, _, seconds) => {
  const { record } = listening(seconds, { url: null });
  const voice = await record();
  if (what === 'nothing') expect(await voice.stop()).toBeUndefined();
  else await expect(voice.stop()).rejects.toThrow();
});

test('the display stays on for whoever listens or speaks, and no longer', async () => {
  const isAwake: boolean[] = [];
  const look = () => isAwake.push(mockAwake.size > 0);
  const { film, players } = await playing({}, 'a.mp3');
  look();
  film.set({ ...CALM, paused: true });
  look();
  film.set(CALM);
  players[0]?.emit('playToEnd', {});
  look();
  film.seek(0);
  film.close();
  look();
  const voice = await listening(3).record();
  look();
  // The display has to be let go whether or not the recording can be kept.
  await voice.stop().catch(() => undefined);
  look();
  // In turn: playing, paused, played to its end, closed, recording, stopped.
  expect(isAwake).toEqual([true, false, false, false, true, false]);
});

test('a film that stalls for good lets the display go dark, and holds it again once it goes on', async () => {
  const { players } = await playing({}, 'a.mp4');
  const become = (status: string) =>
    Object.assign(players[0] as MockPlayer, { status }).emit('statusChange', { status });
  become('loading');
  // Still held after 50 seconds of loading, but no longer after 70: the patience ends somewhere
  // between.
  jest.advanceTimersByTime(50_000);
  expect(mockAwake.size).toBe(1);
  jest.advanceTimersByTime(20_000);
  expect(mockAwake.size).toBe(0);
  become('readyToPlay');
  expect(mockAwake.size).toBe(1);
});
