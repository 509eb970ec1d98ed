/*
 * Plays through how people join: registering, entering codes, setting a new password, inviting by
 * phone, adding children and limiting a child's day. Each test opens a cloud of its own and talks
 * to it through ask, mostly comparing the number in result, where 1 is success. The cloud's clock
 * stands still until pass moves it, so the age of a code is exact. No test sets newCode, so the
 * right code is 123456 throughout.
 */
import { localKeys } from '../deployment/keys.local';
import { createCloud } from '.';
import { ask, memberOf, personNamed, signInAs } from './testClient';

const sam = { email: 'sam@grove.test', password: 'plum1234', first_name: 'Sam', region: 'hk' };

function open() {
  let time = Date.now();
  const cloud = createCloud({ now: () => time });
  const user = (path: string, fields: Record<string, string>) => ask(cloud, `/user-service${path}`, fields);
  const resultOf = async (path: string, fields: Record<string, string>) => (await user(path, fields)).result;
  // Moves the cloud's clock and Date.now together. The gateway refuses a timestamp more than 15
  // minutes from the cloud's time, so a request stamped with the real time would fail after a
  // longer jump.
  const pass = (minutes: number) => {
    time += minutes * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(time);
  };
  return { cloud, user, resultOf, pass };
}
// Gives Date.now back; otherwise the next test would start from the moved, frozen time.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['an address that is taken', { email: 'mum@plumgrove.test' }, 206],
  ['an address of the companion app', { email: 'family@plumgrove.test' }, 207],
  ['no address', { email: 'sam' }, 0],
  ['no password', { password: '' }, 2],
  ['somebody who never entered the code', { email: 'verify@plumgrove.test' }, 1],
])('%s: %j registers with %i', async (_, changed, result) =>
  expect(await open().resultOf('/user/register', { ...sam, ...changed })).toBe(result),
);

// The token from registering already works while the status is VERIFY, which is how the code can
// be entered at all.
test('a parent registers, enters the code, and has children up to the limit', async () => {
  const { cloud, user, resultOf } = open();
  const me = { access_token: (await user('/user/register', sam)).data };
  expect((await user('/user/get', me)).data.status).toBe('VERIFY');
  expect(await resultOf('/user/verify', { ...me, vcode: '654321' })).toBe(0);
  expect(await resultOf('/user/verify', { ...me, vcode: '123456' })).toBe(1);
  expect(await signInAs(cloud, sam.email)).toMatchObject({ result: 1 });

  const { id, status, family } = (await user('/user/get', me)).data;
  expect([status, family[0].owner]).toEqual(['VALID', id]);
  // Bo has an account already and is added by the token of that sign-in. Adding the same pupil
  // again gives 0, and the old sign-in goes on working.
  const pupil = (await signInAs(cloud, 'bo@orchard')).data;
  const bo = { ...me, family_id: family[0].family_id, first_name: 'Bo', kid_token: pupil };
  expect(await resultOf('/family/add_member', bo)).toBe(1);
  expect(await resultOf('/family/add_member', bo)).toBe(0);
  expect(await signInAs(cloud, 'bo@orchard')).toMatchObject({ result: 1 });
  // These have no account to bring, hence the empty kid_token. Bo, Ann, Ben and Cam make four
  // children, so Dan is one too many.
  const others = ['Ann', 'Ben', 'Cam', 'Dan'].map((first_name) => ({ ...bo, first_name, kid_token: '' }));
  const results = [];
  // One at a time, so that the refusal falls on the last name.
  for (const child of others) results.push(await resultOf('/family/add_member', child));
  expect(results).toEqual([1, 1, 1, 0]);
});

