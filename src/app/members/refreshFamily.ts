import { fetchAccount } from '../../api/account';
import { DONE, type Reply, SIGNED_OUT } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { AccountRecord, FamilyMemberRecord, Id } from '../../api/records';
import type { App } from '../App';
import { askAgain } from '../askAgain';
import { createDeeds } from '../deeds';
import { sameMember } from '../errand';
import { ofApp } from '../ofApp';
import { changeSession, storeSession } from '../session';
import { whatCame } from '../whatCame';
import { askToSignIn } from './swapTo';

type Account = Partial<AccountRecord>;
const deeds = createDeeds<AccountRecord>();
/**
 * Shows what has been done to whoever is signed in, or to the family: everywhere, also after a restart. `edit` gives what
 * is different.
 */
export function changeFamily(app: App, edit: (before: Account) => Account): void {
  deeds.add((before) => ({ ...before, ...edit(before) }));
  void changeSession(app, edit(app.state.asyncStorage));
}
/** The family with something else in one member's row. */
export const withMember = ({ family }: Account, id: Id, fields: Partial<FamilyMemberRecord>): Account => ({
  family: family?.map((row) => (isSameId(row.permit_user, id) ? { ...row, ...fields } : row)),
});

/** Whoever is signed in, and the family, as the cloud knows them by now. */
export const fetchOwn = (app: App) => deeds.onto(fetchAccount(app, app.state.asyncStorage.familyToken ?? ''));

const asked = ofApp(() => ({ last: 0 }));
/** Fetches anew who is signed in, and the family. Nobody has asked for it, so nobody hears that it didn't come. */
export async function refreshFamily(app: App): Promise<void> {
  const { familyToken = '' } = app.state.asyncStorage;
  const isSame = sameMember(app);
  const question = ++asked(app).last;
  // The next answer knows more.
  const isWanted = () => isSame() && question === asked(app).last;
  const reply = await askAgain(() => fetchOwn(app), isWanted);
  if (!isWanted() || !whatCame(app, reply)) return;
  if (!(await storeSession(app, reply, familyToken))) await askToSignIn(app);
}

/** A face stays at the address by which the device has it: else all of them would come again. */
function withKnownFaces(before: Account, after: AccountRecord): Account {
  const known = [before.img, ...(before.family ?? []).map(({ permit_img }) => permit_img)];
  const faceAt = (address?: string | null) =>
    known.find((one) => address && one?.startsWith(address)) ?? address ?? undefined;
  const family = after.family?.map((row) => ({ ...row, permit_img: faceAt(row.permit_img) }));
  return { ...after, img: faceAt(after.img), family };
}
/** What others have changed of the family since. Whoever has to sign in again hears it elsewhere. */
export async function catchUpWithFamily(app: App): Promise<Reply | undefined> {
  const isSame = sameMember(app);
  const reply = await fetchOwn(app);
  if (!isSame() || reply.result === SIGNED_OUT) return undefined;
  if (reply.result === DONE && Array.isArray(reply.data?.family))
    await changeSession(app, withKnownFaces(app.state.asyncStorage, reply.data));
  return reply;
}

/** Looks whether something holds by now for whoever is signed in, or the family; nothing where the cloud doesn't say. */
export async function isSoInCloud(
  app: App,
  isSo: (account: AccountRecord) => boolean,
): Promise<boolean | undefined> {
  const { result, data } = await fetchOwn(app);
  return result === DONE && data ? isSo(data) : undefined;
}
