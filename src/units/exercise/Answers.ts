import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import type { Question } from '../../lessons/quiz/questions';
import type { ClipPlayer } from '../../media/ClipPlayer';
import { Reveal } from '../../ui/Reveal';

/** One for all pages of a section: who looks at the answers sees them on the next page, too. */
export class Answers {
  readonly reveal: Reveal;
  private speaking?: ReturnType<Timers['after']>;

  constructor(
    private readonly clips: ClipPlayer,
    private readonly timers: Timers,
    redraw: () => void,
  ) {
    this.reveal = new Reveal(redraw);
  }
  /** Opens or closes them. The first one speaks, unless the page has been turned meanwhile. */
  toggle({ options }: Question, isInView: () => boolean): void {
    const isOpen = !this.reveal.isOpen;
    this.reveal.move(isOpen);
    this.timers.stop(this.speaking);
    this.clips.stop();
    if (isOpen)
      this.speaking = this.timers.after(waits.answerOpens, () => {
        if (isInView()) this.clips.playFirst(options[0].clips);
      });
  }
}
