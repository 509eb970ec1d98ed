/*
 * Steers one film player for sound and mirrors its state in a store. Commands write the store
 * first and then tell the film, and the film's own events come back into the same store. It is
 * registered with the app's running media from its making on, so its owner has to call `close` at
 * the end.
 */
import type { App } from '../../app/App';
import { mayPlay, registerMedia } from '../../app/runningMedia';
import { openFilm } from '../../platform/film';
import { createStore } from '../../ui/store';

export interface Playing {
  isPaused: boolean;
  /** In seconds. */
  at: number;
  length: number;
}
const SILENT: Playing = { isPaused: true, at: 0, length: 0 };

/** Plays one recording at a time. */
export class VoicePlayer {
  readonly state = createStore<Playing>(SILENT);
  private readonly film = openFilm({
    // Some recordings don't know how long they are until they have been heard.
    onLoad: ({ duration }) => duration >= 1 && Number.isFinite(duration) && this.change({ length: duration }),
    onProgress: ({ currentTime }) => this.change({ at: currentTime }),
    onEnd: () => {
      this.pause();
      this.seek(0);
    },
    onError: () => this.pause(),
    onHeld: () => this.pause(),
    onWanted: () => mayPlay(this.app) && this.play(),
  });
  private readonly leave: () => void;

  constructor(private readonly app: App) {
    this.leave = registerMedia(app, {
      isPlaying: () => !this.state.get().isPaused,
      pause: this.pause,
      resume: this.play,
      leaveFullscreen: () => undefined,
    });
  }

  /**
   * Paused first, so that a new recording doesn't start by itself. The given length stands until
   * the film reports a usable one.
   */
  load(path: string, length: number): void {
    this.pause();
    this.state.set({ ...SILENT, length });
    this.film.load(path);
  }
  /**
   * Arrow fields keep `this` when they are handed over as bare functions.
   */
  play = (): void => this.hold(false);
  pause = (): void => this.hold(true);
  seek(at: number): void {
    this.change({ at });
    this.film.seek(at);
  }
  close(): void {
    this.leave();
    this.film.close();
  }

  private hold(isPaused: boolean): void {
    this.change({ isPaused });
    this.film.set({ paused: isPaused, volume: 1 });
  }
  private change(now: Partial<Playing>): void {
    this.state.set({ ...this.state.get(), ...now });
  }
}
