import { createCloud } from '.';
import { ask, signInAs } from './testClient';

const sam = { email: 'sam@grove.test', password: 'plum1234', first_name: 'Sam', region: 'hk' };

function open() {
  let time = Date.now();
  const cloud = createCloud({ now: () => time });
  const user = (path: string, fields: Record<string, string>) => ask(cloud, `/user-service${path}`, fields);
  const resultOf = async (path: string, fields: Record<string, string>) => (await user(path, fields)).result;
  const pass = (minutes: number) => {
    time += minutes * 60_000;
  };
  return { cloud, user, resultOf, pass };
}
test.each([
  ['an address that is taken', { email: 'mum@plumgrove.test' }, 206],
  ['an address of the companion app', { email: 'family@plumgrove.test' }, 207],
  ['no address', { email: 'sam' }, 0],
  ['no password', { password: '' }, 2],
  ['somebody who never entered the code', { email: 'verify@plumgrove.test' }, 1],
])('%s: %j registers with %i', async (_, changed, result) =>
  expect(await open().resultOf('/user/register', { ...sam, ...changed })).toBe(result),
);

test('a parent registers, enters the code, and has children up to the limit', async () => {
  const { cloud, user, resultOf } = open();
  const me = { access_token: (await user('/user/register', sam)).data };
  expect((await user('/user/get', me)).data.status).toBe('VERIFY');
  expect(await resultOf('/user/verify', { ...me, vcode: '654321' })).toBe(0);
  expect(await resultOf('/user/verify', { ...me, vcode: '123456' })).toBe(1);
  expect(await signInAs(cloud, sam.email)).toMatchObject({ result: 1 });

  const { id, status, family } = (await user('/user/get', me)).data;
  expect([status, family[0].owner]).toEqual(['VALID', id]);
  const pupil = (await signInAs(cloud, 'bo@orchard')).data;
  const bo = { ...me, family_id: family[0].family_id, first_name: 'Bo', kid_token: pupil };
  expect(await resultOf('/family/add_member', bo)).toBe(1);
  expect(await resultOf('/family/add_member', bo)).toBe(0);
  expect(await signInAs(cloud, 'bo@orchard')).toMatchObject({ result: 1 });
  const others = ['Ann', 'Ben', 'Cam', 'Dan'].map((first_name) => ({ ...bo, first_name, kid_token: '' }));
  const results = [];
  for (const child of others) results.push(await resultOf('/family/add_member', child));
  expect(results).toEqual([1, 1, 1, 0]);
});

test('a code ends after a while, with too many tries, and comes five times a day', async () => {
  const { user, resultOf, pass } = open();
  const me = { access_token: (await user('/user/register', sam)).data };
  const enter = (vcode: string) => resultOf('/user/verify', { ...me, vcode });
  pass(11);
  expect(await enter('123456')).toBe(0);
  for (let code = 0; code < 4; code++) await enter('000000');
  expect(await enter('123456')).toBe(271);
  const resent = [];
  for (let time = 0; time < 5; time++) resent.push(await resultOf('/user/resend', me));
  expect(resent).toEqual([1, 1, 1, 1, 0]);
  expect(await enter('123456')).toBe(1);
});
