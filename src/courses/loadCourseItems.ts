import { DONE, isOutage, merchantIdOf, type Reply, SIGNED_OUT } from '../api/ask';
import { fetchCourseItems } from '../api/courses';
import { fetchAllRows } from '../api/pages';
import type { CourseItemRecord, Id } from '../api/records';
import type { App } from '../app/App';
import type { CourseFilter } from '../app/courseFilter';
import { type CourseListEntry, courseStatus, toEntries } from './courseEntries';

const PAGE = 50;

export interface CourseItemsWanted {
  courseId: Id;
  /** A grade or a class, as the service names it. */
  grade?: string;
  /** Only rows of this status; "all" for courses that don't go by it. */
  filter: CourseFilter;
  /** Which rows the screen shows at all. */
  admits?: (row: CourseItemRecord) => boolean;
}
export interface CourseItems {
  entries: CourseListEntry[];
  /** Those of the other statuses, too. */
  all: CourseListEntry[];
}

/**
 * The whole list of a course. Without network, answer or sign-in the reply says so; any other refusal reads as an empty
 * course.
 */
export async function loadCourseItems(app: App, wanted: CourseItemsWanted): Promise<Reply<CourseItems>> {
  const { courseId, grade } = wanted;
  const { result, data } = await fetchAllRows(PAGE, (offset) =>
    fetchCourseItems(app, { courseId, grade, offset, limit: PAGE, sorting: app.state.courseSorting }),
  );
  if (isOutage({ result }) || result === SIGNED_OUT) return { result, data: { entries: [], all: [] } };
  const admitted = wanted.admits ? data.filter(wanted.admits) : data;
  const all = toEntries(admitted, merchantIdOf(app.state.asyncStorage) !== '');
  const isWanted = ({ rawData }: CourseListEntry) =>
    wanted.filter === 'all' || courseStatus(rawData) === wanted.filter;
  return { result: DONE, data: { entries: all.filter(isWanted), all } };
}
