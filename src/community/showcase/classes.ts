import type { Id, SchoolClassRecord } from '../../api/records';

export const isCurrent = ({ year_status }: SchoolClassRecord): boolean => year_status === 'CURRENT';

/** Each grade once, in the order of its first class. */
export function gradeOptions(classes: SchoolClassRecord[]) {
  const names = new Map(classes.map((one) => [String(one.grade_id), one.grade_name ?? '']));
  return [...names].map(([value, text]) => ({ value, text }));
}
/** Those of a grade, or all. */
export const classOptions = (classes: SchoolClassRecord[], grade: Id) =>
  classes
    .filter(({ grade_id }) => grade === '' || String(grade_id) === String(grade))
    .map(({ class_id, class_name, grade_name }) => ({
      value: String(class_id),
      text: `${grade_name}-${class_name}`,
    }));
