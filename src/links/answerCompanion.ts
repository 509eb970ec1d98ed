import { fetchAccount } from '../api/account';
import { DONE } from '../api/ask';
import type { AccountRecord } from '../api/records';
import type { App } from '../app/App';
import { type CompanionSignIn, companionLink } from '../app/companion';
import { textOf } from '../app/pack';
import { storedSession } from '../app/session';
import { readPlace } from '../app/settingKeys';
import { openOtherApp } from '../grownUps/openOutside';

function askToAuthorize(app: App, { first_name = '', intranet }: AccountRecord): Promise<boolean> {
  const say = (key: 'doYouAuthorize' | 'yes' | 'no') =>
    textOf(app._langPack, app.state.language, key, {
      userName: first_name,
      userAccPassport: intranet?.acc_passport ?? '',
    });
  return new Promise((answer) =>
    app._alert('', say('doYouAuthorize'), [
      { text: say('yes'), onPress: () => answer(true) },
      { text: say('no'), onPress: () => answer(false) },
    ]),
  );
}

async function signInToShare(app: App): Promise<CompanionSignIn | undefined> {
  const session = await storedSession();
  const { region, language } = await readPlace();
  if (!session?.familyToken || !region || !language) return undefined;
  const { result, data } = await fetchAccount(app, session.familyToken, {
    region,
    evenOffline: true,
  });
  if (result !== DONE || !data?.intranet?.school_id || !(await askToAuthorize(app, data))) return undefined;
  return { token: session.familyToken, region, lang: language, account: data };
}

/** The companion app asks who is signed in: a school account is told when the user agrees, anything else is "none". */
export async function replyZOAFamily(app: App): Promise<void> {
  const signIn = await signInToShare(app).catch(() => undefined);
  void openOtherApp(app, signIn ? companionLink(app, signIn) : 'zoafamily://replyfromplumgrove?token=none');
}
