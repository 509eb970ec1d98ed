import { isSameId } from '../api/ids';
import type { FamilyMemberRecord, SessionRecord } from '../api/records';

export const isSignedIn = ({ familyToken }: SessionRecord): boolean => Boolean(familyToken);

/** The person's own entry among the members of the family. */
export const ownFamilyRow = ({ id, family }: SessionRecord): FamilyMemberRecord | undefined =>
  family?.find(({ permit_user }) => isSameId(permit_user, id));

export const CHILD = 7;
export const isChild = ({ relation_id }: FamilyMemberRecord): boolean =>
  Number.parseInt(`${relation_id}`, 10) === CHILD;

/** A child whose school account the companion parents' app may take over. */
export function isSchoolUser(record: SessionRecord): boolean {
  const own = ownFamilyRow(record);
  return Boolean(own?.permit_school_id && own.permit_kid_acc);
}

/** May open courses: by a role of the person, or of the first school that employs them. */
function hasResourceRight({ role_group_list, staff }: SessionRecord): boolean {
  const isListRole = ({
    type,
    module,
    ctrl,
    action,
  }: {
    type: string;
    module: string;
    ctrl: string;
    action: string;
  }) => type === 'STAFF' && module === 'resource' && ctrl === 'main' && action === 'get_list';
  return Boolean(role_group_list?.includes('USER_RESOURCE') || staff?.[0]?.role_list?.some(isListRole));
}

/** Parents without the right to the courses have a home of their own. */
export const homeOf = (record: SessionRecord): 'KidHome' | 'ParentsHome' =>
  record.type === 'STUDENT' || hasResourceRight(record) ? 'KidHome' : 'ParentsHome';

/** Who is signed in. A pupil has a school, a child has none; only those with lessons may open all courses. */
export type UserKind =
  'nobody' | 'parent' | 'parentWithLessons' | 'child' | 'childWithLessons' | 'pupil' | 'pupilWithLessons';
export function userKindOf(record: SessionRecord): UserKind {
  const { type, role_group_list, intranet } = record;
  if (type === 'PARENT') return hasResourceRight(record) ? 'parentWithLessons' : 'parent';
  if (type !== 'STUDENT') return 'nobody';
  const hasLessons = role_group_list?.includes('USER_RESOURCE');
  if (!intranet) return hasLessons ? 'childWithLessons' : 'child';
  // A school that isn't known gives no lessons.
  return hasLessons && intranet.school_id ? 'pupilWithLessons' : 'pupil';
}
