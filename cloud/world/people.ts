/*
 * Makes the families and the people in them, with their sign-in names, roles, coins and schools.
 * Short makers fix the type, relation and sex, and return a Member that carries just what is
 * special about somebody. The members are grouped by family name, and createPeople turns each into
 * a full Person through personFrom, which adds the defaults. Ids come from the places in these
 * lists, so order is part of the data: a family or member put in between shifts the ids of those
 * after it.
 */
import type { Path } from '../http';
import { media, served } from './media';
import type { Binding, Family, Grade, Person } from './types';

/**
 * The bindings below and the list in createSchools both use this id, which is how a pupil and a
 * school find each other.
 */
export const orchardLane = 'orchard';
export const willowBridge = 'willow';
/**
 * One for everybody, unless a Member brings another.
 */
const password = 'plum1234';
/**
 * One array shared by all who are given it: a role pushed onto one person's list would reach the
 * others too. Assign a new array instead.
 */
const learns = ['USER_RESOURCE'];

/**
 * The five picked fields have no default in personFrom, so they must be given. Anything else of a
 * Person is optional here and replaces the default.
 */
export type Member = Pick<Person, 'type' | 'relation' | 'sex' | 'userName' | 'firstName'> & Partial<Person>;

/**
 * Works in two steps: the first call fixes what a group has in common, the second names one
 * person. As more is spread last, it can change even what the first call fixed: the teacher is
 * made with mother, but her relation becomes 8 instead of 2.
 */
const kind =
  (type: Person['type'], relation: Person['relation'], sex: Person['sex']) =>
  (userName: string, firstName: string, more: Partial<Person> = {}): Member => ({
    type,
    relation,
    sex,
    userName,
    firstName,
    ...more,
  });
/**
 * The relation numbers are the keys in relations.ts: 2 is MOTHER, 1 is FATHER and 7 is CHILD.
 */
const mother = kind('PARENT', 2, 'F');
const father = kind('PARENT', 1, 'M');
const girl = kind('STUDENT', 7, 'F');
const boy = kind('STUDENT', 7, 'M');

/**
 * A name without a picture gives undefined, not a path that ends in "undefined".
 */
const faceOf = (name: string): Path | undefined => media.people[name] && served(media.people[name]);

/**
 * The classId has to be one that createSchools gives to this school. The token is built from the
 * account, so two pupils with the same account would share it.
 */
const atOrchardLane = (classId: string, account: string, hasChallenges = false): Binding => ({
  id: orchardLane,
  classId,
  account,
  token: `orchardlane${account}`,
  hasChallenges,
});
/**
 * The spread comes first so that id and token replace those of the other school. No third argument
 * is passed on, so hasChallenges stays false.
 */
const atWillowBridge = (classId: string, account: string): Binding => ({
  ...atOrchardLane(classId, account),
  id: willowBridge,
  token: `willowbridge${account}`,
});

/** Those who fill the classes, with their family names. Their homework is in `classmates.ts`. */
const classmates: Record<string, { grade: Grade; girls: string; boys: string }> = {
  k2a: {
    grade: 'K2',
    girls: 'Lam Hoi, Leung Yi, Tam Nga, Fung Ching, Au Pui, Yuen Ting',
    boys: 'Cheng Yat, Kwok Fai, Yip Long, Tsang Kei, Mok Wai, Siu Man, Hui Ho',
  },
  k3a: {
    grade: 'K3',
    girls: 'Poon Ka, Kwan Lai, Yeung Yu, Choi Fong',
    boys: 'Lau Chun, Szeto Tsz, Ma Bo, To Kwan',
  },
  k2b: {
    grade: 'K2',
    girls: 'Lui Wan, Kong Sum, Mak Chi',
    boys: 'Ngan Lok, Pang Hin, Shum Yin',
  },
};
/**
 * Each name becomes a family of one, keyed by its family name. Object.fromEntries keeps the last
 * entry for a key, so a family name used twice would lose the earlier child; a name that
 * createHouseholds also lists would clash in the same way. The inner kind is 0 for girls and 1 for
 * boys: it picks the list that fits the maker, and hides the function of that name. Each flatMap
 * removes one level, which leaves plain pairs of family name and members.
 */
const createClassmates = (): Record<string, Member[]> =>
  Object.fromEntries(
    Object.entries(classmates).flatMap(([classId, { grade, girls, boys }]) =>
      [girl, boy].flatMap((make, kind) =>
        [girls, boys][kind].split(', ').map((name) => {
          // Family name first, with one space between; a third word would be dropped.
          const [family, first] = name.split(' ');
          // 'Lam Hoi' becomes hoi.lam. It has no @, so personFrom leaves the email empty.
          const account = `${first}.${family}`.toLowerCase();
          // The account serves twice, as the user name here and as the account at the school.
          return [family, [make(account, first, { grade, school: atOrchardLane(classId, account) })]];
        }),
      ),
    ),
  );

