import { ask, type Caller, DONE, identity, isOutage } from './ask';
import type { Id } from './records';

export type ReadLogType = 'movie' | 'vocab' | 'mc' | 'extend' | 'story';
/** What a child has watched, answered or read. */
export interface ReadLogEntry {
  id: Id;
  type: ReadLogType;
  /** The number of right answers for a quiz. */
  value?: string;
}

const post = (app: Caller, { id, type, value = '1' }: ReadLogEntry) =>
  ask(app, 'resource', '/main/set_log', { ...identity(app), id, location: 'zoa_app', type, value });

/** Tells the cloud and leaves it at that. */
export const setReadLog = (app: Caller, entry: ReadLogEntry): Promise<unknown> => post(app, entry);

/** Tells the cloud once for as long as a screen is open; a lost entry may be sent again. */
export class ReadLogOnce {
  isSettingReadLog = false;
  readLogUpdated = false;

  constructor(
    private app: Caller,
    /** Shows the question whether to try again. */
    private onTimeout: (retry: () => void) => void,
  ) {}

  /** True when the cloud has taken the entry now. */
  async send(entry: ReadLogEntry, onDone?: () => void): Promise<boolean> {
    if (this.isSettingReadLog) return false;
    this.isSettingReadLog = true;
    const { result } = await post(this.app, entry);
    if (result === DONE) {
      this.readLogUpdated = true;
      onDone?.();
      return true;
    }
    this.isSettingReadLog = false;
    if (isOutage({ result })) this.onTimeout(() => void this.send(entry, onDone));
    return false;
  }
}
