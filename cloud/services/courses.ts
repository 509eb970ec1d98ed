/*
 * Lists categories, courses and their rows, and keeps each member's bookmarks. A row holds either
 * a resource or another course, so records are built recursively, with rowRecord choosing between
 * the two kinds. Access is decided in openCourse, and openRows applies it again at each level, so
 * that a nested course closed to the member is neither listed nor counted. Filtering by grade and
 * sorting apply only to the top rows of the course asked for.
 */
import type { Category, Course, Person, Resource, Row, World } from '../world/types';
import { learningOf, progressOf } from './learning';
import { classesOf } from './schools';
import {
  described,
  done,
  type Endpoints,
  forMembers,
  listed,
  type MemberCall,
  named,
  refused,
} from './service';

export const courses: Endpoints = {
  '/course/get_menu': forMembers((call) => {
    const open = call.world.categories.filter(({ course }) => openCourse(course, call));
    return listed(open, {}, (category) => categoryRecord(category, call));
  }),
  '/course/get': forMembers((call) => {
    const course = openCourse(call.fields.id, call);
    if (!course) return refused;
    const { grade = null, classes = null } = course;
    return { result: 1, data: { ...courseRecord(course, call), grade, class_id: classes } };
  }),
  '/course_item/get_list': forMembers((call) => {
    const { world, fields } = call;
    const course = openCourse(fields.course_id, call);
    if (!course) return refused;
    const rows = ordered(openRows(course, call).filter(inGrade(world, fields.grade)), world, fields);
    return listed(rows, fields, (row) => rowRecord(row, course, call));
  }),
  '/user_favourite/get_list': forMembers((call) => {
    const { world, me, fields, link } = call;
    // flatMap leaves out bookmarks whose resource the world doesn't have. The rest come in the
    // order they were added.
    const marked = [...bookmarksOf(world, me)].flatMap((id) => world.resources.get(id) ?? []);
    return listed(marked, fields, ({ id, type, name, picture }) => ({
      res_id: id,
      ref_id: id,
      res_type: type,
      ...named(name, fields),
      file: link(picture),
    }));
  }),
  '/user_favourite/add': forMembers(({ world, me, fields }) => {
    if (!world.resources.has(fields.res_id)) return refused;
    bookmarksOf(world, me).add(fields.res_id);
    return done;
  }),
  '/user_favourite/delete': forMembers(({ world, me, fields }) =>
    bookmarksOf(world, me).delete(fields.res_id) ? done : refused,
  ),
};

/** The course, when it is for all or for a class of whoever asks. */
export function openCourse(id: string, { world, me }: MemberCall): Course | undefined {
  const course = world.courses.get(id);
  // No list of classes means open to all, while an empty list is open to nobody.
  const isOpen = !course?.classes || classesOf(world, me).some((one) => course.classes?.includes(one));
  return isOpen ? course : undefined;
}

/**
 * Only rows with a course are tested; rows with a resource pass as they are.
 */
export const openRows = ({ rows }: Course, call: MemberCall): Row[] =>
  rows.filter(({ course }) => !course || openCourse(course, call));

/**
 * Stores a new set before returning it, so that a first `add` isn't lost.
 */
function bookmarksOf({ bookmarks }: World, { id }: Person): Set<string> {
  const mine = bookmarks.get(id) ?? new Set();
  bookmarks.set(id, mine);
  return mine;
}

/** "000000-K2" asks for a grade, "<id>-K2-<class>" for a class. */
function inGrade(world: World, asked = ''): (row: Row) => boolean {
  // "000000-K2" gives the grade K2 and no class; "c7-K2-1A" gives K2 and the class 1A. With
  // nothing asked the grade is undefined and each row passes.
  const [, grade, classId] = asked.split('-');
  return ({ course = '' }) => {
    const { grade: own, classes } = world.courses.get(course) ?? {};
    // Only what both sides name is compared: a resource or a course without a grade passes any
    // grade, and a course without classes passes any class.
    return !grade || !own || (own === grade && (!classId || !classes || classes.includes(classId)));
  };
}

/** By default as the teacher has put them. */
function ordered(rows: Row[], world: World, { sort, order }: MemberCall['fields']): Row[] {
  if (sort !== 'publish_time' || order === 'default') return rows;
  // Starts are compared as text. A row without a period has the empty start, so it comes first
  // when ascending and last when descending.
  const start = ({ course = '' }: Row) => world.courses.get(course)?.period?.from ?? '';
  // Sorts a copy, so the array handed in keeps the teacher's order.
  const sorted = [...rows].sort((a, b) => start(a).localeCompare(start(b)));
  return order === 'desc' ? sorted.reverse() : sorted;
}

function categoryRecord({ course: id, type, status, picture }: Category, call: MemberCall) {
  // The cast holds because get_menu has already dropped categories whose course openCourse doesn't
  // find.
  const course = call.world.courses.get(id) as Course;
  return {
    id,
    ...named(course.name, call.fields),
    file: call.link(picture),
    menu_type: type,
    status,
    num_of_item: `${openRows(course, call).length}`,
  };
}

const courseRecord = (course: Course, { fields, link }: MemberCall) => ({
  id: course.id,
  ...named(course.name, fields),
  ...described(course.description, fields),
  file: course.picture && link(course.picture),
  video: course.film ? link(course.film) : '',
  ...windowOf(course),
});

const windowOf = ({ period }: Course) => ({
  publish_time: period?.from ?? null,
  end_time: period?.until ?? null,
  publish_before: period?.before ?? '',
  publish_after: period?.after ?? '',
});

/**
 * Calls nestedRecord for a course, which calls this again for each of its open rows. A course must
 * therefore not contain itself at any depth, or this would not end.
 */
function rowRecord(row: Row, parent: Course, call: MemberCall): object {
  const common = {
    course_id: parent.id,
    publish_status: row.status,
    is_hot: row.isHot ? 'Y' : 'N',
  };
  const nested = call.world.courses.get(row.course ?? '');
  return { ...common, ...(nested ? nestedRecord(nested, call) : resourceRecord(row, call)) };
}

/**
 * `item_count` and `item_list` both come from openRows, so the number matches what the member
 * gets.
 */
const nestedRecord = (course: Course, call: MemberCall) => ({
  ...courseRecord(course, call),
  type: 'COURSE',
  status: 'VALID',
  ref_id: course.id,
  display_id: course.id,
  res_type: null,
  grade: course.grade ?? null,
  class_id: course.classes?.[0] ?? null,
  item_count: `${openRows(course, call).length}`,
  item_list: openRows(course, call).map((row) => rowRecord(row, course, call)),
  user_log: {},
});

function resourceRecord(
  { resource = '', hasNameOnPicture, period }: Row,
  { world, me, fields, link }: MemberCall,
) {
  // A row without a course has to name a resource the world knows, since taking an undefined one
  // apart throws.
  const { id, type, name, description, picture } = world.resources.get(resource) as Resource;
  return {
    type: 'RESOURCE',
    ref_id: id,
    res_type: type,
    ...named(name, fields),
    ...described(description, fields),
    file: link(picture),
    bg_id: hasNameOnPicture ? '1' : null,
    bg_file: hasNameOnPicture ? link(picture) : null,
    is_seen: progressOf(world, me, id).size ? 'Y' : 'N',
    ...(period && { publish_time: period.from, end_time: period.until }),
    user_log: learningOf(world, me, id, link),
  };
}