/** By family name; the first member owns the family. */
const createHouseholds = (): Record<string, Member[]> => ({
  Chan: [
    mother('mum@plumgrove.test', 'Wing', { roles: learns, tel: '55550101', coins: 120 }),
    father('dad@plumgrove.test', 'Ming', { hasReadAgreements: false, coins: 30 }),
    girl('mei', 'Mei', { roles: learns, grade: 'K2', coins: 85, school: atOrchardLane('k2a', 'mei', true) }),
    boy('lok', 'Lok', { roles: learns, grade: 'PN', coins: 40 }),
  ],
  Wong: [
    father('wong@plumgrove.test', 'Kam', { roles: learns, picture: faceOf('dad') }),
    boy('kit', 'Kit', { grade: 'K3', coins: 15 }),
    girl('yan', 'Yan', { grade: 'K1', coins: 22, school: atOrchardLane('k1a', 'yan') }),
    boy('hei', 'Hei', { membership: 'INVALID', picture: faceOf('baby') }),
  ],
  Lin: [mother('lin@plumgrove.test', 'Yue', { roles: learns, region: 'cn', picture: faceOf('mum') })],
  Ho: [mother('teacher@plumgrove.test', 'Suet', { relation: 8, teachesAt: orchardLane })],
  Lee: [father('verify@plumgrove.test', 'Sam', { status: 'VERIFY', hasReadAgreements: false })],
  Ng: [
    girl('firstday', 'Chloe', { firstSignIn: 'set up', grade: 'K1', school: atOrchardLane('k1a', 'chloe') }),
  ],
  Cheung: [father('family@plumgrove.test', 'Hon', { firstSignIn: 'registered elsewhere' })],
  // Pupils whose parents haven't joined yet.
  Ip: [
    boy('bo', 'Bo', { firstSignIn: 'set up', grade: 'PN', school: atOrchardLane('k1a', 'bo') }),
    boy('tin', 'Tin', {
      fullName: 'Cheung Tin',
      firstSignIn: 'set up',
      parentEmail: 'family@plumgrove.test',
      grade: 'K2',
      school: atOrchardLane('k2a', 'tin'),
    }),
  ],
  ...createClassmates(),
  // In mainland China; the mother has registered by phone.
  Zhao: [
    mother('13800000001', 'Ting', { tel: '13800000001', region: 'cn', picture: faceOf('mum') }),
    father('13800000002', 'Jun', { tel: '13800000002', region: 'cn', picture: faceOf('dad') }),
    girl('xiaomei', 'Xiaomei', {
      region: 'cn',
      roles: learns,
      grade: 'K2',
      school: atWillowBridge('w2a', 'xiaomei'),
      picture: faceOf('mei'),
    }),
    boy('lele', 'Lele', {
      region: 'cn',
      roles: learns,
      grade: 'K1',
      picture: faceOf('kit'),
      dailyMinutes: 20,
    }),
    kind('PARENT', 4, 'F')('13800000003', '', {
      tel: '13800000003',
      region: 'cn',
      status: 'VERIFY',
      membership: 'INVITED',
    }),
  ],
});

/**
 * Families count from 1, and so do the members in each, with a 0 between: the third member of the
 * first family is 103. The owner is written as the family's number and 01, which is the id of its
 * first member, so the two patterns must change together. The classmates stand before the last
 * household: one more of them would turn family 36 into 37, and its first member from 3601 into
 * 3701.
 */
export function createPeople(): { families: Family[]; people: Person[] } {
  // Families and people are both numbered from this one list, so a person's family number fits the
  // family. Names like these keep the order in which they were inserted.
  const households = Object.entries(createHouseholds());
  return {
    families: households.map(([name], index) => ({ id: `${index + 1}`, name, owner: `${index + 1}01` })),
    people: households.flatMap(([name, members], index) =>
      members.map((member, place) => personFrom(member, name, `${index + 1}`, `${index + 1}0${place + 1}`)),
    ),
  };
}

/**
 * The defaults come first and the member last, so what the member gives wins: a pupil with a
 * fullName of his own keeps it under another household's name. A user name without @ leaves the
 * email empty, as for those who sign in with a phone number. The picture is looked up by the part
 * before the @. A picture given as undefined still replaces the one found here, because a spread
 * copies the key as well.
 */
export const personFrom = (member: Member, familyName: string, family: string, id: string): Person => ({
  id,
  family,
  password,
  fullName: `${familyName} ${member.firstName}`,
  email: member.userName.includes('@') ? member.userName : '',
  tel: '',
  region: 'hk',
  picture: faceOf(member.userName.split('@')[0]),
  status: 'VALID',
  membership: 'VALID',
  hasReadAgreements: true,
  roles: [],
  coins: 0,
  ...member,
});
