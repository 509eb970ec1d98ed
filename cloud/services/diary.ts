/*
 * Turns the stored viewings of a member into days, categories and a list of what was watched, and
 * the answers about company into points. The endpoints first narrow the records to the member and,
 * where asked, to the last days. Days are compared as calendar days rather than as spans of 24
 * hours, so the bars of the week and the totals rest on the same borders.
 */
import { DAY, dayOf } from '../world/calendar';
import type { Category, Course, Viewing } from '../world/types';
import { openCourse } from './courses';
import { resourcesIn } from './progress';
import { type Endpoints, forMembers, listed, type MemberCall, named, refused } from './service';

const WEEK = 7;
const MONTH = 30;
/**
 * Any type that isn't a key here gives undefined, and get_daily refuses it.
 */
const PERIODS: Partial<Record<string, number>> = { DAY: 1, WEEK, MONTH };
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** When somebody learned, what, for how long, and with whom. */
export const diary: Endpoints = {
  '/user_log/get_weekly': forMembers((call) => {
    // Gives 6, 5, … 0 days ago, so the oldest day comes first and today last.
    const days = Array.from({ length: WEEK }, (_, place) => WEEK - 1 - place);
    const viewings = viewingsOf(call, WEEK);
    return {
      result: 1,
      data: days.map((ago) => {
        const date = dayOf(call.now() - ago * DAY);
        // Taken from the day itself in UTC, so the server's time zone doesn't shift the name.
        return {
          date,
          week_day_name: weekdays[new Date(date).getUTCDay()],
          duration: minutesOf(viewings.filter(({ time }) => dayOf(time) === date)),
        };
      }),
    };
  }),
  '/user_log/get_daily': forMembers((call) => {
    const days = PERIODS[call.fields.type];
    return days ? { result: 1, data: usageRecords(viewingsOf(call, days), call) } : refused;
  }),
  '/user_log/get_list': forMembers((call) => {
    const watched = viewingsOf(call).map(({ resource }) => resource);
    // A Set keeps the first of equal ids, so after reversing each resource stands where it was
    // last watched: a, b, a gives a, b. This relies on viewings being stored in order of time.
    return listed([...new Set(watched.reverse())], call.fields, (id) => watchedRecord(id, call));
  }),
  '/user_join_log/get_chart': forMembers((call) => ({
    result: 1,
    data: [WEEK, MONTH].map((days) => ({ point: pointOf(call, days) })),
  })),
};

const minutesOf = (viewings: Viewing[]): number => viewings.reduce((sum, { minutes }) => sum + minutes, 0);

/** Of the last days, today among them. */
const viewingsOf = ({ world, me, now }: MemberCall, days = Infinity): Viewing[] =>
  world.viewings.filter(({ person, time }) => person === me.id && isWithin(days, time, now()));
/**
 * On 10 May, 1 day asks for days after 9 May, so only today, and 7 days for those after 3 May, so
 * the 4th to the 10th. Infinity is handled first, as it leads to no valid date.
 */
const isWithin = (days: number, time: number, now: number): boolean =>
  days === Infinity || dayOf(time) > dayOf(now - days * DAY);

/** The minutes of each category; what lies in several counts for the first. */
function usageRecords(viewings: Viewing[], call: MemberCall) {
  const open = call.world.categories.flatMap(({ course }: Category) => openCourse(course, call) ?? []);
  // Holds the viewings not yet counted. Each category takes its own out, so 5 minutes on a
  // resource in two categories are added to the first only, and the order of categories matters.
  const left = new Set(viewings);
  return open.flatMap((course: Course) => {
    const inside = new Set(resourcesIn(course, call));
    const own = [...left].filter(({ resource }) => inside.has(resource));
    for (const viewing of own) left.delete(viewing);
    const { name, ...names } = named(course.name, call.fields);
    // Categories without minutes are left out instead of being shown with 0.
    return own.length ? [{ course_name: name, ...names, duration: minutesOf(own) }] : [];
  });
}

function watchedRecord(id: string, call: MemberCall) {
  const resource = call.world.resources.get(id);
  // The first course that has the resource in a row of its own; `course_id` is undefined if there
  // is none.
  const course = [...call.world.courses.values()].find(({ rows }) => rows.some((row) => row.resource === id));
  return (
    resource && {
      ref_id: id,
      course_id: course?.id,
      res_type: resource.type,
      ...named(resource.name, call.fields),
      file: call.link(resource.picture),
    }
  );
}

/** From 0, never together, to 3, always. */
function pointOf({ world, me, now }: MemberCall, days: number): number {
  const answers = world.company.filter(({ person, time }) => person === me.id && isWithin(days, time, now()));
  // Dividing by at least 1 turns "no answers" into the share 0 instead of NaN.
  const share = answers.filter(({ isTogether }) => isTogether).length / Math.max(1, answers.length);
  // 4 of 4 together gives 3 points, 3 of 4 gives 2, 1 of 4 gives 1, and none gives 0. Exactly half
  // still counts as 2.
  return share === 1 ? 3 : share >= 0.5 ? 2 : share > 0 ? 1 : 0;
}
