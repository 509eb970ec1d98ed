import { fetchAccount } from '../api/account';
import { DONE } from '../api/ask';
import type { Language, Region } from '../api/records';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { exchangeToken } from '../app/companion';
import { goOut, type WaysOut } from '../app/door';
import { companyUntil, isChildAlone } from '../app/grownUp';
import { isDialogOpen } from '../app/openDialogs';
import { restartRouting } from '../app/routing';
import { asLanguage, asRegion, writePlace } from '../app/settingKeys';
import { signOut } from '../app/signOut';
import { askPerson, say } from '../app/talk';
import { showToast } from '../ui/toast';
import { replyToCompanion } from './answerCompanion';

/** Takes what the companion parents' app has to say; true when the link is one of its own. */
export function takeCompanionLink(app: App, url: string): boolean {
  const [, query] = /^(?:zoakids|plumgrove):\/\/callfromzoafamily\?([^?]*token=[^?]*)$/.exec(url) ?? [];
  if (query) void handover(app, query);
  else if (/^(zoakids|plumgrove):\/\/requestfromzoafamily\?request=token[^?]*$/.test(url))
    void goOut(app, (ways) => answerRequest(app, ways), 'OPENZOAFAMILY');
  else return false;
  return true;
}

const answerRequest = (app: App, { openLink }: WaysOut): Promise<unknown> =>
  whileBusy(app, async () => {
    const text = say(app, app._langPack, 'replyCounterApp');
    await new Promise<void>((onHidden) => showToast(text, { place: 'center', onHidden }));
    return openLink(await replyToCompanion(app));
  });

/** The companion app hands over its sign-in. Anybody can write such a link, so only the cloud says whose it is. */
async function handover(app: App, query: string): Promise<void> {
  const fields = new URLSearchParams(query.replace(/\+/g, '%2B'));
  const { token_uid } = app.state.asyncStorage;
  if (isChildAlone(app)) return;
  if (token_uid && String(token_uid) === fields.get('userId'))
    return void askPerson(app, app._langPack, 'alreadySync');
  if (isDialogOpen(app, 'PendingLink')) return;
  const region = asRegion(fields.get('region')) ?? 'hk';
  const language = asLanguage(fields.get('lang')) ?? 'zh';
  const found = await whileBusy(app, findAccount(app, fields.get('token') ?? '', region));
  // Nobody is signed out for a token that turns out to be worth nothing.
  if (!found) return void askPerson(app, app._langPack, 'companionSignInFailed');
  const names = { userName: found.name };
  if ((await askPerson(app, app._langPack, 'doYouSwapAccount', ['yes', 'no'], { names })) === 'no') return;
  signOut(app, () => void signInWith(app, { token: found.token, region, language }));
}

/** This app's own token for that of the companion app, and whose it is by the cloud. */
async function findAccount(app: App, given: string, region: Region) {
  const token = await exchangeToken(app, given, region);
  if (token === null) return undefined;
  // The device's messages keep coming for whoever is signed in.
  const visitor = { state: { ...app.state, region, notificationToken: '' } };
  const { result, data } = await fetchAccount(visitor, token);
  if (result !== DONE || !data) return undefined;
  const { first_name, name, email, tel, intranet } = data;
  // Anybody can call themselves as they like, but nobody has another's address.
  const address = intranet?.acc_passport || email || tel;
  return { token, name: [first_name || name, address && `(${address})`].filter(Boolean).join(' ') };
}

interface SignIn {
  token: string;
  region: Region;
  language: Language;
}
async function signInWith(app: App, { token, region, language }: SignIn): Promise<void> {
  const until = companyUntil(app);
  app.setState({ region, language });
  await writePlace(app);
  restartRouting(app, { token }, until);
}
