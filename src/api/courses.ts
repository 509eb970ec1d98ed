/*
 * Reads courses, their items, classes, bookmarks and progress from the resource service, and sets
 * bookmarks. Requests combine the caller's identity with audience or learner fields; what is read
 * passes through a reader from reading.ts that is given the fields concerned. Lists come as one
 * page, except the bookmarks, which are gathered whole.
 */
import { ask, audience, type Caller, identity, learner, type Reply } from './ask';
import { fetchAllRows } from './pages';
import { listWith, recordWith, rowsWith } from './reading';
import type {
  BookmarkRecord,
  CourseCompletionRecord,
  CourseItemRecord,
  CourseMenuRecord,
  CourseRecord,
  Id,
  Rows,
  SchoolClassRecord,
} from './records';

/** The categories of the home. */
export const fetchCourseMenu = (app: Caller): Promise<Reply<Rows<CourseMenuRecord>>> =>
  ask(app, 'resource', '/course/get_menu', { ...identity(app), ...audience(app) }).then(
    rowsWith('id', 'name'),
  );

export const fetchCourse = (app: Caller, id: Id): Promise<Reply<CourseRecord>> =>
  ask(app, 'resource', '/course/get', { ...identity(app), id, ...audience(app) }).then(recordWith());

interface CoursePage {
  courseId: Id;
  /** A grade or a class, as the service names it. */
  grade?: string;
  offset: number;
  limit: number;
  /** "default", or the order of the time at which they come out. */
  sorting: string;
}
/**
 * An empty or missing grade is left out of the request altogether. With "default" the sort field
 * is empty; any other sorting goes out as the order, by publish_time.
 */
export const fetchCourseItems = (
  app: Caller,
  { courseId, grade, offset, limit, sorting }: CoursePage,
): Promise<Reply<Rows<CourseItemRecord>>> =>
  ask(app, 'resource', '/course_item/get_list', {
    ...identity(app),
    course_id: courseId,
    ...(grade && { grade }),
    ...audience(app),
    offset,
    limit,
    sort: sorting === 'default' ? '' : 'publish_time',
    order: sorting,
  }).then(rowsWith('type', 'ref_id'));

export const fetchClasses = (app: Caller): Promise<Reply<Rows<SchoolClassRecord>>> =>
  ask(app, 'resource', '/school/get_class_list', { ...identity(app), ...audience(app) }).then(
    rowsWith('grade_id', 'grade_type', 'class_id', 'class_name', 'year_name'),
  );

/**
 * Serves both as the step between offsets and as the limit of each request; if the two differed,
 * rows would be skipped or fetched twice. With 250 bookmarks the offsets are 0, 100 and 200.
 */
const BOOKMARKS_AT_ONCE = 100;
/**
 * If one page fails, the reply carries that page's result and an empty list, so check the result
 * before taking empty data to mean no bookmarks.
 */
export const fetchBookmarkedResources = (app: Caller): Promise<Reply<BookmarkRecord[]>> =>
  fetchAllRows(BOOKMARKS_AT_ONCE, (offset) =>
    ask<Rows<BookmarkRecord>>(app, 'resource', '/user_favourite/get_list', {
      ...identity(app),
      ...audience(app),
      offset,
      limit: BOOKMARKS_AT_ONCE,
    }).then(rowsWith('res_id')),
  );
/**
 * The wanted state picks the endpoint, add or delete; the fields are the same for both.
 */
export const setBookmark = (app: Caller, resId: Id, isSet: boolean): Promise<Reply> =>
  ask(app, 'resource', `/user_favourite/${isSet ? 'add' : 'delete'}`, {
    ...identity(app),
    res_id: resId,
    ...audience(app),
  });

/** How much somebody has finished of every course. */
export const fetchCompletion = (app: Caller): Promise<Reply<CourseCompletionRecord[]>> =>
  ask(app, 'resource', '/user_log/get_chart', {
    ...identity(app),
    ...learner(app),
    course_id: 'DASHBOARD',
  }).then(listWith('course_id', 'course_name', 'rate', 'count', 'total'));
