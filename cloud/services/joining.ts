import { type Member, personFrom } from '../world/people';
import type { Person, World } from '../world/types';
import { personNamed } from './account';
import { type Answer, type Endpoints, forMembers, incomplete, refused } from './service';
import { holderOf, signIn } from './signIns';

const MOST_MEMBERS = 5;
const MOST_CODES_A_DAY = 5;
const MOST_WRONG_CODES = 5;
const DAY = 24 * 60 * 60 * 1000;
const CODE_LASTS = 10 * 60 * 1000;

const knownHere: Answer = { result: 206 };
const knownToCompanion: Answer = { result: 207 };
const tooManyWrongCodes: Answer = { result: 271 };

const isAddress = (entry: string): boolean => /^([^@\s]+@[^@\s]+\.[^@\s.]+|\d+)$/.test(entry);
const membersOf = ({ people }: World, family: string): Person[] =>
  people.filter((one) => one.family === family);

function addPerson(world: World, member: Member, family?: string): Person {
  const id = `${1000 + world.people.length}`;
  const person = personFrom({ fullName: member.firstName, ...member }, '', family ?? id, id);
  world.people.push(person);
  return person;
}
/** A new parent has a family of their own. */
function addParent(world: World, entry: string, firstName: string, region: string): Person {
  const parent = addPerson(world, {
    type: 'PARENT',
    relation: 8,
    sex: 'F',
    userName: entry,
    firstName,
    tel: entry.includes('@') ? '' : entry,
    status: 'VERIFY',
    region: region as Person['region'],
  });
  world.families.push({ id: parent.family, name: firstName, owner: parent.id });
  return parent;
}

/** How families come into the system. */
export const joining: Endpoints = {
  '/user/register': ({ fields, world, sendCode }) => {
    const { password, first_name: firstName, region, subscription } = fields;
    const entry = (fields.email ?? '').trim().toLowerCase();
    if (!isAddress(entry)) return refused;
    const known = personNamed(world, entry);
    if (known?.firstSignIn) {
      known.firstSignIn = undefined;
      return knownToCompanion;
    }
    if (known?.status === 'VALID') return knownHere;
    if (!password || !firstName) return incomplete;
    const person = known ?? addParent(world, entry, firstName, region);
    Object.assign(person, { password, firstName, wantsNews: subscription === 'Y' });
    sendCode(person);
    return { result: 1, data: signIn(world, person, fields.device_id) };
  },
  '/user/verify': forMembers(({ fields, world, me, now }) => {
    const trials = world.codeTrials.get(me.id) ?? { sentAt: [], wrong: 0 };
    if (trials.wrong >= MOST_WRONG_CODES) return tooManyWrongCodes;
    const isFresh = now() - (trials.sentAt.at(-1) ?? 0) < CODE_LASTS;
    if (!isFresh || !fields.vcode || world.codes.get(me.id) !== fields.vcode) {
      trials.wrong += 1;
      return refused;
    }
    world.codes.delete(me.id);
    Object.assign(me, { status: 'VALID', hasReadAgreements: true });
    return { result: 1, data: me.id };
  }),
  '/user/resend': forMembers(({ world, me, now, sendCode }) => {
    const sentToday = world.codeTrials.get(me.id)?.sentAt.filter((time) => now() - time < DAY) ?? [];
    if (sentToday.length >= MOST_CODES_A_DAY) return refused;
    sendCode(me);
    return { result: 1 };
  }),
  '/family/add_member': forMembers(({ fields, world, me }) => {
    const { kid_token, first_name: firstName, bg_id: animal, sex } = fields;
    if (fields.family_id !== me.family || !firstName) return incomplete;
    if (membersOf(world, me.family).length >= MOST_MEMBERS) return refused;
    if (!kid_token) {
      const kid = { type: 'STUDENT', relation: 7, userName: '', firstName, animal } as const;
      const child = { ...kid, sex: sex as Person['sex'], region: me.region };
      return { result: 1, data: addPerson(world, child, me.family).id };
    }
    const pupil = holderOf(world, kid_token);
    if (!pupil?.firstSignIn) return refused;
    Object.assign(pupil, { family: me.family, firstSignIn: undefined, animal });
    return { result: 1, data: pupil.id };
  }),
};
