import type { Os } from '../e2e/devices';

/** So long one takes to come, and to go. */
const MOVES = 500;

export interface SystemWindow {
  name: string;
  /** What the app wants there. */
  wish: Record<string, unknown>;
  /** Somebody ends it: the app is told at once, and only then does it fade. */
  close(told: unknown): void;
  fail(): void;
}

/** The windows that a system lays over the app. Where one moves, iOS shows no other, and says nothing. */
export class SystemWindows {
  private readonly open: SystemWindow[] = [];
  private stillFrom = 0;

  constructor(private readonly os: Os) {}

  opener =
    (name: string) =>
    (wish: SystemWindow['wish'] = {}): Promise<unknown> =>
      new Promise((tell, refuse) => {
        if (this.os === 'ios' && Date.now() < this.stillFrom) return;
        const end = () => {
          this.stillFrom = Date.now() + MOVES;
          this.open.splice(this.open.indexOf(window), 1);
        };
        const window: SystemWindow = {
          name,
          wish,
          close(told) {
            end();
            tell(told);
          },
          fail() {
            end();
            refuse(new Error(`No ${name}`));
          },
        };
        this.stillFrom = Date.now() + MOVES;
        this.open.push(window);
      });
  /** The one that lies over the app. */
  get upper(): SystemWindow | undefined {
    return this.open.at(-1);
  }
  find = (name: string): SystemWindow | undefined => this.open.find((one) => one.name === name);
  /** The app itself ends it. */
  dismiss(name: string): void {
    const window = this.find(name);
    if (!window) throw new Error(`There is no ${name} to dismiss`);
    window.close({ type: 'dismiss' });
  }
}
