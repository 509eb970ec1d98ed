import { type CloudReply, plain, type Visit } from '../http';
import type { Means } from './service';

const MINUTE = 60 * 1000;
/** The app tells so often that something is still open. */
const STAY = 10 * 1000;

/** Keeps account of how long somebody has a resource open. A device that sleeps meanwhile learns nothing. */
export function noteUsage({ fields }: Visit, { world, now }: Means): CloudReply {
  const [, resource] = /^\/resource\/(\w+)$/.exec(fields.page ?? '') ?? [];
  const isTheirs = (one: { person: string; resource: string }) =>
    one.person === fields.id && one.resource === resource;
  const open = world.viewings.findLast(isTheirs);
  if (fields.type === 'page_view' && world.resources.has(resource))
    world.viewings.push({ person: fields.id, resource, time: now(), minutes: 0 });
  else if (open) open.minutes = Math.min(open.minutes + STAY / MINUTE, (now() - open.time) / MINUTE);
  return plain('');
}
