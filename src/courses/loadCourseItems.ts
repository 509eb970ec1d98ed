import { ask, DONE, identity, merchantIdOf, NO_ANSWER, OFFLINE, place, type Reply } from '../api/ask';
import type { CourseItemRecord, Id, Rows } from '../api/records';
import type { App } from '../app/App';
import type { CourseFilter } from '../app/courseFilter';
import {
  type CourseListEntry,
  countStatuses,
  noCounts,
  type StatusCounts,
  statusOf,
  toEntries,
} from './courseEntries';

const PAGE = 50;

export interface CourseItemsWanted {
  courseId: Id;
  /** A grade or a class, as the service names it. */
  grade?: string;
  /** Only rows of this status; "all" for courses that don't go by it. */
  filter: CourseFilter;
  /** Rows that the screen never shows count for nothing. */
  admits?: (row: CourseItemRecord) => boolean;
}
export interface CourseItems {
  entries: CourseListEntry[];
  /** How many rows there are of each status, whatever the filter. */
  counts: StatusCounts;
}

/**
 * The whole list of a course, fetched a page at a time. Without network or answer the reply says so; a refusal reads
 * as an empty course.
 */
export async function loadCourseItems(app: App, wanted: CourseItemsWanted): Promise<Reply<CourseItems>> {
  const { result, data } = await loadRows(app, wanted);
  if (result === OFFLINE || result === NO_ANSWER) return { result, data: { entries: [], counts: noCounts } };
  const admitted = wanted.admits ? data.filter(wanted.admits) : data;
  const shown =
    wanted.filter === 'all' ? admitted : admitted.filter((row) => statusOf(row) === wanted.filter);
  const isTeacher = merchantIdOf(app.state.asyncStorage) !== '';
  return { result: DONE, data: { entries: toEntries(shown, isTeacher), counts: countStatuses(admitted) } };
}

async function loadRows(
  app: App,
  { courseId, grade }: CourseItemsWanted,
): Promise<Reply<CourseItemRecord[]>> {
  const { courseSorting } = app.state;
  const fields = {
    ...identity(app),
    course_id: courseId,
    ...(grade && { grade }),
    ...place(app),
    limit: PAGE,
    sort: courseSorting === 'default' ? '' : 'publish_time',
    order: courseSorting,
  };
  const rows: CourseItemRecord[] = [];
  for (let page = 0; ; page++) {
    const reply = await ask<Rows<CourseItemRecord>>(app, 'resource', '/course_item/get_list', {
      ...fields,
      offset: page * PAGE,
    });
    if (reply.result !== DONE) return { result: reply.result, data: [] };
    const received = reply.data?.rows ?? [];
    rows.push(...received);
    const isMore = received.length > 0 && rows.length < Number(reply.data.total);
    if (!isMore) return { result: DONE, data: rows };
  }
}
