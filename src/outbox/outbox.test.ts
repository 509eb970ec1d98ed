import { createCloud } from '../../cloud';
import { sendWork } from '../capture/handIn';
import { workAt } from '../capture/work';
import { familyInCloud } from '../testing/appInCloud';
import { signal } from '../testing/signal';
import { uploadsReach } from '../testing/uploadsReach';
import { pack, unsentFor } from './parcels';
import { setReadLog } from './readLogs';
import { startSending } from './send';

const { resources, courses } = createCloud().world;
const homework = courses.get('501')?.rows.flatMap(({ resource }) => resource ?? [])[0] ?? '';
const target = { kind: 'user_record/add', res_id: homework, course_id: '501' } as const;
const unit = [...resources.values()].find(({ type }) => type === 'trekway')?.id ?? '';
const film = workAt('/temporary/plums.mov');

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Mei at home without a network; whatever the app says is written down. */
async function withoutNetwork() {
  const world = await familyInCloud('mei');
  const { app, cloud, alerts } = world;
  const { stored } = uploadsReach(cloud);
  stored.set(film.path, 'the film');
  app.setState({ language: 'english', isNetworkConnected: false });
  const end = startSending(app);
  const me = world.personNamed('mei').id;
  const works = () =>
    cloud.world.submissions.filter(({ person, resource }) => person === me && resource === homework);
  /** The network is there for so long. */
  const online = async (ms = 5000) => {
    app.setState({ isNetworkConnected: true });
    await jest.advanceTimersByTimeAsync(ms);
  };
  /** What is handed in now has to wait. */
  const handIn = async () => {
    const sending = sendWork(app, film, target);
    await jest.advanceTimersByTimeAsync(100);
    alerts
      .pop()
      ?.buttons.find(({ text }) => text === 'Cancel')
      ?.onPress?.();
    expect(await sending).toBe(false);
  };
  const seen = (path: string) => cloud.seen.filter((one) => one.path === path);
  return { ...world, me, works, online, handIn, seen, end };
}

test('homework that had no network goes by itself, once and without a word', async () => {
  const { works, online, handIn, alerts, end } = await withoutNetwork();
  await handIn();
  expect(works()).toEqual([]);
  await online();
  await online(600_000);
  expect([works().length, alerts]).toEqual([1, []]);
  end();
});

test('what broke off on the way is tried again, in longer and longer steps', async () => {
  const { cloud, works, online, handIn, seen, end } = await withoutNetwork();
  await handIn();
  cloud.fail({ path: '/get_by_res_id', how: 'minus' });
  await online(3_600_000);
  expect(seen('/user_record/get_by_res_id').length).toBeLessThan(10);
  cloud.heal();
  await online(3_600_000);
  expect(works()).toHaveLength(1);
  end();
});

test('it goes in the name of whoever made it, also when somebody else takes the device', async () => {
  const { app, cloud, works, online, handIn, signIn, end } = await withoutNetwork();
  await handIn();
  const mei = app.state.asyncStorage;
  app.put({ isNetworkConnected: true });
  await signIn('lok');
  await online();
  expect(works()).toEqual([]);

  const cloudGoesOn = signal();
  cloud.fail({ path: '/get_by_res_id', how: 'late', until: cloudGoesOn.given });
  app.setState({ asyncStorage: mei });
  await online();
  await signIn('lok');
  cloudGoesOn.give();
  await online(100);
  expect(works()).toHaveLength(1);
  end();
});

test('a sign-in that has ended leads to a new one, and then the work goes', async () => {
  const { app, cloud, works, online, alerts, press, signIn, end } = await withoutNetwork();
  await online();
  cloud.fail({ path: '/upload/token/user_record/add', how: { result: 24 }, times: 1 });
  const sending = sendWork(app, film, target);
  await online(100);
  expect(alerts).toMatchObject([{ message: expect.stringContaining('sign in again') }]);
  press('Sign in again');
  await online(100);
  expect([await sending, app.state.asyncStorage.familyToken]).toEqual([false, '']);
  await signIn('mei');
  await online();
  expect(works()).toHaveLength(1);
  end();
});

test.each<[string, string, (world: Awaited<ReturnType<typeof withoutNetwork>>) => void]>([
  [
    'another device has brought a work',
    '/store/other.jpg',
    ({ cloud, me }) => cloud.world.submissions.unshift(workOf(me)),
  ],
  [
    'the teacher has marked an earlier one',
    '/store/other.jpg',
    ({ cloud, me }) => cloud.world.submissions.unshift({ ...workOf(me), star: 3 }),
  ],
])('when %s, the older one stays here and takes nobody’s place', async (_what, there, happens) => {
  const world = await withoutNetwork();
  await world.handIn();
  happens(world);
  await world.online(600_000);
  expect(world.works().map(({ file }) => file)).toEqual([there]);
  expect(unsentFor(world.app, target)).toBeDefined();
  world.end();
});
const workOf = (person: string) => ({
  id: '7',
  person,
  resource: homework,
  course: '501',
  section: '',
  sectionId: '',
  file: '/store/other.jpg',
});

test('what is only ready doesn’t go by itself', async () => {
  const { app, works, online, end } = await withoutNetwork();
  await pack(app, film, target);
  await online(600_000);
  expect(works()).toEqual([]);
  end();
});

test('an exercise done without a network counts later, once, with its score', async () => {
  const { app, online, seen, alerts, end } = await withoutNetwork();
  expect(await setReadLog(app, { id: unit, type: 'mc', value: '5' })).toBe(true);
  await online();
  await online(600_000);
  expect(seen('/main/set_log').map(({ fields }) => [fields.id, fields.value])).toEqual([[unit, '5']]);
  expect(alerts).toEqual([]);
  end();
});
