import type { SchoolClassRecord } from '../api/records';

/** Whose courses a teacher sees. */
export interface ClassFilter {
  /** A `grade_type`, and a class as the service names it; empty for all. */
  gradeFilterValue: string;
  classFilterValue: string;
}
export const noFilter: ClassFilter = { gradeFilterValue: '', classFilterValue: '' };

/** How the service names a class. */
export const classValue = ({ grade_id, grade_type, class_id }: SchoolClassRecord): string =>
  `${grade_id}-${grade_type}-${class_id}`;

export const gradesOf = (classes: SchoolClassRecord[]): string[] => [
  ...new Set(classes.map(({ grade_type }) => grade_type)),
];
/** The classes to choose from while a grade is chosen. */
export const classesInGrade = (classes: SchoolClassRecord[], grade: string): SchoolClassRecord[] =>
  grade ? classes.filter(({ grade_type }) => grade_type === grade) : classes;
export const chosenClasses = (
  classes: SchoolClassRecord[],
  { gradeFilterValue, classFilterValue }: ClassFilter,
): SchoolClassRecord[] =>
  classesInGrade(classes, gradeFilterValue).filter(
    (one) => !classFilterValue || classValue(one) === classFilterValue,
  );

/** What the course list is asked for: a class says its grade, too. */
export const gradeAsked = ({ gradeFilterValue, classFilterValue }: ClassFilter): string =>
  classFilterValue || (gradeFilterValue && `000000-${gradeFilterValue}`);
