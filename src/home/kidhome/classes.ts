import type { SchoolClassRecord } from '../../api/records';
import type { HomeState } from './homeState';

type Filters = Pick<HomeState, 'gradeFilterValue' | 'classFilterValue'>;

/** How the service names a class. */
export const classValue = ({ grade_id, grade_type, class_id }: SchoolClassRecord): string =>
  `${grade_id}-${grade_type}-${class_id}`;
export const className = ({ year_name, grade_type, class_name }: SchoolClassRecord): string =>
  `${year_name} ${grade_type} ${class_name}`;

export const gradesOf = (classes: SchoolClassRecord[]): string[] => [
  ...new Set(classes.map(({ grade_type }) => grade_type)),
];
/** The classes to choose from while a grade is chosen. */
export const classesInGrade = (classes: SchoolClassRecord[], grade: string): SchoolClassRecord[] =>
  grade ? classes.filter(({ grade_type }) => grade_type === grade) : classes;

/** What the course list is asked for: a class says its grade, too. */
export const gradeAsked = ({ gradeFilterValue, classFilterValue }: Filters): string =>
  classFilterValue || (gradeFilterValue && `000000-${gradeFilterValue}`);
