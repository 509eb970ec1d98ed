import type { Id } from '../api/records';
import type { App } from '../app/App';
import type { Timers } from '../app/timers';
import { waits } from '../app/waits';
import { setReadLog } from '../outbox/readLogs';

/**
 * Tells once that a lesson has been seen: somebody has looked at it for a moment and, where it is a film, that has come.
 * What is blocked nobody has seen.
 */
export class Sighting {
  private waiting?: ReturnType<Timers['after']>;
  private isDue = false;
  private hasFilm = false;
  private isTold = false;

  constructor(
    private readonly timers: Timers,
    private readonly tell: () => unknown,
    /** Whether what is in view now is a film. */
    private readonly showsFilm: () => boolean = () => true,
  ) {}

  /** There is something to look at. */
  begin(): void {
    this.waiting ??= this.timers.after(waits.sectionSeen, () => {
      this.isDue = true;
      this.look();
    });
  }
  /** For its player to say. */
  filmCame = (): void => {
    this.hasFilm = true;
    this.look();
  };
  /** Something else is looked at now. */
  stop(): void {
    this.timers.stop(this.waiting);
    this.isTold = true;
  }
  private look(): void {
    if (this.isTold || !this.isDue || (this.showsFilm() && !this.hasFilm)) return;
    this.isTold = true;
    this.tell();
  }
}

/** Has the cloud note that somebody has watched a lesson. */
export const noteWatched = (app: App, id: Id): void => void setReadLog(app, { id, type: 'movie' });
