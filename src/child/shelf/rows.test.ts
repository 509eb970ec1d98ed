/*
 * Checks which rows arranged keeps for a child, and in what order.
 */
import type { CourseItemRecord } from '../../api/records';
import { arranged } from './rows';

/**
 * An explicit undefined in `more` replaces the default too, which is how 'undated' loses its
 * status.
 */
const lesson = (name: string, more: Partial<CourseItemRecord> = {}) =>
  ({ type: 'RESOURCE', ref_id: name, publish_status: 'PROGRESS', name, ...more }) as CourseItemRecord;
const course = (name: string, more: Partial<CourseItemRecord> = {}) =>
  lesson(name, { type: 'COURSE', display_id: 7, item_count: '3', status: 'VALID', ...more });

test('what is under way comes first, and what a child can do nothing with not at all', () => {
  const rows = [
    lesson('soon', { publish_status: 'SOON' }),
    lesson('now'),
    lesson('over', { publish_status: 'FINISH' }),
    course('folder'),
    lesson('nowhere', { ref_id: '' }),
    lesson('for teachers', { res_type: 'project2' }),
    lesson('undated', { publish_status: undefined }),
    course('empty', { item_count: '0' }),
    course('withdrawn', { status: 'INVALID' }),
  ];
  // Five of the nine rows are dropped; 'now' and 'folder' share a status and keep their given
  // order, though 'soon' stood before both.
  expect(arranged(rows).map(({ name }) => name)).toEqual(['now', 'folder', 'soon', 'over']);
});
