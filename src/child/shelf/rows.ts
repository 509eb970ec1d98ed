/*
 * Reads a course's rows page after page and returns those a pupil may see, grouped by status.
 */
import type { Reply } from '../../api/ask';
import { CHILD_PAGE, fetchChildRows } from '../../api/childMode';
import { fetchAllRows } from '../../api/pages';
import type { CourseItemRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { type CourseStatus, courseStatus, isAdmitted } from '../../courses/courseEntries';

/**
 * Sets the order of the groups; a row with a status missing from this list would not show.
 */
const ORDER: CourseStatus[] = ['inProgress', 'coming', 'finished'];
const isForPupil = isAdmitted('STUDENT');
/**
 * A resource shows whatever its status, another type only when 'VALID'.
 */
const isShown = (row: CourseItemRecord): boolean =>
  isForPupil(row) && (row.type === 'RESOURCE' || row.status === 'VALID');

/** What is under way comes first, then what will come, then what is over. */
export const arranged = (rows: CourseItemRecord[]): CourseItemRecord[] =>
  ORDER.flatMap((status) => rows.filter((row) => isShown(row) && courseStatus(row) === status));

export async function loadShelfRows(app: App, courseId: Id): Promise<Reply<CourseItemRecord[]>> {
  const reply = await fetchAllRows(CHILD_PAGE, (offset) => fetchChildRows(app, courseId, offset));
  // A failed reply keeps its own result; only its data is rearranged.
  return { ...reply, data: arranged(reply.data) };
}
