import { ask, type Caller, identity, type Reply } from './ask';
import { rowsWith } from './reading';
import type { CourseItemRecord, CourseMenuRecord, Id, Rows } from './records';

/** Wherever the family lives, what a child alone asks for is signed with the keys of Hong Kong. */
const signed = { keysOf: 'hk' } as const;
/** A child is nobody's teacher. */
const audience = ({ state }: Caller) => ({
  lang: state.language,
  country: state.region,
  merchant_id: '',
  checksum: '',
});

export const fetchChildMenu = (app: Caller): Promise<Reply<Rows<CourseMenuRecord>>> =>
  ask(app, 'resource', '/course/get_menu', { ...identity(app), ...audience(app) }, signed).then(
    rowsWith('id', 'name'),
  );

export const CHILD_PAGE = 50;
export const fetchChildRows = (
  app: Caller,
  courseId: Id,
  offset: number,
): Promise<Reply<Rows<CourseItemRecord>>> => {
  const page = { course_id: courseId, offset, limit: CHILD_PAGE, sort: 'publish_time', order: 'default' };
  const fields = { ...identity(app), ...audience(app), ...page };
  return ask(app, 'resource', '/course_item/get_list', fields, signed).then(rowsWith('type', 'ref_id'));
};
