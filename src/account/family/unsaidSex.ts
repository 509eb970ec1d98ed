import type { FamilyMemberRecord, Id } from '../../api/records';
import { createKept } from '../../app/kept';
import { useStore } from '../../ui/store';

/** Children of whom nobody has said whether they are a boy or a girl. The cloud wants one of both, and calls them boys. */
const unsaid = createKept<string[]>('plumgroveSexUnsaid', []);
export const loadUnsaidSex = (): Promise<string[]> => unsaid.read();

/** Somebody may have chosen it on another device since. */
export const useSexIsUnsaid = ({ permit_user, permit_user_sex }: FamilyMemberRecord): boolean =>
  useStore(unsaid).includes(`${permit_user}`) && permit_user_sex === 'M';
export const leaveSexUnsaid = (child: Id): Promise<void> => unsaid.change((all) => [...all, `${child}`]);
export const noteSexSaid = (child: Id): Promise<void> =>
  unsaid.change((all) => all.filter((one) => one !== `${child}`));
