import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../App';
import { whileBusy } from '../busy';
import { samePlace } from '../errand';
import { withGrownUp } from '../grownUp';
import { openDialog } from '../openDialogs';
import { pause } from '../pause';
import { say } from '../talk';
import { isChild } from '../users';
import { waits } from '../waits';
import { memberTexts } from './texts';

/** Whose cards are shown: the children's, the grown-ups', or by "" all. */
export type MemberMode = '' | 'student' | 'parents';

const relationOf = ({ relation_id }: FamilyMemberRecord): number => Number.parseInt(`${relation_id}`, 10);

const isWanted: Record<MemberMode, (member: FamilyMemberRecord) => boolean> = {
  '': () => true,
  student: isChild,
  parents: (member) => !isChild(member),
};

type Named = Pick<FamilyMemberRecord, 'permit_user_name'>;
export const memberName = (app: App, { permit_user_name }: Named): string =>
  permit_user_name || say(app, memberTexts, 'noName');
/** Whoever has only been invited is known by the relation. */
export const nameOfMember = (app: App, { permit_user_name, relation_id }: FamilyMemberRecord): string =>
  permit_user_name || say(app, memberTexts, `relation_${relation_id}`);

/** The members one can change to, parents first. */
export const sortedValidMembers = (
  family: readonly FamilyMemberRecord[] = [],
  mode: MemberMode = '',
): FamilyMemberRecord[] =>
  family
    .filter((member) => member.status === 'VALID' && isWanted[mode](member))
    .sort((one, other) => relationOf(one) - relationOf(other));

/** Shows a grown-up the family's members as cards; a tap on one makes that member the one who is signed in. */
export const displayUserModal = (app: App, mode: MemberMode = ''): void =>
  withGrownUp(app, 'SWAPACCOUNT', async () => {
    const isStillHere = samePlace(app);
    await whileBusy(app, pause(waits.memberCards));
    if (isStillHere()) openDialog(app, 'MemberCards', { mode });
  });
