import { allowScreenWindows } from '../ui/Layer';
import { createStore, type Store } from '../ui/store';
import type { App } from './App';
import { ofApp } from './ofApp';
import { repeatEvery } from './repeatEvery';

/** A player or viewer on screen, as the app's clocks know it. */
interface RunningMedia {
  /** False where nothing plays by itself. */
  isPlaying(): boolean;
  pause(): void;
  resume(): void;
  leaveFullscreen(): void;
  /** For a word that the lesson waits for: it is said again as soon as it may be, and counts as over where another sound takes its place. */
  finish?(): void;
}
const mediaOf = ofApp(() => new Set<RunningMedia>());

/** From now on the app can still it; the returned function takes it away again. */
export function registerMedia(app: App, media: RunningMedia): () => void {
  mediaOf(app).add(media);
  return () => void mediaOf(app).delete(media);
}

export const isMediaPlaying = (app: App): boolean => [...mediaOf(app)].some((one) => one.isPlaying());

/** Everything falls silent; the returned function lets go on what has been playing, now or when it was `stilled` before. */
export function pauseMedia(app: App, stilled = new Set<RunningMedia>()): (areAll?: boolean) => void {
  for (const one of mediaOf(app)) {
    if (!one.isPlaying()) continue;
    stilled.add(one);
    one.pause();
  }
  return (areAll = true) => {
    for (const one of stilled) if (mediaOf(app).has(one) && (areAll || one.finish)) one.resume();
  };
}
/** Somebody starts another one, and wants to hear that. */
export function silenceMedia(app: App): void {
  for (const one of mediaOf(app)) if (one.isPlaying()) one.finish ? one.finish() : one.pause();
}

const recordingsOf = ofApp(() => new Set<() => void>());
/** A voice is being recorded, which `stop` ends where nothing may play. Returns how to tell that it is over. */
export function registerRecording(app: App, stop: () => void): () => void {
  recordingsOf(app).add(stop);
  tellStillness(app);
  return () => {
    recordingsOf(app).delete(stop);
    tellStillness(app);
  };
}
/** Whatever sounds now would be heard there. */
export const isRecording = (app: App): boolean => recordingsOf(app).size > 0;
export const leaveFullscreen = (app: App): void => {
  for (const one of mediaOf(app)) one.leaveFullscreen();
};

/** "small": nothing fills the display, nor lies in a window over its screen. "still": nothing plays either. */
export type MediaLimit = 'small' | 'still';
const limitsOf = ofApp(() => new Set<{ limit: MediaLimit }>());
const isLimited = (app: App, wanted: MediaLimit[]): boolean =>
  [...limitsOf(app)].some(({ limit }) => wanted.includes(limit));
export const mayFillDisplay = (app: App): boolean => !isLimited(app, ['small', 'still']);
export const mayPlay = (app: App): boolean => !isLimited(app, ['still']);

const stillness = ofApp(() => createStore(false));
/** Whether pages of the web have to be still: where nothing may play, and while somebody records. */
export const stillnessOf = (app: App): Pick<Store<boolean>, 'get' | 'subscribe'> => stillness(app);
const tellStillness = (app: App): void => stillness(app).set(!mayPlay(app) || isRecording(app));

/** How often players that have begun meanwhile are looked for. */
const LOOK = 250;

/**
 * Holds for all players, also for those that open later, until the returned function is called; that may let go on what
 * has been stilled.
 */
export function limitMedia(app: App, limit: MediaLimit): (doesGoOn?: boolean) => void {
  const mine = { limit };
  const stilled = new Set<RunningMedia>();
  const still = () => {
    for (const stop of recordingsOf(app)) stop();
    return pauseMedia(app, stilled);
  };
  // Before players hear of the limit: some stop by themselves.
  const goOn = limit === 'still' ? still() : undefined;
  limitsOf(app).add(mine);
  tellStillness(app);
  leaveFullscreen(app);
  allowScreenWindows(false);
  const endWatch = goOn && repeatEvery(LOOK, still);
  return (doesGoOn = false) => {
    endWatch?.();
    limitsOf(app).delete(mine);
    tellStillness(app);
    allowScreenWindows(mayFillDisplay(app));
    goOn?.(doesGoOn);
  };
}
