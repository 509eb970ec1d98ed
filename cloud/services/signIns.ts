import { randomBytes } from 'node:crypto';
import type { Fields } from '../http';
import type { Person, World } from '../world/types';

/** "ios_" or "android_" and the device's own id; a push token may follow, and changes. */
const deviceOf = (id = ''): string => id.split('_').slice(0, 2).join('_');

const personById = (world: World, id: string): Person | undefined =>
  world.people.find((one) => one.id === id);

export function signIn(world: World, person: Person, deviceId: string): string {
  const token = randomBytes(20).toString('hex');
  world.signIns.set(token, { person: person.id, device: deviceOf(deviceId), hasEnded: false });
  return token;
}

/** Whose request it is, or the number of the fault. */
export function signedInWith(world: World, fields: Fields): Person | 20 | 21 | 22 | 24 {
  if (!fields.access_token) return 20;
  const signIn = world.signIns.get(fields.access_token);
  if (!signIn) return 21;
  if (signIn.hasEnded) return 24;
  return (signIn.device === deviceOf(fields.device_id) && personById(world, signIn.person)) || 22;
}

export function endSignIns(world: World, person: Person, keep?: string): void {
  for (const [token, signIn] of world.signIns)
    if (signIn.person === person.id && token !== keep) signIn.hasEnded = true;
}

/** The person behind a sign-in or a school-platform token, whichever device it comes from. */
export function holderOf(world: World, token: string): Person | undefined {
  const signIn = world.signIns.get(token);
  if (signIn) return signIn.hasEnded ? undefined : personById(world, signIn.person);
  return world.people.find(({ school }) => school?.token === token);
}
