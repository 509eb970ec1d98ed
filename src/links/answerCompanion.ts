/*
 * Answers a companion app that asks for the signed-in account. The stored session and place are
 * read first, then the account is fetched, and only one with a school_id brings up the question to
 * the user. The token is shared after a yes, and only if hasCompany or isGrownUp agrees too.
 */
import { fetchAccount } from '../api/account';
import { DONE } from '../api/ask';
import type { AccountRecord } from '../api/records';
import type { App } from '../app/App';
import { type CompanionSignIn, companionLink } from '../app/companion';
import { hasCompany, isGrownUp } from '../app/grownUp';
import { storedSession } from '../app/session';
import { readPlace } from '../app/settingKeys';
import { askPerson } from '../app/talk';

async function isAuthorized(app: App, { first_name = '', intranet }: AccountRecord): Promise<boolean> {
  const names = { userName: first_name, userAccPassport: intranet?.acc_passport ?? '' };
  const answer = await askPerson(app, app._langPack, 'doYouAuthorize', ['yes', 'no'], { names });
  return answer === 'yes' && (hasCompany(app) || isGrownUp(app, 'OPENZOAFAMILY'));
}

async function signInToShare(app: App): Promise<CompanionSignIn | undefined> {
  const session = await storedSession();
  const { region, language } = await readPlace();
  if (!session?.familyToken || !region || !language) return undefined;
  const { result, data } = await fetchAccount(app, session.familyToken, {
    region,
    evenOffline: true,
  });
  // The user is asked last, so nobody sees the question when the fetch has failed or there is no
  // school_id.
  if (result !== DONE || !data?.intranet?.school_id || !(await isAuthorized(app, data))) return undefined;
  return { token: session.familyToken, region, lang: language, account: data };
}

/** The companion app asks who is signed in: a school account is told when the user agrees, anything else is "none". */
export async function replyToCompanion(app: App): Promise<string> {
  // A failure on the way counts as nobody signed in, so the companion is told "none" instead of
  // being left without a reply.
  const signIn = await signInToShare(app).catch(() => undefined);
  return signIn ? companionLink(app, signIn) : 'zoafamily://replyfromplumgrove?token=none';
}
