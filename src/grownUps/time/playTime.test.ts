import type { SessionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { displayParentalGate } from '../../app/grownUp';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { registerMedia } from '../../app/runningMedia';
import { storage } from '../../platform/storage';
import { appInCloud } from '../../testing/appInCloud';
import { someFilm } from '../../testing/someFilm';
import { withParentBack } from '../border';
import {
  countdownOf,
  endPlayLimit,
  fewerMinutes,
  moreMinutes,
  resumePlayTime,
  startPlayLimit,
  startTimer,
  stopTimer,
} from './playTime';

beforeEach(() =>
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 12), doNotFake: ['nextTick', 'queueMicrotask'] }),
);
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const namesOf = (app: App) => app.state.dialogs.map(({ name }) => name);

const MINUTE = 60_000;
function playing(fields = {}) {
  const { app } = appInCloud();
  app.put({ asyncStorage: { id: 7 }, currentScreen: 'ChildHome', isParent: false, ...fields });
  return app;
}

test('the play time runs out: the film stops, then the night sky comes until a parent gives more', async () => {
  const app = playing();
  const film = someFilm();
  registerMedia(app, film);
  startTimer(app, 2000);
  await pass(2000);
  expect([film.plays, film.isFull]).toEqual([false, false]);
  expect(namesOf(app)).toEqual([]);
  await pass(1500);
  expect(namesOf(app)).toEqual(['TimerLocker']);

  // Whoever gives up on the question leaves the sky where it was.
  displayParentalGate(app, 'TIMESETTING', jest.fn());
  expect(namesOf(app)).toEqual(['TimerLocker', 'ParentalGate']);
  closeDialog(app, 'ParentalGate');
  expect(namesOf(app)).toEqual(['TimerLocker']);

  openDialog(app, 'PlayTimeSetting');
  void startPlayLimit(app, 5);
  await pass(600);
  expect([namesOf(app), countdownOf(app).get().isUp]).toEqual([[], false]);
  expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe(String(5 * MINUTE));
  stopTimer(app);
});
test('the end of the day’s time holds up nobody once a parent is there', async () => {
  const app = playing({ timeSetting: 1, navigator: { navigate: jest.fn() } });
  startTimer(app, 1000);
  await pass(3000);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  app.put({ skipParentalIdentification: true });
  withParentBack(app, jest.fn());
  const film = someFilm();
  registerMedia(app, film);
  await pass(1000);
  expect([namesOf(app), film.plays]).toEqual([[], true]);
});
test('what is left of the day is kept every second, and goes on from there', async () => {
  const app = playing({ timeSetting: 1 });
  startTimer(app, MINUTE);
  await pass(10_000);
  expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe('50000');
  stopTimer(app);
  await pass(MINUTE);
  await resumePlayTime(app);
  expect(countdownOf(app).get()).toMatchObject({ timeLeft: 50_000, isUp: false });
  stopTimer(app);
  await storage.setItem('zoaZari_7_2027-01-01', '0');
  await resumePlayTime(app);
  expect(namesOf(app)).toEqual(['TimerLocker']);
});
test.each([
  ['cn', 0, '20', 20],
  ['cn', 40, '20', 20],
  ['cn', 10, 20, 10],
  ['cn', 10, null, 10],
  ['hk', 40, '20', 40],
] as const)(
  'in %s, %i minutes here and %s in the account are %i',
  async (region, timeSetting, own, minutes) => {
    const app = playing({ timeSetting, region });
    const me = { family_id: 1, permit_user: 7, permit_user_name: 'Lele', permit_user_duration: own };
    app.put({ asyncStorage: { id: 7, family: [me] } as SessionRecord });
    await storage.setItem('zoaZari_7_2027-01-01', '');
    await resumePlayTime(app);
    expect(countdownOf(app).get().timeLeft).toBe(minutes * MINUTE);
    stopTimer(app);
  },
);
test('a clock put on to tomorrow gives no more time', async () => {
  const { app, cloud } = appInCloud();
  app.put({ asyncStorage: { id: 7 }, currentScreen: 'ChildHome', isParent: false, timeSetting: 5 });
  await storage.setItem('zoaZari_7_2027-01-01', '0');
  cloud.fail({ path: '/api/thirdparty/server/time', how: { result: 1, data: { time: Date.now() } } });
  jest.setSystemTime(Date.now() + 24 * 60 * MINUTE);
  await resumePlayTime(app);
  expect(namesOf(app)).toEqual(['TimerLocker']);
});
test.each([
  ['PARENT', undefined],
  ['STUDENT', 'ChildHome'],
] as const)('a %s who limits the day in the settings goes on to %s', async (type, home) => {
  const navigate = jest.fn();
  const app = playing({ asyncStorage: { id: 7, type }, currentScreen: 'Setting', navigator: { navigate } });
  await startPlayLimit(app, 40);
  await pass(600);
  expect([app.state.timeSetting, navigate.mock.lastCall?.[0]]).toEqual([40, home]);
  stopTimer(app);
});
test('a little more time at the end of a day leaves the next days as they were', async () => {
  const app = playing({ timeSetting: 40 });
  await storage.setItem('zoaZari_7_2027-01-01', '0');
  await resumePlayTime(app);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  await startPlayLimit(app, 5);
  await pass(600);
  expect([app.state.timeSetting, Math.ceil(countdownOf(app).get().timeLeft / MINUTE)]).toEqual([40, 5]);
  stopTimer(app);
});
test('no limit any more', async () => {
  const app = playing({ timeSetting: 20 });
  openDialog(app, 'TimerLocker');
  await endPlayLimit(app);
  expect([app.state.timeSetting, namesOf(app)]).toEqual([0, []]);
  expect(await storage.getItem('zoaZariTimeSetting')).toBeFalsy();
});
test('steps of the minutes', () => {
  expect([0, 1, 59, 60].map(moreMinutes)).toEqual([2, 2, 60, 60]);
  expect([0, 1, 2].map(fewerMinutes)).toEqual([0, 1, 1]);
});
