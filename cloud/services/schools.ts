import type { Person, World } from '../world/types';

/** Parents see what their children see. */
const learnersOf = (world: World, me: Person): Person[] =>
  me.type === 'PARENT'
    ? world.people.filter(({ family, membership }) => family === me.family && membership === 'VALID')
    : [me];

export const schoolsOf = (world: World, me: Person): string[] =>
  [me, ...learnersOf(world, me)].flatMap(({ school, teachesAt }) => school?.id ?? teachesAt ?? []);

/** A teacher sees all classes of the school. */
export const classesOf = (world: World, me: Person): string[] =>
  world.schools.find(({ id }) => id === me.teachesAt)?.classes.map(({ id }) => id) ??
  learnersOf(world, me).flatMap(({ school }) => school?.classId ?? []);
