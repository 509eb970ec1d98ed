import { fetchAccount, swapMember } from '../../api/account';
import { DONE, isOutage, type Reply, SIGNED_OUT } from '../../api/ask';
import type { AccountRecord, FamilyMemberRecord } from '../../api/records';
import type { App } from '../App';
import { whileBusy } from '../busy';
import { errand } from '../errand';
import { companyUntil, withGrownUp, withSameGrownUp } from '../grownUp';
import { clearDialogs, closeDialog, isDialogOpen } from '../openDialogs';
import { pause } from '../pause';
import { restartRouting } from '../routing';
import { logout, storeSession } from '../session';
import { askPerson, outageWord } from '../talk';
import { waits } from '../waits';
import { memberTexts } from './texts';

/** Whoever was signed in stays so. */
export const closeMemberCards = (app: App): void => closeDialog(app, 'MemberCards');

type Text = keyof typeof memberTexts;
const ask = (app: App, text: Text, ...answers: Text[]) => askPerson(app, memberTexts, text, answers);

/** True where an outage has been explained: the user tries again or leaves it at that. */
async function explainOutage(app: App, reply: Reply, again: () => Promise<void>): Promise<boolean> {
  if (!isOutage(reply)) return false;
  if ((await ask(app, outageWord(reply), 'retry', 'cancel')) === 'retry') await again();
  else closeMemberCards(app);
  return true;
}

/**
 * Makes another member of the family the one who is signed in. No password is asked, so it takes a grown-up; the cards
 * lie only before one.
 */
export function swapTo(app: App, member: Member): void {
  const areCardsOpen = () => isDialogOpen(app, 'MemberCards');
  if (areCardsOpen()) withSameGrownUp(app, 'SWAPACCOUNT', () => void swap(app, member, areCardsOpen));
  else withGrownUp(app, 'SWAPACCOUNT', () => void swap(app, member));
}

type Member = Pick<FamilyMemberRecord, 'permit_user'>;
/** Whoever puts the cards away, or goes elsewhere, has thought better of it. */
type IsWanted = () => boolean;

async function swap(app: App, member: Member, isWanted: IsWanted = () => true): Promise<void> {
  const reply = await errand(app, swapMember(app, member.permit_user));
  if (!reply || !isWanted()) return;
  if (await explainOutage(app, reply, () => swap(app, member, isWanted))) return;
  if (reply.result === DONE) return takeRecord(app, reply.data, isWanted);
  if (reply.result === SIGNED_OUT) {
    closeMemberCards(app);
    await ask(app, 'signInEnded', 'relogin');
    return void logout(app, () => restartRouting(app, 'login'), true);
  }
  await ask(app, 'operationFailure', 'iGotIt');
  closeMemberCards(app);
}

/** Fetches the new member's record. Until it is here the one before stays signed in. */
async function takeRecord(app: App, token: string, isWanted: IsWanted): Promise<void> {
  const reply = await errand(app, fetchAccount(app, token));
  if (!reply || !isWanted()) return;
  if (await explainOutage(app, reply, () => takeRecord(app, token, isWanted))) return;
  if (reply.result === DONE) return startOverWith(app, reply, token);
  await ask(app, 'getDataFailure', 'iGotIt');
  closeMemberCards(app);
}

/** Keeps the new sign-in and lets the first screen be chosen anew. */
async function startOverWith(app: App, reply: Reply<AccountRecord>, token: string): Promise<void> {
  if (!(await storeSession(app, reply, token))) return askToSignIn(app);
  // Begun for the one before: saved now, it would change the new one.
  for (const dialog of ['EditMember', 'ChooseFace'] as const) closeDialog(app, dialog);
  await whileBusy(app, pause(waits.memberSwitched));
  clearDialogs(app);
  restartRouting(app, 'restore', companyUntil(app));
}

/** The account can't be read: there is none to go on with. */
export async function askToSignIn(app: App): Promise<void> {
  await ask(app, 'signInEnded', 'iGotIt');
  closeMemberCards(app);
  app.setState({ asyncStorage: {} });
  restartRouting(app, 'login');
}
