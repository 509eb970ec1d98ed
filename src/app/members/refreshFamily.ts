import { fetchAccount } from '../../api/account';
import { DONE } from '../../api/ask';
import type { AccountRecord } from '../../api/records';
import type { App } from '../App';
import { whileSignedIn } from '../errand';
import { ofApp } from '../ofApp';
import { storeSession } from '../session';
import { tellTrouble } from '../talk';
import { askToSignIn } from './swapTo';

/** Whoever is signed in, and the family, as the cloud knows them by now. */
export const fetchOwn = (app: App) => fetchAccount(app, app.state.asyncStorage.familyToken ?? '');

const asked = ofApp(() => ({ last: 0 }));
/**
 * Fetches anew who is signed in, and the family: what has changed shows everywhere, also after a restart. `isQuiet`:
 * somebody hears of the trouble already.
 */
export async function refreshFamily(app: App, isQuiet?: boolean): Promise<void> {
  const { familyToken = '' } = app.state.asyncStorage;
  const question = ++asked(app).last;
  const reply = await whileSignedIn(app, fetchOwn(app));
  // The next answer knows more.
  if (!reply || question !== asked(app).last) return;
  if (reply.result !== DONE) {
    if (!isQuiet) await tellTrouble(app, reply, { retry: () => void refreshFamily(app) });
    return;
  }
  if (!(await storeSession(app, reply, familyToken))) await askToSignIn(app);
}

/** Looks whether something holds by now for whoever is signed in, or the family; nothing where the cloud doesn't say. */
export async function isSoInCloud(
  app: App,
  isSo: (account: AccountRecord) => boolean,
): Promise<boolean | undefined> {
  const { result, data } = await fetchOwn(app);
  return result === DONE && data ? isSo(data) : undefined;
}
