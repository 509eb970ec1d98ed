import { onNetworkChange } from '../platform/network';

/** In milliseconds; after the last it waits for the network alone. */
const WAITS = [2000, 6000, 20_000];

/** What didn't come is fetched again: after a moment, a few times, and anew once the network is back. */
export class SecondChance {
  private tries = 0;
  private isOffline = false;
  private timer?: ReturnType<typeof setTimeout>;
  private leave?: () => void;

  constructor(private readonly fetch: () => void) {}

  /** It didn't come. */
  begin(): void {
    clearTimeout(this.timer);
    const wait = WAITS[this.tries];
    this.tries += 1;
    if (wait) this.timer = setTimeout(() => this.isOffline || this.fetch(), wait);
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
