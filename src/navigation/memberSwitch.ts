import { ask, DONE, identity, NO_ANSWER, OFFLINE, type Reply, SIGNED_OUT } from '../api/ask';
import type { AccountRecord, FamilyMemberRecord } from '../api/records';
import type { App } from '../app/App';
import { textOf } from '../app/pack';
import { type RoutingEntry, restartRouting } from '../app/routing';
import { accountFields, forgetIdentity, storeSession } from '../app/session';
import type { AppState } from '../app/state';
import { waits } from '../app/waits';
import type { AlertButton } from '../ui/systemAlert.types';
import { closedMemberCards } from './members';
import { darkenStatusBar } from './statusBar';
import { texts } from './texts';

type Text = keyof typeof texts;
type Step = () => void;

const say = ({ state }: App, key: Text) => textOf(texts, state.language, key);
function tell(app: App, text: Text, ...buttons: [Text, Step][]): void {
  const shown = buttons.map(([key, onPress]): AlertButton => ({ text: say(app, key), onPress }));
  app._alert(say(app, 'message'), say(app, text), shown);
}

const change = (app: App, fields: Partial<AppState>) =>
  new Promise<void>((done) => app.setState(fields, done));

/** Whoever was signed in stays so. */
export const closeMemberCards = (app: App) => app.setState(closedMemberCards, darkenStatusBar);

/** Lets the first screen be chosen anew. */
function startOver(app: App, entry: RoutingEntry): void {
  restartRouting(app, entry);
  darkenStatusBar();
}

/** What the switch, the refresh and the sign-out do alike when the cloud can't be reached. */
function explainOutage(app: App, { result }: Reply, again: Step): boolean {
  const retry: [Text, Step] = ['retry', () => app.setState({ isRefreshing: true }, again)];
  if (result === OFFLINE) tell(app, 'noConnection', retry);
  else if (result === NO_ANSWER) tell(app, 'timeout', retry, ['cancel', () => closeMemberCards(app)]);
  else return false;
  return true;
}

/** Makes another member of the family the one who is signed in; no password is asked. */
export async function _swap(app: App, member: Pick<FamilyMemberRecord, 'permit_user'>): Promise<void> {
  const fields = { ...identity(app), user_id: member.permit_user, password: '', checksum: '' };
  const reply = await ask<string>(app, 'user', '/user/swap', fields);
  const hasEnded = reply.result === SIGNED_OUT;
  const isAnswered = reply.result !== OFFLINE;
  await change(app, {
    isRefreshing: false,
    ...(isAnswered && { isParent: true }),
    ...(hasEnded && closedMemberCards),
  });
  if (explainOutage(app, reply, () => _swap(app, member))) return;
  if (reply.result === DONE) await _getUser(app, reply.data);
  else if (hasEnded) tell(app, 'tokenExpired', ['relogin', () => signOut(app)]);
  else tell(app, 'operationFailure', ['iGotIt', () => closeMemberCards(app)]);
}

/** Fetches the new member's record. Until it is here the one before stays signed in. */
async function _getUser(app: App, token: string): Promise<void> {
  app.setState({ isRefreshing: true });
  const reply = await ask<AccountRecord>(app, 'user', '/user/get', accountFields(app, token));
  await change(app, { isRefreshing: false });
  if (explainOutage(app, reply, () => _getUser(app, token))) return;
  if (reply.result === DONE) await _resetAsyncStorage(app, reply, token);
  else tell(app, 'getDataFailure', ['iGotIt', () => closeMemberCards(app)]);
}

/** Keeps the new sign-in and starts over with it. */
async function _resetAsyncStorage(app: App, reply: Reply<AccountRecord>, token: string): Promise<void> {
  if (!(await storeSession(app, reply, token))) return askToSignIn(app);
  await new Promise((done) => setTimeout(done, waits.memberSwitched));
  await change(app, closedMemberCards);
  startOver(app, 'restore');
}

/** The device doesn't take the sign-in: there is none to go on with. */
const askToSignIn = (app: App) =>
  tell(app, 'localDataError', [
    'iGotIt',
    () =>
      app.setState({ isRefreshing: false, asyncStorage: {}, ...closedMemberCards }, () =>
        startOver(app, 'login'),
      ),
  ]);

function signOut(app: App): void {
  app.setState({ isRefreshing: true });
  void _logout(app);
  darkenStatusBar();
}

/** Signs out on this device whatever the cloud says to it; settings and passcode stay. */
async function _logout(app: App): Promise<void> {
  const reply = await ask(app, 'user', '/auth/logout', { ...identity(app), checksum: '' });
  await change(app, { isRefreshing: false });
  if (reply.result === OFFLINE) explainOutage(app, reply, () => _logout(app));
  else if (await forgetIdentity(app)) restartRouting(app, 'login');
  else askToSignIn(app);
}
