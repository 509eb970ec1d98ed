import type { CourseMenuRecord, Id } from '../api/records';

/** The last of the categories that a kindergarten fills itself. */
export const schoolMenuIdOf = (rows: CourseMenuRecord[]): Id | null =>
  rows.findLast(({ menu_type }) => menu_type !== 'ZOA')?.id ?? null;
