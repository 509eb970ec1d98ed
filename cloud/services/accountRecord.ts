/*
 * Builds the record of one person in the field names the app reads, with a shorter record for each
 * member of the family inside it. The person's own fields come first, then the staff and school
 * data, then the family. It only reads the world and stores nothing. What a person lacks becomes
 * an empty string, null, an empty list or an absent key, depending on the field.
 */
import type { Visit } from '../http';
import { relations } from '../world/relations';
import type { Person, World } from '../world/types';

/** What the app learns of whoever is signed in, the family included. */
export function accountRecord(world: World, me: Person, link: Visit['link']) {
  const family = world.families.find(({ id }) => id === me.family);
  // Inside the filter `family` is the id a person carries, not the family found above. Whoever
  // asks is not left out, so they appear in their own family list.
  const members = world.people.filter(({ family }) => family === me.family);
  return {
    id: me.id,
    account_id: me.userName,
    token_uid: `uid${me.id}`,
    type: me.type,
    status: me.status,
    first_name: me.firstName,
    full_name: me.fullName,
    name: me.fullName,
    sex: me.sex,
    email: me.email,
    tel: me.tel,
    region: me.region.toUpperCase(),
    grade_type: me.grade ?? '',
    img: pictureOf(me, link),
    coin: me.coins,
    is_read: me.hasReadAgreements ? 'Y' : 'N',
    subscription: me.wantsNews ? 'Y' : 'N',
    role_group_list: me.roles,
    staff: staffOf(me),
    ...intranetOf(world, me),
    family: members.map((member) => ({
      family_id: me.family,
      family_name: family?.name,
      owner: family?.owner,
      ...memberRecord(member, link),
    })),
  };
}

/**
 * Without a picture the app gets null rather than a link to nothing.
 */
const pictureOf = ({ picture }: Person, link: Visit['link']): string | null =>
  picture ? link(picture) : null;

/**
 * A list with one entry for whoever teaches somewhere, otherwise an empty one. The role in it is
 * the same for each teacher.
 */
const staffOf = ({ id, teachesAt }: Person) =>
  teachesAt
    ? [
        {
          user_id: id,
          merchant_id: teachesAt,
          role_list: [{ type: 'STAFF', module: 'resource', ctrl: 'main', action: 'get_list' }],
        },
      ]
    : [];

/** Absent for whoever has no place at a school. */
function intranetOf(world: World, { school, firstName, fullName, grade }: Person) {
  // Spreading an empty object adds no key, so `intranet` is absent rather than null.
  if (!school) return {};
  // The defaults keep an unknown school from failing: the record is still built, with its names
  // undefined.
  const { name, classes = [] } = world.schools.find(({ id }) => id === school.id) ?? {};
  const ownClass = classes.find(({ id }) => id === school.classId)?.name;
  // A pupil has no name per language, so the first name stands in for both Chinese ones and the
  // full name for English. The grade is the same in all three.
  return {
    intranet: {
      school_id: school.id,
      acc_passport: school.account,
      access_token: school.token,
      useGodot: school.hasChallenges ? 'Y' : 'N',
      school: { name_zh: name?.zh, name_cn: name?.cn, name_english: name?.english },
      user: { name_zh: firstName, name_cn: firstName, name_english: fullName },
      grade: { name_zh: grade, name_cn: grade, name_english: grade },
      class: { name_zh: ownClass?.zh, name_cn: ownClass?.cn, name_english: ownClass?.english },
    },
  };
}

/** By which a pupil signs in: the account's code and the school's. */
export const schoolAccount = ({ school }: Person): string | null =>
  school ? `${school.account}@${school.id}` : null;

/**
 * Without a chosen animal the background follows from the id: "6" gives 6 % 4 + 1 = 3, and "8"
 * gives 1. It stays within 1 to 4 for whole ids and is the same at each call.
 */
const memberRecord = (member: Person, link: Visit['link']) => ({
  permit_user: member.id,
  permit_user_name: member.firstName || null,
  permit_user_sex: member.sex,
  permit_user_email: member.email,
  permit_user_tel: member.tel,
  permit_user_duration: member.dailyMinutes ?? null,
  permit_img: pictureOf(member, link),
  permit_bg_id: member.animal ?? `${(Number(member.id) % 4) + 1}`,
  permit_kid: member.school?.account ?? null,
  permit_kid_acc: schoolAccount(member),
  permit_school_id: member.school?.id ?? null,
  permit_grade_type: member.grade ?? null,
  relation: relations[member.relation],
  relation_id: `${member.relation}`,
  status: member.membership,
  coin: member.coins,
});
