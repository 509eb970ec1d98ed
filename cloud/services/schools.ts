import type { Course, Person, World } from '../world/types';

/** Parents see what their children see. */
const learnersOf = (world: World, me: Person): Person[] =>
  me.type === 'PARENT'
    ? world.people.filter(({ family, membership }) => family === me.family && membership === 'VALID')
    : [me];

const holds = (world: World, { rows }: Course, resource: string): boolean =>
  rows.some((row) => {
    const nested = world.courses.get(row.course ?? '');
    return row.resource === resource || (nested && holds(world, nested, resource));
  });
/** Whose a work is: what a parent hands in for a school's lesson counts for the child who goes there. */
export function authorOf(world: World, me: Person, resource: string): Person {
  if (me.type !== 'PARENT') return me;
  const lessons = [...world.courses.values()].filter((one) => one.classes && holds(world, one, resource));
  const isTaught = ({ school }: Person) =>
    lessons.some(({ classes = [] }) => school && classes.includes(school.classId));
  return learnersOf(world, me).find(isTaught) ?? me;
}

export const schoolsOf = (world: World, me: Person): string[] =>
  [me, ...learnersOf(world, me)].flatMap(({ school, teachesAt }) => school?.id ?? teachesAt ?? []);

/** A teacher sees all classes of the school. */
export const classesOf = (world: World, me: Person): string[] =>
  world.schools.find(({ id }) => id === me.teachesAt)?.classes.map(({ id }) => id) ??
  learnersOf(world, me).flatMap(({ school }) => school?.classId ?? []);
