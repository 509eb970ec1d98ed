import type { CourseItemRecord, CourseRecord, SchoolClassRecord } from '../../api/records';
import type { ClassHomework } from '../marking/unmarked';
import { assignedClasses } from '../marking/works';

/** Homework, and the courses in which there may be more. */
export const isListed = ({ type, res_type }: CourseItemRecord): boolean =>
  type === 'COURSE' || (type === 'RESOURCE' && res_type === 'project');

/** Where works for a card may come from: the homework itself, or all that its course holds. */
export function placesOf(
  row: CourseItemRecord,
  course: Partial<CourseRecord>,
  classes: SchoolClassRecord[],
): ClassHomework[] {
  if (row.type === 'COURSE') {
    const rows: CourseItemRecord[] = Array.isArray(row.item_list) ? row.item_list : [];
    return rows.filter(isListed).flatMap((one) => placesOf(one, row, classes));
  }
  const { ref_id: res_id, course_id = '' } = row;
  return assignedClasses(classes, course).map(({ class_id }) => ({ course_id, res_id, class_id }));
}