// The first code is sent at minute 0 and the second at 14. At minute 30 the second is 16 minutes
// old and refused, while the 14 minutes at the end of the test are still in time.
test('a code ends after a while, with too many tries, and comes five times a day', async () => {
  const { user, resultOf, pass } = open();
  const me = { access_token: (await user('/user/register', sam)).data };
  const enter = (vcode: string) => resultOf('/user/verify', { ...me, vcode });
  pass(14);
  await resultOf('/user/resend', me);
  pass(16);
  expect(await enter('123456')).toBe(0);
  // With the expired code entered above, these make five failed tries, after which the answer
  // changes from 0 to 271.
  for (let code = 0; code < 4; code++) await enter('000000');
  expect(await enter('123456')).toBe(271);
  const resent = [];
  // Registering and the first resend have used two of the day's five codes, so three more are sent
  // and the fourth is refused.
  for (let time = 0; time < 4; time++) resent.push(await resultOf('/user/resend', me));
  expect(resent).toEqual([1, 1, 1, 0]);
  // sendCode keeps the count of wrong tries for somebody still at VERIFY who has reached the
  // limit, so new codes don't open the account again. Registering with another address does, as
  // the next lines show.
  expect(await enter('123456')).toBe(271);

  const another = { ...sam, email: 'sam.lee@plumgrove.test' };
  const anew = { access_token: (await user('/user/register', another)).data };
  pass(14);
  expect(await resultOf('/user/verify', { ...anew, vcode: '123456' })).toBe(1);
});

test('the code for a new password ends as well, and needs somewhere to go', async () => {
  const { resultOf, pass } = open();
  const input = 'mum@plumgrove.test';
  const reset = (vcode: string) => resultOf('/user/reset_password', { input, vcode, password: 'new plum' });
  expect(await resultOf('/user/send_reset', { input: 'mei' })).toBe(0);
  await resultOf('/user/send_reset', { input });
  pass(16);
  expect(await reset('123456')).toBe(0);
  await resultOf('/user/send_reset', { input });
  // Five here and four in the test before, because no expired code has been entered since the last
  // one was sent.
  for (let code = 0; code < 5; code++) await reset('000000');
  expect(await reset('123456')).toBe(271);
});

test('an owner invites by phone, and whoever registers with the number is in the family', async () => {
  const { cloud, user, resultOf } = open();
  // Adds the id of the person's first family to the token, as an invitation needs both.
  const signedIn = async (name: string) => {
    const me = await memberOf(cloud, name);
    return { ...me, family_id: (await user('/user/get', me)).data.family[0].family_id };
  };
  const mother = await signedIn('lin@plumgrove.test');
  const father = { first_name: '', tel: '13811112222', relation: 'FATHER', sex: 'M' };
  const invite = (who: object) => resultOf('/family/add_member', { ...father, ...who });
  // A number that is taken gives 206, like a taken address when registering; inviting the same new
  // number twice gives 211.
  expect(await invite({ ...mother, tel: '13800000001' })).toBe(206);
  expect([await invite(mother), await invite(mother)]).toEqual([1, 211]);
  expect(await invite(await signedIn('13800000002'))).toBe(0);

  const { password } = sam;
  // Registers with the invited number and no address. The invitation had an empty first name, so
  // the Bo seen in the family below comes from here.
  const me = { access_token: (await user('/user/register', { ...father, first_name: 'Bo', password })).data };
  expect(await resultOf('/user/verify', { ...me, vcode: '123456' })).toBe(1);
  const { family } = (await user('/user/get', me)).data;
  const seen = family.map((one: Record<string, string>) => [one.permit_user_name, one.relation, one.status]);
  expect(seen).toEqual([
    ['Yue', 'MOTHER', 'VALID'],
    ['Bo', 'FATHER', 'VALID'],
  ]);
});

// The child stays lele in each row; who asks and the changed field vary. The first row is the
// valid request, and the last two differ from it in one field each.
test.each([
  ['a parent', '13800000001', {}, 1],
  ['the child itself', 'lele', {}, 0],
  ['a parent of others', 'lin@plumgrove.test', {}, 0],
  ['a parent without the word for it', '13800000001', { password: '' }, 0],
  ['a parent who allows more than an hour', '13800000001', { duration: '61' }, 0],
])('%s limits the day of a child: %s %j %i', async (_, who, changed, result) => {
  const { cloud, resultOf } = open();
  const fields = {
    user_id: personNamed(cloud, 'lele').id,
    duration: '30',
    password: localKeys.dailyTimePassword,
    ...changed,
  };
  expect(await resultOf('/time/add', { ...fields, ...(await memberOf(cloud, who)) })).toBe(result);
});
