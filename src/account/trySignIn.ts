import { PARENT_IN_COMPANION, proveAccount, SET_UP_MISSING } from '../api/account';
import { DONE, isOutage, type Reply } from '../api/ask';
import type { App } from '../app/App';

/**
 * Looks whether an account has this password by now, although the answer to that got lost: the sign-in says it, with a
 * token where there is one. Nothing where nobody answers.
 */
export async function trySignIn(
  app: App,
  name: string,
  password: string,
): Promise<Reply<string> | boolean | undefined> {
  const reply = await proveAccount(app, name, password);
  if (isOutage(reply)) return undefined;
  if (reply.result === DONE) return reply as Reply<string>;
  return [SET_UP_MISSING, PARENT_IN_COMPANION].includes(reply.result);
}
