import { DONE, type Reply, SIGNED_OUT } from '../api/ask';
import type { App } from './App';
import { tellTrouble } from './talk';

/** What a request has brought. Screens say by themselves that nothing came; a sign-in that has ended leads to a new one. */
export function whatCame<T>(app: App, reply: Reply<T>): T | undefined {
  if (reply.result === DONE) return reply.data;
  if (reply.result === SIGNED_OUT) void tellTrouble(app, reply);
  return undefined;
}
