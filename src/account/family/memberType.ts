import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import { isChild } from '../../app/users';
import type { IconName } from '../../ui/Icon';
import { colors } from '../../ui/theme';

/** A child has no school here; a pupil has one. */
type MemberKind = 'pupil' | 'child' | 'staff' | 'owner' | 'parent';
interface MemberType {
  kind: MemberKind;
  icon: IconName;
  /** Of marks and rings. */
  color: string;
  /** The same, dark enough for words and for white letters on it. */
  ink: string;
}

const ADULTS: Record<'staff' | 'owner' | 'parent', MemberType> = {
  staff: { kind: 'staff', icon: 'lesson', color: '#B578F2', ink: colors.plum },
  owner: { kind: 'owner', icon: 'parents', color: '#104891', ink: '#104891' },
  parent: { kind: 'parent', icon: 'parents', color: '#4A98FF', ink: colors.blueDark },
};
const NURSERY = { color: '#45A735', ink: colors.greenDark };
const GRADES: Record<string, Pick<MemberType, 'color' | 'ink'> | undefined> = {
  PN: NURSERY,
  K1: NURSERY,
  K2: { color: '#FF861C', ink: colors.orangeDark },
  K3: { color: '#F64949', ink: colors.redDark },
};
const NO_GRADE = {
  pupil: { color: '#000000', ink: '#000000' },
  child: { color: '#585858', ink: '#585858' },
};

export const gradeInk = (grade: string): string => GRADES[grade]?.ink ?? NO_GRADE.child.ink;

export const isOwner = ({ owner, permit_user }: FamilyMemberRecord): boolean => isSameId(owner, permit_user);

/** What somebody is in the family, and the colour that says so. */
export function memberTypeOf(member: FamilyMemberRecord): MemberType {
  const hasSchool = Boolean(member.permit_school_id);
  if (!isChild(member)) {
    if (hasSchool) return ADULTS.staff;
    return isOwner(member) ? ADULTS.owner : ADULTS.parent;
  }
  const kind = hasSchool ? 'pupil' : 'child';
  const shades = GRADES[member.permit_grade_type ?? ''] ?? NO_GRADE[kind];
  return { kind, icon: hasSchool ? 'intranet' : 'child', ...shades };
}
