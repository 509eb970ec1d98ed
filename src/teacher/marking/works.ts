import { isSameId } from '../../api/ids';
import type { PupilReportRecord } from '../../api/marking';
import type { Id, SchoolClassRecord } from '../../api/records';

export const isHandedIn = ({ project_file }: PupilReportRecord): boolean => Boolean(project_file);
/** Also by a word that is empty: the teacher has been there. */
const isMarked = ({ comment, icon, comment_voice, comment_file }: PupilReportRecord): boolean =>
  [comment, icon, comment_voice, comment_file].some((one) => (one ?? null) !== null);
export const isWaiting = (work: PupilReportRecord): boolean => isHandedIn(work) && !isMarked(work);

export const STATUSES = ['all', 'submitted', 'notSubmitted', 'marked', 'notMarked'] as const;
export type WorkStatus = (typeof STATUSES)[number];
const RULES: Record<WorkStatus, (work: PupilReportRecord) => boolean> = {
  all: () => true,
  submitted: isHandedIn,
  notSubmitted: (work) => !isHandedIn(work),
  marked: (work) => isHandedIn(work) && isMarked(work),
  notMarked: isWaiting,
};
export const worksIn = (status: WorkStatus, works: PupilReportRecord[]): PupilReportRecord[] =>
  works.filter(RULES[status]);

/** The next child that waits: below this one, and then from the top. */
export function waitingAfter(works: PupilReportRecord[], id: Id): PupilReportRecord | undefined {
  const place = works.findIndex(({ ur_id }) => isSameId(ur_id, id));
  return [...works.slice(place + 1), ...works.slice(0, Math.max(place, 0))].find(isWaiting);
}

/** Lists come as such, or as a text with commas. */
const listOf = (value: unknown): string[] => String(value ?? '').split(/[\s,[\]"]+/);
/** The classes that have this course: by their grade, or each by itself. */
export function assignedClasses(
  classes: SchoolClassRecord[],
  { grade, class_id }: { grade?: unknown; class_id?: unknown },
): SchoolClassRecord[] {
  const [grades, ids] = [listOf(grade), listOf(class_id)];
  return classes.filter((one) => grades.includes(one.grade_type) || ids.includes(String(one.class_id)));
}
