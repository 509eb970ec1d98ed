import { AudioModule } from 'expo-audio';
import type { VideoPlayer } from 'expo-video';
import { openFilm } from './film';
import { recordVoice } from './microphone';
import { startSound } from './sound';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** As devices do it: "remove" alone only forgets the player. */
function listenToDevice() {
  const heard = new Set<object>();
  const held = new Set<object>();
  const { prototype } = AudioModule.AudioPlayer;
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
  stop();
  expect([heard.size, held.size]).toEqual([0, 0]);
});

test.each([
  ['a call stops it', {}, 1],
  ['the network is slow', { status: 'loading' }, 0],
  ['it is over', { currentTime: 60 }, 0],
  ['it goes on after a jump', { playing: true }, 0],
])('a film tells that something holds it when %s', (_, found, told) => {
  const onHeld = jest.fn();
  const film = openFilm({ onHeld }) as ReturnType<typeof openFilm> & { player: VideoPlayer };
  film.set({ paused: false, volume: 1 });
  Object.assign(film.player, {
    playing: false,
    status: 'readyToPlay',
    currentTime: 20,
    duration: 60,
    ...found,
  });
  film.player.emit('playingChange', { isPlaying: false });
  jest.advanceTimersByTime(1000);
  expect(onHeld).toHaveBeenCalledTimes(told);
});

test('a voice is recorded with its level', async () => {
  const made: object[] = [];
  jest.spyOn(AudioModule, 'AudioRecorder').mockImplementation((options) => {
    made.push(options);
    const { isMeteringEnabled } = options;
    return {
      prepareToRecordAsync: async () => undefined,
      record: () => undefined,
      getStatus: () => (isMeteringEnabled ? { metering: -10 } : {}),
    } as never;
  });
  const onLevel = jest.fn();
  await recordVoice('/voice.mp4', onLevel, jest.fn());
  jest.advanceTimersByTime(100);
  expect(onLevel).toHaveBeenLastCalledWith(0.8);
  expect(made).toMatchObject([{ outputFormat: 'aac ' }]);
});
