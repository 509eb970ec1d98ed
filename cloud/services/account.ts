/*
 * Answers for signing in and out, for the profile, for passwords and for moving between members of
 * a family. Persons are changed in place in the world, so a change shows in the next record built
 * from them. Sign-in and password reset find the person by a typed name, while the endpoints
 * wrapped in forMembers work on `me`. Both ways of setting a new password end in changePassword,
 * which also ends sign-ins.
 */
import { localKeys } from '../../deployment/keys.local';
import type { Fields } from '../http';
import { relationNamed } from '../world/relations';
import { grades } from '../world/series/story';
import type { Person, World } from '../world/types';
import { accountRecord, schoolAccount } from './accountRecord';
import { takeCode } from './codes';
import { appLanguage, done, type Endpoints, forMembers, incomplete, refused } from './service';
import { endSignIns, signIn } from './signIns';
import { tokenLoginForm } from './tokenLogin';

const sameAsBefore = { result: 208 };

/**
 * Finds a person by user name, e-mail, telephone or school account. Only the typed name is trimmed
 * and put in lower case, so the stored ones have to be in that form to match. An empty name finds
 * nobody, even where a stored field is empty.
 */
export function personNamed(world: World, name = ''): Person | undefined {
  const wanted = name.trim().toLowerCase();
  const namesOf = (person: Person) => [person.userName, person.email, person.tel, schoolAccount(person)];
  return world.people.find((person) => wanted && namesOf(person).includes(wanted));
}

export const account: Endpoints = {
  '/auth/login': ({ fields, world }) => {
    const person = personNamed(world, fields.username);
    if (!person || person.password !== fields.password) return refused;
    // Such a person gets 205 and a token for the child that names this e-mail as its parent's, or
    // for themselves if there is no such child.
    if (person.firstSignIn === 'registered elsewhere') {
      const kid = world.people.find(({ parentEmail }) => parentEmail === person.email) ?? person;
      const kid_token = signIn(world, kid, fields.device_id);
      return { result: 205, data: { kid_token, email: person.email } };
    }
    const token = signIn(world, person, fields.device_id);
    return { result: person.firstSignIn ? 210 : 1, data: token };
  },
  '/auth/logout': forMembers(({ fields, world }) => {
    const signIn = world.signIns.get(fields.access_token);
    // The entry is marked and stays in the map. Here `signIn` is that entry and hides the imported
    // function.
    if (signIn) signIn.hasEnded = true;
    return done;
  }),
  '/user/get': forMembers(({ world, me, link }) => ({ result: 1, data: accountRecord(world, me, link) })),
  '/user/update': forMembers(({ fields, me }) => {
    // A field that is missing or empty changes nothing; any other value than Y counts as no.
    if (fields.is_read) me.hasReadAgreements = fields.is_read === 'Y';
    if (fields.subscription) me.wantsNews = fields.subscription === 'Y';
    // An empty first_name still counts as sent, and changeProfile answers it as incomplete.
    if (fields.first_name !== undefined) return changeProfile(me, fields);
    return done;
  }),
  '/user/update_bg': forMembers(({ fields, me }) => {
    if (!fields.bg_id) return incomplete;
    me.animal = fields.bg_id;
    // An animal takes the place of an own picture, so the record then gives null for `img`.
    me.picture = undefined;
    return done;
  }),
  '/user/swap': forMembers(({ fields, world, me }) => {
    const target = world.people.find(({ id }) => id === fields.user_id);
    // An unknown user_id ends here too, as its family is undefined. Besides sharing the family,
    // the target needs a valid membership.
    if (target?.family !== me.family || target.membership !== 'VALID') return refused;
    return { result: 1, data: signIn(world, target, fields.device_id) };
  }),
  '/user/send_reset': ({ fields, world, sendCode }) => {
    const person = personNamed(world, fields.input);
    // A school's accounts have no address to send it to.
    if (!person?.email && !person?.tel) return refused;
    sendCode(person);
    return done;
  },
  '/user/reset_password': (call) => {
    const { fields, world } = call;
    const person = personNamed(world, fields.input);
    if (!person) return refused;
    // takeCode gives undefined for the right code, and only then does `??` go on to the password.
    // The code is used up by that point, whatever changePassword answers.
    return takeCode(call, person) ?? changePassword(world, person, fields.password);
  },
  '/user/update_password': forMembers(({ fields, world, me }) =>
    me.password === fields.old_password
      ? changePassword(world, me, fields.password, fields.access_token)
      : refused,
  ),
  '/time/add': forMembers(({ fields, world, me }) => {
    const child = world.people.find(({ id }) => id === fields.user_id);
    const minutes = Number(fields.duration);
    const isAllowed = me.type === 'PARENT' && fields.password === localKeys.dailyTimePassword;
    // The range is tested in the positive and then negated, so that a missing duration, which
    // becomes NaN, is refused as well. Both 0 and 60 are allowed.
    if (!isAllowed || child?.family !== me.family || !(minutes >= 0 && minutes <= 60)) return refused;
    // 0 clears the entry, which the family record then shows as null.
    child.dailyMinutes = minutes || undefined;
    return done;
  }),
  '/user/intranet': forMembers((call) => {
    const { fields, me, link, now } = call;
    const token = me.school?.token ?? fields.access_token;
    return {
      result: 1,
      data: {
        url: link('/legacy/api/curl/backend/token_login'),
        parms: tokenLoginForm(token, appLanguage(call), `playground${fields.page}`, now()),
      },
    };
  }),
};

/** A school says itself in which grade its pupils are. */
function changeProfile(me: Person, { first_name, grade_type, relation, sex }: Fields) {
  if (!first_name.trim()) return incomplete;
  const grade = grades.find((one) => one === grade_type);
  // All refusals come before the first change, so a refused profile leaves the person as it was.
  if (grade_type && (me.school || !grade)) return refused;
  // The family name stays before it.
  me.fullName = me.fullName.replace(me.firstName, () => first_name);
  // Set only after the full name, which is searched for the old first name: "Chan Siu Ming" with
  // "Siu Ming" becomes "Chan Ka Yan" for "Ka Yan". The replacement is a function so that signs
  // such as "$&" in a name are kept as typed.
  me.firstName = first_name;
  if (grade) me.grade = grade;
  if (relation && me.type === 'PARENT') me.relation = relationNamed(relation);
  if (sex === 'M' || sex === 'F') me.sex = sex;
  return done;
}

/** Other devices have to sign in anew, those of the children too where it is the owner's. */
function changePassword(world: World, person: Person, password: string, token?: string) {
  if (!password) return incomplete;
  // Nothing is written and no sign-in ends in this case.
  if (password === person.password) return sameAsBefore;
  person.password = password;
  const isOwner = world.families.some(({ owner }) => owner === person.id);
  const others = isOwner ? world.people.filter(({ family }) => family === person.family) : [person];
  // The caller's token goes along to tell its own sign-in from the others; a reset by code has
  // none to pass.
  for (const one of others) endSignIns(world, one, token);
  return done;
}
