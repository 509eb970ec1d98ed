import type { PageHistory } from './WebPage.types';

/**
 * The pages that a frame has led to lie in the browser's own history. It doesn't say where it stands there, so the
 * steps are counted.
 */
export class FrameHistory {
  private place = -1;
  private last = -1;
  /** Where the next page lies, unless somebody has followed a link to it. */
  private awaited?: number;

  loaded(): PageHistory {
    this.place = this.awaited ?? this.place + 1;
    if (this.awaited === undefined) this.last = this.place;
    this.awaited = undefined;
    return { canGoBack: this.place > 0, canGoForward: this.place < this.last };
  }
  go(steps: -1 | 1): void {
    this.awaited = this.place + steps;
    window.history.go(steps);
  }
  /** The first page comes anew. The browser counts that as a step only where another is shown. */
  restarted(): void {
    if (this.place === 0) this.awaited = 0;
  }
}
