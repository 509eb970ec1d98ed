import { waitFor } from '@testing-library/react-native';
import type { Fault } from '../../../cloud';
import type { CourseMenuRecord } from '../../api/records';
import { keepUpToDate } from '../../app/standing';
import { waits } from '../../app/waits';
import type { CourseListEntry } from '../../courses/courseEntries';
import { rowMode } from '../../courses/rowMode';
import { homeInCloud } from '../../testing/homeInCloud';
import { signal } from '../../testing/signal';
import { categoryState } from './categoryOrder';
import { DataChain } from './DataChain';
import { prepareHome, takeHome } from './preparedHome';

const teacher = 'teacher@plumgrove.test';

test('a teacher sees the school first; what can be asked at once is', async () => {
  const { home, app, cloud } = await homeInCloud(teacher);
  await new DataChain(home).start();
  await waitFor(() => expect(cloud.seen).toHaveLength(8));
  expect(cloud.seen.map(({ path }) => path)).toEqual([
    '/school/get_class_list',
    '/course/get_menu',
    '/course/get',
    '/user_favourite/get_list',
    '/event/get_list',
    '/course_item/get_list',
    '/user_record/get_highlight_list',
    '/device/get_list',
  ]);
  expect(home.state).toMatchObject({
    progress: 'done',
    isTeacher: true,
    menuId: home.state.menuData[0].id,
    courseFilter: 'inProgress',
    bannerData: { id: home.state.menuData[0].id },
    statusStatistic: { inProgress: 15, coming: 9, finished: 9 },
  });
  expect(home.state.courseRawData).toHaveLength(15);
  expect(home.state.highlightRawData).not.toHaveLength(0);
  expect(app.state.isRefreshing).toBe(false);
  // How many come depends on the hour.
  expect(app.state.realTimeLessonBadge).toBeGreaterThan(0);
});

test('parents need no list of classes, and hear how many messages wait', async () => {
  const { home, app, cloud } = await homeInCloud();
  await new DataChain(home).start();
  expect([cloud.seen[0].path, home.state.isTeacher]).toEqual(['/course/get_menu', false]);
  await waitFor(() => expect(app.state.messageBadge).toBe(3));
});

test('a tab counts what a pupil finds there: the school takes some courses away when their time is over', async () => {
  const { home } = await homeInCloud('mei');
  const chain = new DataChain(home);
  await chain.start();
  await home.change({ courseFilter: 'finished' });
  await chain.reload();
  const isShown = ({ rawData }: CourseListEntry) =>
    rowMode(home.app, rawData, home.state.bannerData, 'finished') !== 'hidden';
  const { finished } = home.state.statusStatistic;
  expect([finished, home.state.courseRawData.filter(isShown).length]).toEqual([6, 6]);
});

test('a category without a name takes nothing else with it', async () => {
  const { home, cloud } = await homeInCloud();
  const rows = [{ id: 1, menu_type: 'ZOA', status: 'VALID' }, { id: 3, name: 'Songs' }, null];
  cloud.fail({ path: '/course/get_menu', how: { result: 1, data: { total: 3, rows } } });
  await new DataChain(home).start();
  expect(home.state.menuData).toEqual([{ id: 3, name: 'Songs' }]);
});

describe.each<[string, Fault['how']]>([
  ['a page of the web where data was asked for', 'html'],
  ['"done" without data', { result: 1, data: null }],
])('%s', (_what, how) => {
  test.each([
    '/school/get_class_list',
    '/course/get_menu',
    '/course/get',
    '/user_favourite/get_list',
    '/course_item/get_list',
  ])('%s: the user is told, may ask again, or give up and go on later', async (path) => {
    const { home, app, cloud, alerts, answers } = await homeInCloud(teacher);
    const chain = new DataChain(home);
    cloud.fail({ path, how });
    answers.push('retry', 'iGotIt');
    await chain.start();
    expect(alerts).toEqual(['timeout', 'timeout']);
    expect(home.state).toMatchObject({ progress: 'failed', courseRawData: [] });
    expect(app.state.isRefreshing).toBe(false);

    cloud.heal();
    await chain.reload();
    expect(home.state).toMatchObject({ progress: 'done', courseRawData: { length: 15 } });
  });

  test.each(['/event/get_list', '/user_record/get_highlight_list', '/device/get_list'])(
    '%s: nothing is held up',
    async (path) => {
      const { home, cloud, alerts } = await homeInCloud();
      cloud.fail({ path, how });
      await new DataChain(home).start();
      expect(alerts).toEqual([]);
      expect(home.state).toMatchObject({ progress: 'done', courseRawData: { length: 14 } });
    },
  );
});

