/*
 * Works out, for each open category, how many resources there are and how many the person has
 * begun. Categories lead to courses and courses to rows, which hold a resource or a further
 * course; resourcesIn follows them down to a flat list. progressOf then tells whether anything is
 * recorded for each.
 */
import type { Category, Course } from '../world/types';
import { openCourse, openRows } from './courses';
import { progressOf } from './learning';
import { type Endpoints, forMembers, type MemberCall, named } from './service';

/** How much a child has seen of all that there is in each category. */
export const progress: Endpoints = {
  '/user_log/get_chart': forMembers((call) => {
    const rows = call.world.categories.flatMap((category) => {
      // A category that isn't VALID, or whose course openCourse doesn't give, yields an empty list
      // and so drops out of the chart.
      const course = category.status === 'VALID' && openCourse(category.course, call);
      return course ? [chartRecord(category, course, call)] : [];
    });
    return { result: 1, data: rows };
  }),
};

/**
 * One finished section is enough for a resource to count as seen. With 3 of 8 seen the rate is 38,
 * rounded from 37.5. A course without resources is divided by 1 instead of 0 and gets 0.
 */
function chartRecord({ type, picture }: Category, course: Course, call: MemberCall) {
  const all = resourcesIn(course, call);
  const seen = all.filter((resource) => progressOf(call.world, call.me, resource).size);
  return {
    course_id: course.id,
    course_name: named(course.name, call.fields).name,
    course_type: type,
    file: call.link(picture),
    count: seen.length,
    total: all.length,
    rate: Math.round((seen.length / Math.max(1, all.length)) * 100),
  };
}

/** Those of the courses inside it, too. */
export const resourcesIn = (course: Course, call: MemberCall): string[] =>
  openRows(course, call).flatMap((row) => {
    // A row whose course is known stands for everything inside that course; one with neither
    // course nor resource adds nothing. A resource in two rows is counted twice. The recursion
    // ends only as long as no course contains itself, directly or through others.
    const inner = call.world.courses.get(row.course ?? '');
    return inner ? resourcesIn(inner, call) : (row.resource ?? []);
  });
