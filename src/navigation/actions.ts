import type { App } from '../app/App';
import { displayUserModal, type MemberMode, sortedValidMembers } from '../app/members/members';
import { askPerson } from '../app/talk';
import { storage } from '../platform/storage';
import { openCompanionApp } from './companion';
import { DESTINATIONS } from './destinations';
import type { FuncName } from './items';
import { navigationTexts } from './texts';

type Text = keyof typeof navigationTexts;

interface Question {
  /** "NO": the family doesn't want to be asked again. */
  key: string;
  text: Text;
  mode: MemberMode;
}
const QUESTIONS: Partial<Record<FuncName, Question>> = {
  goparents: { key: 'displaySwapAlert1', text: 'navigateToAccount0', mode: 'parents' },
  gokid: { key: 'displaySwapAlert2', text: 'navigateToAccount2', mode: 'student' },
};

/** The other side of the app belongs to other members: asks whether to change to one. */
async function offerMembers(app: App, { key, text, mode }: Question): Promise<void> {
  const wish = (await storage.getItem(key).catch(() => null)) ?? 'YES';
  const { asyncStorage, navigator } = app.state;
  const isThere = sortedValidMembers(asyncStorage.family, mode).length > 0;
  // A child can be added there.
  const show = () => (isThere ? displayUserModal(app, mode) : navigator?.navigate('AccountList'));
  if (wish === 'NO') return show();
  if (wish !== 'YES') return;

  const answer = await askPerson(app, navigationTexts, text, ['yes', 'yesButNoNeedFuture', 'no']);
  if (answer === 'yesButNoNeedFuture') void storage.setItem(key, 'NO');
  if (answer !== 'no') show();
}

/** What an item of the menus does. */
export function runItem(app: App, funcName: FuncName): void {
  const question = QUESTIONS[funcName];
  const route = DESTINATIONS[funcName];
  if (question) void offerMembers(app, question);
  else if (funcName === 'intranet') void openCompanionApp(app);
  else if (funcName === 'meeting' && !app.state.liveLessons.length)
    void askPerson(app, navigationTexts, 'pendingFunction');
  else if (route) app.state.navigator?.navigate(route);
}
