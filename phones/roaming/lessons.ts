import type { Roamer } from './Roamer';

/** What a link, a message or the station may be about. */
export function anyCourse({ phone, chance }: Roamer): string {
  return chance.oneOf([...phone.cloud.world.courses.keys()]);
}
/** Every other one takes homework. */
export function anyLesson({ phone, chance }: Roamer): string {
  const all = [...phone.cloud.world.resources.values()];
  const tasks = all.filter(({ type }) => type === 'project' || type === 'eval');
  return chance.oneOf(chance.isSo(0.5) ? tasks : all).id;
}
