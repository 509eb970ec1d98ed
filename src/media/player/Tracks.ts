import { openFilm } from '../../platform/film';
import type { Film, FilmEvents } from '../../platform/film.types';

interface TracksState {
  paused: boolean;
  volume: number;
  /** The second track is heard in place of the film's own sound. */
  isPlayingAudio: boolean;
}
/** More than this between picture and sound is noticed; in seconds. */
const OUT_OF_STEP = 0.2;

/** A film, and maybe a second sound track that keeps step with it. */
export class Tracks {
  readonly film: Film;
  private second?: Film;
  private state: TracksState = { paused: true, volume: 0, isPlayingAudio: false };
  private filmWaits = false;
  /** Neither loading nor at its end. */
  private secondRuns = false;

  constructor(private readonly events: FilmEvents) {
    this.film = openFilm({
      ...events,
      onBuffer: (buffer) => {
        this.filmWaits = buffer.isBuffering;
        this.apply();
        events.onBuffer?.(buffer);
      },
      onProgress: (progress) => {
        this.keepStep(progress.currentTime);
        events.onProgress?.(progress);
      },
    });
  }

  load(film: string, second?: string | null): void {
    this.second?.close();
    this.second = second ? this.openSecond(second) : undefined;
    this.film.load(film);
    this.apply();
  }
  set(state: TracksState): void {
    this.state = state;
    this.apply();
  }
  seek(seconds: number): void {
    this.film.seek(seconds);
    this.second?.seek(seconds);
  }
  close(): void {
    this.film.close();
    this.second?.close();
  }

  private openSecond(source: string): Film {
    this.secondRuns = false;
    const { onHeld, onWanted } = this.events;
    const second = openFilm({
      // Whoever holds up one of them means both: a call silences only the one that is heard.
      ...{ onHeld, onWanted },
      onBuffer: ({ isBuffering }) => {
        this.secondRuns = !isBuffering;
      },
      onEnd: () => {
        this.secondRuns = false;
      },
    });
    second.load(source);
    return second;
  }
  private apply(): void {
    const { paused, volume, isPlayingAudio } = this.state;
    this.film.set({ paused, volume: isPlayingAudio ? 0 : volume });
    this.second?.set({ paused: paused || this.filmWaits, volume: isPlayingAudio ? volume : 0 });
  }
  private keepStep(seconds: number): void {
    if (!this.second || !this.secondRuns) return;
    if (Math.abs(this.second.currentTime - seconds) > OUT_OF_STEP) this.second.seek(seconds);
  }
}
