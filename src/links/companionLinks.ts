import type { Language, Region } from '../api/records';
import type { App } from '../app/App';
import { beginBusy, whileBusy } from '../app/busy';
import { exchangeToken } from '../app/companion';
import { isChildAlone, withGrownUp } from '../app/grownUp';
import { isDialogOpen } from '../app/openDialogs';
import { restartRouting } from '../app/routing';
import { logout } from '../app/session';
import { asLanguage, asRegion, writePlace } from '../app/settingKeys';
import { askPerson, say } from '../app/talk';
import { showToast } from '../ui/toast';
import { replyZOAFamily } from './answerCompanion';

/** Takes what the companion parents' app has to say; true when the link is one of its own. */
export function takeCompanionLink(app: App, url: string): boolean {
  const [, query] = /^(?:zoakids|plumgrove):\/\/callfromzoafamily\?([^?]*token=[^?]*)$/.exec(url) ?? [];
  if (query) void handover(app, query);
  else if (/^(zoakids|plumgrove):\/\/requestfromzoafamily\?request=token[^?]*$/.test(url))
    withGrownUp(app, 'OPENZOAFAMILY', () => answerRequest(app));
  else return false;
  return true;
}

function answerRequest(app: App): void {
  const end = beginBusy(app);
  const reply = () => void replyZOAFamily(app).finally(end);
  showToast(say(app, app._langPack, 'replyCounterApp'), { place: 'center', onHidden: reply });
}

/** The companion app hands over its sign-in: whose it is, a grown-up decides. */
async function handover(app: App, query: string): Promise<void> {
  const fields = new URLSearchParams(query.replace(/\+/g, '%2B'));
  const { token_uid } = app.state.asyncStorage;
  if (isChildAlone(app)) return;
  if (token_uid && String(token_uid) === fields.get('userId'))
    return void askPerson(app, app._langPack, 'alreadySync');
  if (isDialogOpen(app, 'PendingLink')) return;
  const names = { userName: fields.get('name') ?? '' };
  if ((await askPerson(app, app._langPack, 'doYouSwapAccount', ['yes', 'no'], { names })) === 'no') return;
  await takeHandover(app, {
    token: fields.get('token') ?? '',
    region: asRegion(fields.get('region')) ?? 'hk',
    language: asLanguage(fields.get('lang')) ?? 'zh',
  });
}

interface SignIn {
  token: string;
  region: Region;
  language: Language;
}
/** Nobody is signed out for a token that turns out to be worth nothing. */
async function takeHandover(app: App, { token, region, language }: SignIn): Promise<void> {
  const own = await whileBusy(app, exchangeToken(app, token, region));
  if (own === null) return void askPerson(app, app._langPack, 'companionSignInFailed');
  await logout(app, async () => {
    app.setState({ region, language });
    await writePlace(app);
    restartRouting(app, { token: own });
  });
}
