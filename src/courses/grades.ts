import type { Region, SchoolClassRecord } from '../api/records';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';

export const GRADES = ['PN', 'K1', 'K2', 'K3'] as const;
export type Grade = (typeof GRADES)[number];

/** Nobody is left without a book: whoever is in no grade of the kindergarten reads what the oldest read. */
export const gradeOf = (text: string): Grade => GRADES.find((grade) => grade === text.toUpperCase()) ?? 'K3';

const malaysian: Record<string, string> = { PN: 'N1', K1: 'N2', K2: 'K1', K3: 'K2' };
/** What a grade is called in the region, or several of them. */
export const gradeName = (region: Region, grade = ''): string =>
  region === 'my' ? grade.replace(/\w+/g, (one) => malaysian[one.toUpperCase()] ?? one) : grade;
/** The same for the grade of a class. Elsewhere a school has names of its own. */
export const gradeOfClass = (region: Region, { grade_type, grade_name }: SchoolClassRecord): string =>
  (region !== 'my' && grade_name) || gradeName(region, grade_type) || grade_name || '';

type Reader = Pick<ResourceLaunchParams, 'userAccType' | 'gradeType'>;
/** Pupils get the papers of their own grade, everybody else gets all. */
export const isForReader = ({ userAccType, gradeType }: Reader, grade: string): boolean =>
  userAccType.toLowerCase() !== 'student' || grade.toLowerCase() === gradeType.toLowerCase();
