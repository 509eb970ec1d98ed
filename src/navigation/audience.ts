import type { SessionRecord } from '../api/records';
import { hasResourceRight } from '../app/users';

/**
 * Whom the menus are for. Parents: 1, or 2 with the right to courses. Pupils: 3 with a school and that right, 3.5 with
 * the right alone, 4 with neither, 4.5 where the school's side is incomplete. 0: nobody.
 */
export type Audience = 0 | 1 | 2 | 3 | 3.5 | 4 | 4.5;

export function _getUserType(record: SessionRecord): Audience {
  const { type, role_group_list, intranet } = record;
  if (type === 'PARENT') return hasResourceRight(record) ? 2 : 1;
  if (type !== 'STUDENT') return 0;
  const hasRole = role_group_list?.includes('USER_RESOURCE');
  if (!intranet) return hasRole ? 3.5 : 4;
  return hasRole && intranet.school_id ? 3 : 4.5;
}