test.each(['/course/get_menu', '/course/get'])(
  'without anything from %s the home says so and offers to ask again',
  async (path) => {
    const { home, cloud, alerts, answers } = await homeInCloud();
    cloud.fail({ path, how: { result: 7 }, times: 1 });
    answers.push('retry');
    await new DataChain(home).start();
    await waitFor(() => expect(home.state.progress).toBe('done'));
    expect(alerts).toEqual(['getDataFailure']);
  },
);

test('a home that began to fill before it opened goes on from there', async () => {
  const { home, app, cloud } = await homeInCloud();
  void prepareHome(app);
  await new Promise((done) => setTimeout(done, 0));
  const chain = takeHome(app);
  Object.assign(home.state, chain.state);
  chain.openIn(home);
  await waitFor(() => expect([home.state.progress, app.state.messageBadge]).toEqual(['done', 3]));
  expect(cloud.seen.filter(({ path }) => path === '/course/get_menu')).toHaveLength(1);
  expect(app.state.isRefreshing).toBe(false);
});

test.each([{ result: 24 }, 'html' as const])(
  'a home that is not open yet asks nobody: after %j it begins anew when it opens',
  async (how) => {
    const { home, app, cloud, alerts } = await homeInCloud();
    cloud.fail({ path: '/course/get', how, times: 1 });
    await prepareHome(app);
    expect(alerts).toEqual([]);
    const chain = takeHome(app);
    Object.assign(home.state, chain.state);
    chain.openIn(home);
    await waitFor(() => expect(home.state.progress).toBe('done'));
    expect(alerts).toEqual([]);
  },
);

test('a home that has waited while a child was alone opens with what there is by now', async () => {
  const { app } = await homeInCloud();
  await prepareHome(app);
  const later = Date.now() + waits.othersChange;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(takeHome(app).state.courseRawData).toEqual([]);
  clock.mockRestore();
});

test('nobody sees a home that was prepared for somebody else', async () => {
  const { home, app, cloud, signIn, alerts } = await homeInCloud();
  await prepareHome(app);
  cloud.fail({ path: '/course/get_menu', how: 'html', times: 1 });
  app.put({ language: 'english' });
  void prepareHome(app);
  await signIn(teacher);
  const chain = takeHome(app);
  expect(chain.state).toMatchObject({ menuData: [], courseRawData: [], isTeacher: false });
  chain.openIn(home);
  await waitFor(() => expect(home.state).toMatchObject({ progress: 'done', isTeacher: true }));
  const { familyToken } = app.state.asyncStorage;
  expect(cloud.seen.every(({ fields }) => fields.access_token === familyToken)).toBe(true);
  expect(alerts).toEqual([]);
});

test('a question that nobody answers isn’t asked again and again', async () => {
  const { home, app, cloud } = await homeInCloud();
  const alert = jest.fn();
  app._alert = alert;
  const chain = new DataChain(home);
  await chain.start();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const end = keepUpToDate({ app, isOnTop: () => true }, undefined, (isOld) => chain.catchUp(isOld));
  cloud.fail({ path: /./, how: 'html' });
  jest.setSystemTime(Date.now() + 2 * waits.othersChange);
  app.setState({ appState: 'background' });
  app.setState({ appState: 'active' });
  await jest.advanceTimersByTimeAsync(10_000);
  void chain.refresh();
  await jest.advanceTimersByTimeAsync(20 * waits.outageRestsMost);
  expect(alert.mock.calls.length).toBe(1);
  end();
  jest.useRealTimers();
});

test('offline nothing is sent', async () => {
  const { home, app, cloud, alerts } = await homeInCloud();
  app.put({ isNetworkConnected: false });
  await new DataChain(home).start();
  expect(alerts).toEqual(['noConnection']);
  expect(cloud.seen).toEqual([]);
});

test('the category chosen last is the one on show, however late the others come', async () => {
  const { home, cloud } = await homeInCloud();
  const chain = new DataChain(home);
  await chain.start();
  const [early, late] = home.state.menuData.slice(-2);
  const choose = (category: CourseMenuRecord) => {
    Object.assign(home.state, categoryState(category));
    return chain.reload();
  };
  const answer = signal();
  cloud.fail({ path: '/course_item/get_list', how: 'late', until: answer.given, times: 1 });
  const first = choose(early);
  await new Promise(setImmediate);
  await choose(late);
  answer.give();
  await first;
  expect(home.state.courseRawData[0].rawData.course_id).toBe(late.id);
});

test('a home that has closed says nothing more', async () => {
  const { home, app, cloud, alerts } = await homeInCloud();
  const chain = new DataChain(home);
  cloud.fail({ path: '/course/get', how: 'minus', ms: 20 });
  const loading = chain.start();
  chain.stop();
  await loading;
  expect(alerts).toEqual([]);
  expect(app.state.isRefreshing).toBe(false);
});
