import { DONE, isOutage, type Reply } from '../../api/ask';
import { fetchCourse } from '../../api/courses';
import type { CourseItemRecord, Id, SchoolClassRecord } from '../../api/records';
import type { App } from '../../app/App';
import { pause } from '../../app/pause';
import { waits } from '../../app/waits';
import { loadCourseItems } from '../../courses/loadCourseItems';
import { fetchClassWorks } from '../marking/unmarked';
import { isWaiting } from '../marking/works';
import { isListed, placesOf } from './places';

/** A course as it would stand in a list; with its homework where there are others to compare it with. */
async function fetchRow(app: App, id: Id, hasOthers: boolean): Promise<Reply<CourseItemRecord>> {
  const wanted = { courseId: id, filter: 'all', admits: isListed } as const;
  const [course, items] = await Promise.all([
    fetchCourse(app, id),
    hasOthers ? loadCourseItems(app, wanted) : undefined,
  ]);
  const item_list = items?.data.entries.map(({ rawData }) => rawData);
  const data = { ...course.data, type: 'COURSE', ref_id: id, item_list } as CourseItemRecord;
  return { result: course.result === DONE && items ? items.result : course.result, data };
}

/** The first in which a work waits, as far as that is found out soon. */
async function findWaiting(
  app: App,
  courses: CourseItemRecord[],
  classes: SchoolClassRecord[],
): Promise<CourseItemRecord | undefined> {
  const found = new Set<CourseItemRecord>();
  let isOver = false;
  const searches = courses.map(async (course) => {
    for (const place of placesOf(course, {}, classes)) {
      if (isOver || found.has(course)) return;
      if ((await fetchClassWorks(app, place)).data.some(isWaiting)) found.add(course);
    }
  });
  const first = async () => {
    for (const [place, search] of searches.entries()) {
      await search;
      if (found.has(courses[place])) return;
    }
  };
  await Promise.race([first(), pause(waits.worksAreFound)]);
  isOver = true;
  return courses.find((course) => found.has(course));
}

/** The courses that a school has of its own: first the one in which works wait, else as the school has put them. */
export async function fetchSchoolCourses(
  app: App,
  ids: Id[],
  classes: SchoolClassRecord[],
): Promise<Reply<CourseItemRecord[]>> {
  const replies = await Promise.all(ids.map((id) => fetchRow(app, id, ids.length > 1)));
  const courses = replies.filter(({ result }) => result === DONE).map(({ data }) => data);
  const trouble = replies.find(isOutage) ?? (courses.length ? undefined : replies[0]);
  if (trouble) return { ...trouble, data: [] };
  const first = courses.length > 1 ? await findWaiting(app, courses, classes) : undefined;
  return { result: DONE, data: first ? [first, ...courses.filter((one) => one !== first)] : courses };
}
