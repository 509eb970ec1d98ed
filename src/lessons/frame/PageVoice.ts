import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import type { Clip, ClipPlayer } from '../../media/ClipPlayer';

/** Pages say aloud what they have to say once they have come to rest; of quick changes only the last one speaks. */
export class PageVoice {
  private waiting?: ReturnType<Timers['after']>;

  constructor(
    private readonly clips: ClipPlayer,
    private readonly timers: Timers,
    private readonly isOnTop: () => boolean,
  ) {}

  speak(clipsOf: () => Clip[] | undefined): void {
    this.hush();
    this.waiting = this.timers.after(waits.pageSpeaks, () => {
      const clips = clipsOf();
      if (clips?.length && this.isOnTop()) this.clips.playFirst(clips);
    });
  }
  /** Nothing more is said by itself. */
  hush(): void {
    this.timers.stop(this.waiting);
  }
}
