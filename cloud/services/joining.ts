/*
 * Registers parents, confirms them by a code and fills their families. Registration finds or
 * creates a person by address, sends a code and signs the device in; verification then sets that
 * person's status to VALID. Adding a member goes one of three ways: an address leads to an
 * invitation, a kid_token moves an existing pupil into the family, and a first name with neither
 * creates a new child. People and families sit in the shared world, which these handlers change in
 * place.
 */
import type { Fields } from '../http';
import { DAY } from '../world/calendar';
import { type Member, personFrom } from '../world/people';
import { relationNamed } from '../world/relations';
import { grades } from '../world/series/story';
import type { Person, World } from '../world/types';
import { personNamed } from './account';
import { takeCode } from './codes';
import { type Answer, type Endpoints, forMembers, incomplete, type MemberCall, refused } from './service';
import { holderOf, signIn } from './signIns';

/**
 * Counts everyone who carries the family's id, parents and children alike: with five people there,
 * isFull holds and no sixth is added.
 */
const MOST_MEMBERS = 5;
const MOST_CODES_A_DAY = 5;

const knownHere: Answer = { result: 206 };
const knownToCompanion: Answer = { result: 207 };
const isInFamily: Answer = { result: 211 };

const isAddress = (entry: string): boolean => /^([^@\s]+@[^@\s]+\.[^@\s.]+|\d+)$/.test(entry);
const isFull = ({ people }: World, family: string): boolean =>
  people.filter((one) => one.family === family).length >= MOST_MEMBERS;

function addPerson(world: World, member: Member, family?: string): Person {
  // The id follows from the head count: with 12 people in the world the next one is 1012. Without
  // a given family, the same id also names the person's own family.
  const id = `${1000 + world.people.length}`;
  const person = personFrom({ fullName: member.firstName, ...member }, '', family ?? id, id);
  world.people.push(person);
  return person;
}
/** Some write a phone number where the address belongs. */
const entryIn = ({ email, tel }: Fields): string => (email || tel || '').trim().toLowerCase();
const kinshipIn = ({ relation, sex }: Fields) => ({
  relation: relationNamed(relation),
  sex: sex === 'M' ? ('M' as const) : ('F' as const),
});
/** A grown-up counts once the code is entered. */
const grownUp = (fields: Fields, region: Person['region']): Member => {
  const userName = entryIn(fields);
  // An entry without @ is a phone number, so it fills tel as well as userName.
  const tel = userName.includes('@') ? '' : userName;
  const firstName = fields.first_name ?? '';
  return { type: 'PARENT', ...kinshipIn(fields), userName, firstName, tel, status: 'VERIFY', region };
};
/** A new parent has a family of their own. */
function addParent(world: World, fields: Fields): Person {
  const parent = addPerson(world, grownUp(fields, fields.region as Person['region']));
  world.families.push({ id: parent.family, name: parent.firstName, owner: parent.id });
  return parent;
}
/** Whoever registers with the address finds the family there. */
function invite({ fields, world, me }: MemberCall): Answer {
  const entry = entryIn(fields);
  // Being in a family isn't enough to invite; the caller must be recorded as an owner, as
  // addParent does for a new parent.
  const isMine = world.families.some(({ owner }) => owner === me.id);
  if (!isMine || !isAddress(entry)) return refused;
  const known = personNamed(world, entry);
  // Someone already known is never added twice: 211 means they are in this family, 206 that they
  // are elsewhere.
  if (known) return known.family === me.family ? isInFamily : knownHere;
  if (isFull(world, me.family)) return refused;
  const member = { ...grownUp(fields, me.region), membership: 'INVITED' as const };
  return { result: 1, data: addPerson(world, member, me.family).id };
}

/** How families come into the system. */
export const joining: Endpoints = {
  '/user/register': ({ fields, world, sendCode }) => {
    const { password, first_name: firstName, subscription } = fields;
    const entry = entryIn(fields);
    if (!isAddress(entry)) return refused;
    const known = personNamed(world, entry);
    // A person with firstSignIn set gets 207 once. Clearing it lets the next attempt go on to the
    // checks below.
    if (known?.firstSignIn) {
      known.firstSignIn = undefined;
      return knownToCompanion;
    }
    if (known?.status === 'VALID') return knownHere;
    if (!password || !firstName) return incomplete;
    // A known person who isn't VALID yet, such as an invited one, is completed here and keeps
    // their family. Only an unknown address gets a new person and a new family.
    const person = known ?? addParent(world, fields);
    Object.assign(person, { password, firstName, ...kinshipIn(fields), wantsNews: subscription === 'Y' });
    sendCode(person);
    return { result: 1, data: signIn(world, person, fields.device_id) };
  },
  '/user/verify': forMembers((call) => {
    const { me } = call;
    const fault = takeCode(call, me);
    if (fault) return fault;
    Object.assign(me, { status: 'VALID', membership: 'VALID', hasReadAgreements: true });
    return { result: 1, data: me.id };
  }),
  '/user/resend': forMembers(({ world, me, now, sendCode }) => {
    // The window rolls with the clock: a code counts while it is younger than a DAY. With five
    // such codes the next is refused, until the oldest has aged out.
    const sentToday = world.codeTrials.get(me.id)?.sentAt.filter((time) => now() - time < DAY) ?? [];
    if (sentToday.length >= MOST_CODES_A_DAY) return refused;
    sendCode(me);
    return { result: 1 };
  }),
  '/family/add_member': forMembers((call) => {
    const { fields, world, me } = call;
    const { kid_token, first_name: firstName, bg_id: animal, sex } = fields;
    if (fields.family_id !== me.family) return incomplete;
    if (entryIn(fields)) return invite(call);
    if (!firstName) return incomplete;
    if (isFull(world, me.family)) return refused;
    if (!kid_token) {
      // A grade_type that isn't in the list leaves the grade undefined and doesn't stop the child
      // from being added.
      const grade = grades.find((one) => one === fields.grade_type);
      const kid = { type: 'STUDENT', relation: 7, userName: '', firstName, animal, grade } as const;
      const child = { ...kid, sex: sex as Person['sex'], region: me.region };
      return { result: 1, data: addPerson(world, child, me.family).id };
    }
    const pupil = holderOf(world, kid_token);
    // The token has to lead to a pupil whose firstSignIn is still set. It is cleared along with
    // the move, so claiming the same pupil again is refused.
    if (!pupil?.firstSignIn) return refused;
    Object.assign(pupil, { family: me.family, firstSignIn: undefined, animal });
    return { result: 1, data: pupil.id };
  }),
};
