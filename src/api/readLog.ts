import { ask, type Caller, identity, type Reply } from './ask';
import type { Id } from './records';

export type ReadLogType = 'movie' | 'vocab' | 'mc' | 'extend' | 'story';
/** What a child has watched, answered or read. */
export interface ReadLogEntry {
  id: Id;
  type: ReadLogType;
  /** The number of right answers for a quiz. */
  value?: string;
}
export const sendReadLog = (app: Caller, { id, type, value = '1' }: ReadLogEntry): Promise<Reply> =>
  ask(app, 'resource', '/main/set_log', { ...identity(app), id, location: 'zoa_app', type, value });
