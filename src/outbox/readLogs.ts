import { DONE, isOutage, SIGNED_OUT } from '../api/ask';
import { type ReadLogEntry, sendReadLog } from '../api/readLog';
import type { App } from '../app/App';
import { createKept } from '../app/kept';
import { pause } from '../app/pause';
import { tellChange } from '../app/standing';
import { waits } from '../app/waits';
import { uuid } from '../platform/crypto';
import { inTurn } from '../platform/turns';
import { inTheNameOf, isMine, type Owned, ownerIn } from './owner';

interface WaitingLog extends ReadLogEntry, Owned {
  key: string;
}
/** A device that never finds a network doesn't keep them for ever. */
const MOST = 300;
const waiting = createKept<WaitingLog[]>('plumgroveReadLogs', []);

/**
 * Notes what a child has watched, answered or read. It stays here until the cloud has it. False when the cloud doesn't
 * want it.
 */
export async function setReadLog(app: App, entry: ReadLogEntry, whose = ownerIn(app)): Promise<boolean> {
  const log = { ...entry, whose, key: uuid() };
  await waiting.change((logs) => [...logs, log].slice(-MOST));
  const isTaken = sendReadLogs(app).then((refused) => !refused.includes(log.key));
  return Promise.race([isTaken, pause(waits.learnedIsNoted).then(() => true)]);
}

export const areLogsWaiting = (app: App): boolean => waiting.get().some(isMine(app));
export const { subscribe: onLogs, read: loadLogs } = waiting;

/** Tells the cloud all that waits, the oldest first. Brings the keys of those that it doesn't want. */
export const sendReadLogs = (app: App): Promise<string[]> =>
  inTurn('plumgroveReadLogs on their way', async () => {
    const sender = inTheNameOf(app);
    const refused: string[] = [];
    let hasTold = false;
    let silences = 0;
    for (const log of (await waiting.read()).filter(isMine(sender))) {
      const { result } = await sendReadLog(sender, log);
      const hasToWait = isOutage({ result }) || result === SIGNED_OUT;
      await waiting.change((logs) => [
        ...logs.filter(({ key }) => key !== log.key),
        ...(hasToWait ? [log] : []),
      ]);
      if (result === DONE) hasTold = true;
      else if (!hasToWait) refused.push(log.key);
      // One that the cloud never answers holds up no other.
      else if (++silences > 1) break;
    }
    if (hasTold) tellChange('lessons');
    return refused;
  });

/** Tells the cloud once for as long as a screen is open; what it has refused may be told again. */
export class ReadLogOnce {
  isSettingReadLog = false;
  readLogUpdated = false;

  constructor(private app: App) {}

  /** True when it has been noted now. */
  async send(entry: ReadLogEntry): Promise<boolean> {
    if (this.isSettingReadLog) return false;
    this.isSettingReadLog = true;
    this.readLogUpdated = await setReadLog(this.app, entry);
    this.isSettingReadLog = this.readLogUpdated;
    return this.readLogUpdated;
  }
}
