import { fetchAccount } from '../../api/account';
import { DONE } from '../../api/ask';
import type { App } from '../App';
import { storeSession } from '../session';
import { tellTrouble } from '../talk';
import { askToSignIn, whileSignedIn } from './swapTo';

/** Fetches anew who is signed in, and the family: what has changed shows everywhere, also after a restart. */
export async function refreshFamily(app: App): Promise<void> {
  const { familyToken = '' } = app.state.asyncStorage;
  const reply = await whileSignedIn(app, fetchAccount(app, familyToken));
  if (!reply) return;
  if (reply.result !== DONE) return tellTrouble(app, reply, { retry: () => void refreshFamily(app) });
  if (!(await storeSession(app, reply, familyToken))) await askToSignIn(app);
}
