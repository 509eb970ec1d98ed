import { onNetworkChange } from '../platform/network';

/** In milliseconds; the last is followed by others like it. */
const WAITS = [2000, 6000, 20_000, 60_000];

/** What didn't come is fetched again: after a moment, then every minute, and at once when the network is back. */
export class SecondChance {
  private tries = 0;
  private isOffline = false;
  private timer?: ReturnType<typeof setTimeout>;
  private leave?: () => void;

  constructor(private readonly fetch: () => void) {}

  /** It didn't come. */
  begin(): void {
    clearTimeout(this.timer);
    const wait = WAITS[Math.min(this.tries, WAITS.length - 1)];
    this.tries += 1;
    this.timer = setTimeout(() => this.isOffline || this.fetch(), wait);
    this.leave ??= onNetworkChange(this.follow);
  }
  private follow = (isThere: boolean): void => {
    const isBack = isThere && this.isOffline;
    this.isOffline = !isThere;
    if (!isBack) return;
    this.tries = 0;
    clearTimeout(this.timer);
    this.fetch();
  };
  /** It has come, or nobody waits for it any more. */
  end(): void {
    clearTimeout(this.timer);
    this.leave?.();
    this.leave = undefined;
  }
}
