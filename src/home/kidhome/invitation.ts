import type { SessionRecord } from '../../api/records';

/** The summer on the web site, first and last day. */
const PERIOD = ['2022-07-04', '2022-08-12'];

/** Pupils with courses are invited. */
export const isInvited = ({ type, role_group_list }: SessionRecord, today: string): boolean =>
  today >= PERIOD[0] &&
  today <= PERIOD[1] &&
  type === 'STUDENT' &&
  Boolean(role_group_list?.includes('USER_RESOURCE'));
