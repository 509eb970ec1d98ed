import type { FamilyMemberRecord } from '../api/records';
import type { App } from '../app/App';
import type { MemberMode } from '../app/registry';
import { waits } from '../app/waits';

const CHILD = 7;
const relationOf = ({ relation_id }: FamilyMemberRecord): number => Number.parseInt(`${relation_id}`, 10);

const isWanted: Record<MemberMode, (member: FamilyMemberRecord) => boolean> = {
  '': () => true,
  student: (member) => relationOf(member) === CHILD,
  parents: (member) => relationOf(member) !== CHILD,
};

/** The members one can change to, parents first; the family's own list takes that order too. */
export function sortedValidMembers(
  family: FamilyMemberRecord[] = [],
  mode: MemberMode = '',
): FamilyMemberRecord[] {
  family.sort((one, other) => relationOf(one) - relationOf(other));
  return family.filter((member) => member.status === 'VALID' && isWanted[mode](member));
}

/** Shows the family's members as cards, with the one who is signed in in front. */
export function _displayUserModal(app: App, mode: MemberMode = ''): void {
  const { family, id } = app.state.asyncStorage;
  const accountModalData = sortedValidMembers(family, mode);
  const own = accountModalData.findIndex(({ permit_user }) => String(permit_user) === String(id));
  app.setState({ isRefreshing: true, accountModalData, accountModalIndex: Math.max(0, own) }, () =>
    setTimeout(
      () => app.setState({ isRefreshing: false, accountModalVisible: true, accountModalMode: mode }),
      waits.memberCards,
    ),
  );
}

export const closedMemberCards = {
  accountModalVisible: false,
  accountModalMode: '',
  accountModalData: [],
  accountModalIndex: 0,
};
