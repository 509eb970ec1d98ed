/*
 * Checks what depends on the clock: dates in the prepared world, lessons, minutes of use and the
 * coin history. `Date.now` is replaced by the variable `now`, which each test starts from the same
 * moment and may move forward. The cloud is made after that, so its world is dated by the replaced
 * clock.
 */
import { type Cloud, createCloud } from '.';
import { ask, memberOf } from './testClient';

/** In whichever zone this machine stands. */
let now: number;
let cloud: Cloud;
beforeEach(() => {
  // At this moment it is still 16:10 on 28 February in UTC, so a date taken in the wrong zone
  // shows up as the day before.
  now = Date.parse('2027-03-01T00:10:00+08:00');
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  cloud = createCloud();
});
afterEach(() => jest.restoreAllMocks());
const mei = async () => ({ ...(await memberOf(cloud, 'mei')), lang: 'english' });
const page = (path: string, method = 'GET') =>
  cloud.handle({ method, url: `http://cloud.test${path}`, headers: {} });

test('ten past midnight nothing that has happened lies ahead', () => {
  const { works, messages, news, submissions, magazine, coins } = cloud.world;
  const dated = [...works.flatMap(({ comments }) => comments ?? []), ...messages, ...news, ...coins];
  const times = [
    ...[...dated, ...magazine.comments, ...magazine.articles].map(({ time }) => time),
    ...submissions.map(({ markedAt = '' }) => markedAt),
  ];
  // The times are written from year to second with fixed widths, so comparing them as text orders
  // them by time. Unmarked submissions give an empty string, which sorts first and passes.
  expect(times.filter((time) => time > '2027-03-01 00:10:00')).toEqual([]);
});

test('a lesson is under way, and there is one tomorrow', async () => {
  const { data } = await ask(cloud, '/resource-service/event/get_list', await mei());
  const lessons = data.rows as { start: string; end: string }[];
  expect(lessons).toContainEqual(
    expect.objectContaining({ start: '2027-03-01 00:00:00', end: '2027-03-01 01:59:59' }),
  );
  expect(lessons.some(({ start }) => start.startsWith('2027-03-02'))).toBe(true);
});

test('the minutes of a day are those for which something was open', async () => {
  const me = await mei();
  const { id } = (await ask(cloud, '/user-service/user/get', me)).data;
  const today = async () =>
    (await ask(cloud, '/resource-service/user_log/get_weekly', me)).data.at(-1) as object;
  const [resource] = cloud.world.resources.keys();
  const tell = (type: string) =>
    page(`/log/logstores/web-tracking/track?id=${id}&page=/resource/${resource}&type=${type}`);

  // The day may already hold minutes, so only the increase is checked.
  const before = (await today()) as { duration: number };
  await tell('page_view');
  for (let stay = 0; stay < 9; stay++) {
    now += 10_000;
    await tell('page_stay');
  }
  // The device slept with the page open.
  now += 3_600_000;
  // Nine reports have added 10 seconds each. This one adds no more than 10 either, in spite of the
  // hour that has passed: 100 seconds together, or 100 / 60 minutes.
  await tell('page_exit');
  expect(await today()).toEqual({
    date: '2027-03-01',
    week_day_name: 'Mon',
    duration: expect.closeTo(before.duration + 100 / 60),
  });
});

test('the capsule machine takes a coin for each prize, and notes it', async () => {
  const me = await mei();
  const account = async () => (await ask(cloud, '/user-service/user/get', me)).data;
  const { id, coin } = await account();
  const machine = `/pages/award/?accessToken=${me.access_token}`;
  const { body } = await page(machine, 'POST');
  expect(JSON.parse(`${body}`)).toEqual({ coins: coin - 1, prize: expect.stringMatching(/\.png$/) });
  expect((await account()).coin).toBe(coin - 1);
  // With one row from the start, the prize just drawn is found only if the newest entry comes
  // first.
  const history = { ...me, 'search_user[0]': id, offset: '0', limit: '1' };
  const [latest] = (await ask(cloud, '/user-service/coin/history', history)).data.rows;
  expect(latest).toMatchObject({ sub_coin: 1, create_time: '2027-03-01 00:10:00' });

  // With no coins left the reply names no prize, and the count stays at 0 instead of falling below
  // it.
  for (const person of cloud.world.people) person.coins = 0;
  expect(JSON.parse(`${(await page(machine, 'POST')).body}`)).toEqual({ coins: 0 });
});
