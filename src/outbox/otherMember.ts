import { isSameId } from '../api/ids';
import type { FamilyMemberRecord, Id } from '../api/records';
import type { App } from '../app/App';
import { memberName } from '../app/members/members';
import { swapTo } from '../app/members/swapTo';
import { askPerson, ifOwnerAllows } from '../app/talk';
import { screenPack } from '../app/texts/common';
import { ownFamilyRow } from '../app/users';
import { handedIn, isWork, useParcels } from './parcels';

const texts = screenPack({
  workStays: [
    '%name%的功課還未送出。切換後它會留在這裏，直至再切換回%name%才會送出。現在仍要切換嗎？',
    '%name%的功课还没有送出。切换后它会留在这里，直到再切换回%name%才会送出。现在仍要切换吗？',
    '%name%’s homework hasn’t been sent yet. After the change it stays here until you change back to %name%. Change now all the same?',
  ],
});

/** Makes another member the one who is signed in. What this one has handed in goes only in the own name. */
export async function changeTo(app: App, member: Pick<FamilyMemberRecord, 'permit_user'>): Promise<void> {
  const own = ownFamilyRow(app.state.asyncStorage);
  if (own && handedIn(app).some(isWork)) {
    const names = { name: memberName(app, own) };
    if ((await askPerson(app, texts, 'workStays', ['yes', 'no'], { names })) === 'no') return;
  }
  swapTo(app, member);
}
/** The same for whoever the device's owner allows to. */
export const askToSwap = (app: App, member: FamilyMemberRecord): void =>
  ifOwnerAllows(app, () => void changeTo(app, member));

/** Whether something that this member has handed in waits here until it's their turn. */
export const useHasUnsent = (member: Id): boolean =>
  useParcels().some((one) => isWork(one) && one.isHandedIn && !one.isLate && isSameId(one.whose, member));
