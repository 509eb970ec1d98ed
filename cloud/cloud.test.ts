/*
 * Tests the cloud from the outside, by requests handed to it directly and, further down, by
 * requests over a real port. What a request did is judged by its reply and, where that is not
 * enough, by a second request or a look into the cloud's world. The order of steps matters in many
 * tests, since a sign-in, a reset code or a told fault changes what the next request gets. Expiry
 * is tested with a clock that the test moves itself, so nothing has to wait.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { type Cloud, createCloud, type Fault } from '.';
import { ask, device, memberOf, personNamed, signInAs } from './testClient';

let cloud: Cloud;
// A new cloud before each test keeps the sign-ins and faults of one test out of the next.
beforeEach(() => {
  cloud = createCloud();
});
afterEach(() => cloud.close());

test.each([
  ['mum@plumgrove.test', 1],
  ['55550101', 1],
  ['firstday', 210],
  ['family@plumgrove.test', 205],
  ['nobody', 0],
  ['', 0],
])('%s signs in with result %i', async (name, result) => {
  expect(await signInAs(cloud, name)).toMatchObject({ result });
});

test('a sign-in counts on its own device until it ends', async () => {
  const mei = await memberOf(cloud, 'mei');
  const askWho = async (fields: Record<string, string>) =>
    (await ask(cloud, '/user-service/user/get', fields)).result;
  // The ending after the device's name does not make it another device. The refusals below are
  // told apart by number: 22 for a wrong device, 21 for an unknown token, 24 for a sign-in that
  // has ended.
  expect(await askWho({ ...mei, device_id: `${device}_pushToken` })).toBe(1);
  expect(await askWho({ ...mei, device_id: 'ios_other' })).toBe(22);
  expect(await askWho({ access_token: 'made up' })).toBe(21);
  await ask(cloud, '/user-service/auth/logout', mei);
  expect(await askWho(mei)).toBe(24);
});

test('a new password ends the sign-ins of the family’s other devices, and the code works once', async () => {
  // Lok signs in beforehand so that there is a second sign-in in the family for the reset to end.
  const [mum, lok] = [await memberOf(cloud, 'mum@plumgrove.test'), await memberOf(cloud, 'lok')];
  const input = 'mum@plumgrove.test';
  await ask(cloud, '/user-service/user/send_reset', { input });
  const reset = { input, vcode: '123456', password: 'new plum' };
  // The wrong code must not use up the right one, which is why it is tried first.
  expect(await ask(cloud, '/user-service/user/reset_password', { ...reset, vcode: '1' })).toMatchObject({
    result: 0,
  });
  expect(await ask(cloud, '/user-service/user/reset_password', reset)).toMatchObject({ result: 1 });
  // The very same request that has just worked is refused now: the code is spent.
  expect(await ask(cloud, '/user-service/user/reset_password', reset)).toMatchObject({ result: 0 });
  for (const one of [mum, lok])
    expect(await ask(cloud, '/user-service/user/get', one)).toMatchObject({ result: 24 });
  // The helper is not told the new password, so its sign-in fails from here on.
  expect(await signInAs(cloud, input)).toMatchObject({ result: 0 });
});

test('lessons are for their class alone', async () => {
  const [mei, lok] = [await memberOf(cloud, 'mei'), await memberOf(cloud, 'lok')];
  const lesson = { course_id: '501', offset: '0', limit: '50' };
  const { data } = await ask(cloud, '/resource-service/course_item/get_list', { ...mei, ...lesson });
  // The id comes from the list that mei may see. Lok therefore asks for a lesson that exists, and
  // the refusal is about who asks.
  const id = data.rows[0].ref_id;
  // toEqual and not toMatchObject: a list that came along with the refusal would fail the test.
  expect(await ask(cloud, '/resource-service/course_item/get_list', { ...lok, ...lesson })).toEqual({
    result: 0,
  });
  expect(await ask(cloud, '/resource-service/main/get_full_info', { ...lok, id, lang: 'english' })).toEqual({
    result: 1403,
    data: { name: 'Frog · My task' },
  });
});

test('the older platform signs in whoever brings a fresh form, and leads to the page', async () => {
  let time = Date.now();
  // The function reads the variable at each call, so raising time later ages the form at once.
  // This cloud must be in place before mei signs in, because her sign-in belongs to it.
  cloud = createCloud({ now: () => time });
  const mei = { ...(await memberOf(cloud, 'mei')), page: '/fishgame', lang: 'english' };
  const { url, parms } = (await ask(cloud, '/user-service/user/intranet', mei)).data;
  const bring = (form: Record<string, string>) =>
    cloud.handle({
      method: 'POST',
      url,
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: `${new URLSearchParams(form)}`,
    });

  const { status, headers } = await bring(parms);
  expect([status, headers.location]).toEqual([
    303,
    'http://cloud.test/legacy/playground/fishgame?lang=english',
  ]);
  // The form is still fresh here, so it is the exchanged token that gets it refused.
  expect(await bring({ ...parms, accessToken: 'orchardlaneyan' })).toMatchObject({ status: 403 });
  // Sixteen minutes on, the unchanged form that led to the page before is refused, which leaves
  // its age as the reason.
  time += 16 * 60_000;
  expect(await bring(parms)).toMatchObject({ status: 403 });
});

test('an uploaded file is kept, and appears in the account', async () => {
  const mei = await memberOf(cloud, 'mei');
  // Several dots and a capital ending: extensionOf in files.ts makes png of this name.
  const about = { 'meta[name]': 'Me.at.home.PNG', 'meta[size]': '3', 'meta[type]': 'image/png' };
  const { data } = await ask(cloud, '/user-service/upload/token/user/profile', { ...mei, ...about });
  // Headers passed in come last and replace the right ones, so each refused attempt differs from a
  // good one in a single header.
  const put = (headers = {}) =>
    cloud.handle({
      method: 'PUT',
      url: data.sign_url,
      headers: { 'x-oss-callback': data['x-oss-callback'], ...headers },
      body: Buffer.from([1, 2, 3]),
    });

  // The two refused attempts leave the invitation usable. The first good one gets result 1, and
  // repeating it gets result 0 although the status is still 200.
  expect(await put({ 'x-oss-callback': 'another' })).toMatchObject({ status: 403 });
  expect(await put({ 'content-type': 'image/png' })).toMatchObject({ status: 403 });
  expect(await put()).toMatchObject({ status: 200, body: '{"result":1}' });
  expect(await put()).toMatchObject({ status: 200, body: '{"result":0}' });

  const { img } = (await ask(cloud, '/user-service/user/get', mei)).data;
  expect(await cloud.handle({ method: 'GET', url: img, headers: {} })).toMatchObject({
    headers: { 'content-type': 'image/png' },
    body: Buffer.from([1, 2, 3]),
  });
});

test('an invitation to upload expires', async () => {
  let time = Date.now();
  cloud = createCloud({ now: () => time });
  const mei = await memberOf(cloud, 'mei');
  const about = { 'meta[name]': 'me.png', 'meta[type]': 'image/png' };
  const { data } = await ask(cloud, '/user-service/upload/token/user/profile', { ...mei, ...about });
  time += 16 * 60_000;
  // The callback header is the right one, so the 403 can only come from the time that has passed.
  const headers = { 'x-oss-callback': data['x-oss-callback'] };
  expect(await cloud.handle({ method: 'PUT', url: data.sign_url, headers })).toMatchObject({ status: 403 });
});

test.each<[Fault['how'], unknown]>([
  ['minus', { result: -1 }],
  ['empty', { result: 1, data: { total: 0, unread: 0, rows: [] } }],
  [{ result: 24 }, { result: 24 }],
])('can be told to answer with %j, as often as is said', async (how, reply) => {
  const mei = await memberOf(cloud, 'mei');
  // The path needs to match just the end of the request's path. With times at 1 the fault is used
  // up by the first request, and the second gets the four real rows.
  cloud.fail({ path: '/device/get_list', how, times: 1 });
  expect(await ask(cloud, '/user-service/device/get_list', mei)).toEqual(reply);
  expect((await ask(cloud, '/user-service/device/get_list', mei)).data.rows).toHaveLength(4);
});

test('all media that the world names are there', () => {
  // JSON.stringify turns a Map into an empty object, so the values of both maps are spread out
  // beside the world itself.
  const named = JSON.stringify([
    ...cloud.world.resources.values(),
    ...cloud.world.courses.values(),
    cloud.world,
  ]);
  const files = new Set(named.match(/\/media\/[^"]+/g));
  // Without this floor the next check would pass even if the pattern found nothing.
  expect(files.size).toBeGreaterThan(50);
  // Comparing the list of absent files with an empty one makes a failure name them.
  expect([...files].filter((file) => !existsSync(path.join(__dirname, file)))).toEqual([]);
});

describe('over the network', () => {
  let address: string;
  beforeEach(async () => {
    // Jest runs the outer beforeEach first, so the cloud exists by the time it is told to listen.
    address = `http://${(await cloud.listen()).address}`;
  });
  const film = '/media/films/frog-english.mp4';

  test('serves a stretch of a film, and lets pages of other addresses read it', async () => {
    // Both ends of a range count, so 4-7 is four bytes; in an MP4 file they hold the type of the
    // first box, ftyp.
    const part = await fetch(address + film, { headers: { range: 'bytes=4-7' } });
    expect([part.status, await part.text()]).toEqual([206, 'ftyp']);
    expect(part.headers.get('access-control-allow-origin')).toBe('*');
    expect((await fetch(address + film, { headers: { range: 'bytes=99999999-' } })).status).toBe(416);
    // The slash is encoded too, so fetch does not resolve the two dots and they reach the server.
    // The ending ts is among the served types, which leaves the folder check in files.ts to refuse
    // it.
    expect((await fetch(`${address}/media/%2e%2e%2findex.ts`)).status).toBe(404);
  });

  test('breaks a film off half-way, and is whole again once healed', async () => {
    cloud.fail({ path: '/media/films/', how: 'broken' });
    const broken = await fetch(address + film);
    // Status and headers arrive before the break, so the failure shows when the body is read.
    expect(broken.status).toBe(200);
    await expect(broken.arrayBuffer()).rejects.toThrow();
    // The fault was told without times and would last until this call.
    cloud.heal();
    expect((await fetch(address + film)).ok).toBe(true);
  });

  test('packs texts for whoever can unpack them', async () => {
    const get = async (encoding: string) => {
      const page = await fetch(`${address}/pages/health/english`, {
        headers: { 'accept-encoding': encoding },
      });
      // Fetch unpacks the body by itself, so the text is the same either way and the header has to
      // tell how much was sent.
      return { text: await page.text(), size: Number(page.headers.get('content-length')) };
    };
    const [packed, plain] = [await get('gzip, br'), await get('identity')];
    expect(packed.text).toBe(plain.text);
    expect(packed.size).toBeLessThan(plain.size);
  });

  test('takes the next port when one is taken', async () => {
    const other = createCloud();
    const taken = Number(new URL(address).port);
    expect(Number((await other.listen(taken)).address.split(':')[1])).toBeGreaterThan(taken);
    // The afterEach above closes the cloud in the shared variable, not this one.
    await other.close();
  });
});

test('a teacher marks the pupils of her school alone', async () => {
  const teacher = { ...(await memberOf(cloud, 'teacher@plumgrove.test')), merchant_id: 'orchard' };
  const mark = async (name: string) => {
    const child = personNamed(cloud, name);
    const work = cloud.world.submissions.find(({ person }) => person === child.id);
    const marked = { ...teacher, ur_id: work?.id ?? '', comment: 'Well done!' };
    const { result } = await ask(cloud, '/resource-service/user_record_comment/add', marked);
    // The second value is read from the world after the request, which shows whether the comment
    // was stored and not merely what the reply claims.
    return [result, work?.comment === marked.comment];
  };
  expect(await mark('mei')).toEqual([1, true]);
  expect(await mark('mum@plumgrove.test')).toEqual([0, false]);
});
