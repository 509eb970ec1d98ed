import { isSameId } from '../../api/ids';
import type { Id, Region, SchoolClassRecord } from '../../api/records';
import { gradeOfClass } from '../../courses/grades';

export const isCurrent = ({ year_status }: SchoolClassRecord): boolean => year_status === 'CURRENT';

/** Each grade once, in the order of its first class. */
export function gradeOptions(classes: SchoolClassRecord[], region: Region) {
  const names = new Map(classes.map((one) => [String(one.grade_id), gradeOfClass(region, one)]));
  return [...names].map(([value, text]) => ({ value, text }));
}
/** Those of a grade, or all. */
export const classOptions = (classes: SchoolClassRecord[], grade: Id, region: Region) =>
  classes
    .filter(({ grade_id }) => grade === '' || isSameId(grade_id, grade))
    .map((one) => ({ value: String(one.class_id), text: `${gradeOfClass(region, one)}-${one.class_name}` }));
