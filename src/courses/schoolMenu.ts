import type { CourseMenuRecord, Id } from '../api/records';

/** What the teachers of a school teach. */
export const isSchoolBased = ({ menu_type }: CourseMenuRecord): boolean => menu_type === 'SCHOOL';

/** The last of the categories that a kindergarten fills itself. */
export const schoolMenuIdOf = (rows: CourseMenuRecord[]): Id | null =>
  rows.findLast(({ menu_type }) => menu_type !== 'ZOA')?.id ?? null;
