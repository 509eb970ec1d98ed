/*
 * Runs the whole daily play limit on stopped clocks and checks what a child or a parent would see.
 * A test puts a session and a limit into an app, enters the child's side, lets minutes pass, and
 * then compares the open dialogs, the film and the minutes left. Storage outlives an app, so
 * leaving and entering again, or starting a second app, picks up what was kept before. The cloud's
 * clock decides which day it is: `sleep` brings the next day nearer, `setClock` only misleads the
 * device.
 */
import * as account from '../../api/account';
import type { SessionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { displayParentalGate } from '../../app/grownUp';
import type { NavigationHandle } from '../../app/navigation';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { pause } from '../../app/pause';
import { registerMedia } from '../../app/runningMedia';
import { storage } from '../../platform/storage';
import { appOnDevice, setClock, sleep, stopClocks } from '../../testing/clocks';
import { someFilm } from '../../testing/someFilm';
import { enterChildSide, leaveChildSide } from './childSide';
import { countdownOf, endPlayLimit, fewerMinutes, moreMinutes, startPlayLimit } from './playTime';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const CHILD = 7;
const SIBLING = 8;
const MOTHER = 9;
/**
 * Has to match the key that childsDay builds from child and date, or the clean-up and the storage
 * checks below would miss the entry.
 */
const TODAY = 'zoaZari_7_2027-01-01';
const TOMORROW = 'zoaZari_7_2027-01-02';

beforeEach(async () => {
  stopClocks(new Date('2027-01-01T12:00+08:00'));
  // The limit kept beside these entries may stay: it is not used while nothing is kept for the
  // day, and the child then gets the whole limit.
  for (const key of [TODAY, TOMORROW]) await storage.removeItem(key);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const namesOf = (app: App) => app.state.dialogs.map(({ name }) => name);
/**
 * Rounds up, so 4 minutes and 30 seconds count as 5, and a second more or less of play seldom
 * matters to a test.
 */
const minutesLeft = (app: App) => Math.ceil(countdownOf(app).get().timeLeft / MINUTE);

/**
 * Without a duration the text "undefined" is parsed to no number, which ends as 0: no limit in the
 * account.
 */
const row = (permit_user: number, relation_id: number, permit_user_duration?: string) => ({
  permit_user,
  relation_id,
  permit_user_duration,
});
/**
 * Only the first child's row carries the limit. The type decides whom a new limit is for: the
 * signed-in child, or with PARENT the children of the family.
 */
const session = (id: number, accountLimit?: string) =>
  ({
    id,
    type: id === MOTHER ? 'PARENT' : 'STUDENT',
    family: [row(CHILD, 7, accountLimit), row(SIBLING, 7), row(MOTHER, 2)],
  }) as unknown as SessionRecord;

/** A child who may play for so many minutes a day is alone with the app. */
async function playing(timeSetting: number, fields = {}) {
  const app = appOnDevice();
  const asyncStorage = session(CHILD);
  app.put({ asyncStorage, currentScreen: 'ChildHome', isParent: false, timeSetting, ...fields });
  enterChildSide(app);
  // Today's date and the kept time are read asynchronously; the countdown is followed only once
  // they are there.
  await pass(1);
  return app;
}

test('the play time runs out: the film stops, the night sky comes, and with more time the film goes on', async () => {
  const app = await playing(1);
  const film = someFilm();
  registerMedia(app, film);
  await pass(MINUTE);
  // The film is stilled in the same second in which the time reaches 0, but the locker waits for a
  // timer of its own, so no dialog is open yet.
  expect([film.plays, film.isFull, namesOf(app)]).toEqual([false, false, []]);
  await pass(1500);
  expect(namesOf(app)).toEqual(['TimerLocker']);

  // Whoever gives up on the question leaves the sky where it was.
  displayParentalGate(app, 'TIMESETTING', jest.fn());
  closeDialog(app, 'ParentalGate');
  expect(namesOf(app)).toEqual(['TimerLocker']);

  openDialog(app, 'PlayTimeSetting');
  // The locker is open, so the 5 minutes are kept for today under the unchanged limit of 1.
  // Reading them back gives 5 + (1 - 1) = 5.
  await startPlayLimit(app, 5);
  await pass(600);
  expect([namesOf(app), film.plays, minutesLeft(app)]).toEqual([[], true, 5]);
  // A little more at the end of a day leaves the next days as they were.
  expect(app.state.timeSetting).toBe(1);
  leaveChildSide(app);
});

test('a child hears a kind word before the end, also where a second was skipped', async () => {
  const app = await playing(1);
  const film = someFilm();
  registerMedia(app, film);
  await pass(43_000);
  expect(countdownOf(app).get().isShown).toBe(false);
  // Both clocks jump by 2.5 seconds, so the next tick sees 3.5 pass. That is under the 5 seconds
  // of a pause and counts as play: 17 seconds become 13.5, and the alert must come though neither
  // 16 nor 15 was ever seen.
  jest.setSystemTime(Date.now() + 2500);
  const now = performance.now.bind(performance);
  jest.spyOn(performance, 'now').mockImplementation(() => now() + 2500);
  await pass(1000);
  expect(countdownOf(app).get().isShown).toBe(true);
  leaveChildSide(app);
});

test('the end of the day’s time holds up nobody once a parent is there', async () => {
  const app = await playing(1);
  await pass(2 * MINUTE);
  leaveChildSide(app);
  const film = someFilm();
  registerMedia(app, film);
  await pass(1000);
  expect([namesOf(app), film.plays]).toEqual([[], true]);
});

test('what is left of the day is kept every second; only play counts', async () => {
  const app = await playing(3, { useParentTimer: true, newPlayTime: 1, newRecessTime: 2 });
  await pass(10_000);
  expect(await storage.getItem(TODAY)).toBe(String(3 * MINUTE - 10_000));
  leaveChildSide(app);
  await pass(MINUTE);
  enterChildSide(app);
  await pass(1);
  // 170 seconds of the day were left and 230 pass. Had the rest counted too, the time would be up.
  await pass(50_000 + 3 * MINUTE);
  expect([minutesLeft(app), namesOf(app)]).toEqual([2, []]);
  leaveChildSide(app);
});

test('no rest comes in the last seconds of a day, nor after it; who gets more time plays at once', async () => {
  const app = await playing(1, { useParentTimer: true, newPlayTime: 1, newRecessTime: 2 });
  await pass(20_000);
  // The first moments of each visit don't count.
  await storage.setItem(TODAY, '45000');
  // No time may pass between the write above and this line: the next counted second would put its
  // own value over the 45 seconds. About 40 seconds of the turn are left, so it runs out when the
  // day has less than 15 to go.
  leaveChildSide(app);
  enterChildSide(app);
  await pass(MINUTE);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  await startPlayLimit(app, 5);
  await pass(30_000);
  expect([namesOf(app), minutesLeft(app)]).toEqual([[], 5]);
  leaveChildSide(app);
});

test('whoever ends the daily limit once the day’s play is over leaves the child its rests', async () => {
  const app = await playing(1, { useParentTimer: true, newPlayTime: 2, newRecessTime: 2 });
  await pass(2 * MINUTE);
  // With no limit left the child goes straight on to its turns. They begin anew, so the rest is
  // due after 2 full minutes.
  await endPlayLimit(app);
  await pass(MINUTE);
  expect(namesOf(app)).toEqual([]);
  await pass(MINUTE + 3000);
  expect(namesOf(app)).toEqual(['ParentTimer']);
  leaveChildSide(app);
});

describe('the next day begins by itself', () => {
  // The columns are the limit, minutes played, hours asleep, minutes awake and minutes left. All
  // start at noon: in the last row the child wakes at 23:30 and plays 40 minutes, of which only
  // the 10 after midnight count, so 60 becomes 50.
  test.each([
    ['after a night’s sleep', 1, 2, 12, 0, 1],
    ['where the time was up', 1, 2, 11.5, 28.5, 1],
    ['where the child plays over midnight', 60, 0, 11.5, 40, 50],
  ])('%s', async (_how, limit, played, asleep, awake, left) => {
    const app = await playing(limit);
    await pass(played * MINUTE);
    sleep(asleep * HOUR);
    await pass(awake * MINUTE + 2000);
    expect([namesOf(app), minutesLeft(app)]).toEqual([[], left]);
    leaveChildSide(app);
  });
  test('but not for whoever puts the clock on to tomorrow', async () => {
    const app = await playing(1);
    await pass(2 * MINUTE);
    setClock(24 * HOUR);
    await pass(2000);
    leaveChildSide(app);
    enterChildSide(app);
    await pass(1);
    expect(namesOf(app)).toEqual(['TimerLocker']);

    // Without the cloud nobody can tell, in an app that is started anew neither.
    const { fetch } = globalThis;
    const offline = () => Promise.reject(new Error('offline'));
    globalThis.fetch = offline;
    // Offline, the day is worked out from what the cloud last said, so the device's new date
    // changes nothing.
    setClock(24 * HOUR);
    await pass(2000);
    expect(namesOf(app)).toEqual(['TimerLocker']);
    leaveChildSide(app);
    const startedAnew = playing(1);
    // By now `playing` has run up to its first await; the failing fetch is in place before its
    // timers move on.
    globalThis.fetch = offline;
    const next = await startedAnew;
    expect(namesOf(next)).toEqual(['TimerLocker']);
    sleep(24 * HOUR);
    globalThis.fetch = fetch;
    await pass(MINUTE);
    expect(namesOf(next)).toEqual([]);
    leaveChildSide(next);
  });
  test('also where the cloud is slow to say so', async () => {
    const app = await playing(1);
    await pass(2 * MINUTE);
    leaveChildSide(app);
    sleep(12 * HOUR);
    const { fetch } = globalThis;
    // The answer takes longer than the app waits for it. The child is first held to the old day,
    // and the late answer then starts the new one.
    globalThis.fetch = (...request) => pause(4000).then(() => fetch(...request));
    enterChildSide(app);
    await pass(2000);
    expect(namesOf(app)).toEqual(['TimerLocker']);
    await pass(2500);
    expect([namesOf(app), minutesLeft(app)]).toEqual([[], 1]);
    leaveChildSide(app);
  });
});

test('the time runs out also for a child who puts the clock on to tomorrow while it plays', async () => {
  const app = await playing(2);
  await pass(MINUTE);
  setClock(24 * HOUR);
  // The jump looks like a pause, so the time is read again: still the same day, with the 1 minute
  // that was kept.
  await pass(2 * MINUTE);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  leaveChildSide(app);
});

// 0 means no limit, so it must not win as the shorter one. Outside mainland China the account's 20
// is ignored.
test.each([
  ['cn', 0, '20', 20],
  ['cn', 40, '20', 20],
  ['cn', 10, '20', 10],
  ['cn', 10, undefined, 10],
  ['hk', 40, '20', 40],
] as const)(
  'in %s, %i minutes here and %s in the account are %i',
  async (region, timeSetting, own, minutes) => {
    const app = await playing(timeSetting, { region, asyncStorage: session(CHILD, own) });
    expect(minutesLeft(app)).toBe(minutes);
    leaveChildSide(app);
  },
);

test('a limit that the account has changed counts today, higher or lower', async () => {
  const app = await playing(0, { region: 'cn', asyncStorage: session(CHILD, '20') });
  await pass(15 * MINUTE);
  leaveChildSide(app);
  // What is kept moves by the difference of the limits. After 15 of 20 minutes 5 are left: 5 + (45
  // - 20) = 30, then 30 + (10 - 45) = -5, so the time is up. A day that is over writes nothing
  // new, so the last step starts from 30 under 45 again: 30 + (20 - 45) = 5.
  for (const [limit, left] of [
    ['45', 30],
    ['10', 0],
    ['20', 5],
  ] as const) {
    app.put({ asyncStorage: session(CHILD, limit) });
    enterChildSide(app);
    await pass(1);
    expect([minutesLeft(app), namesOf(app)]).toEqual([left, left ? [] : ['TimerLocker']]);
    leaveChildSide(app);
  }
});

test('a child who waits for more time gets what a parent has given on another device', async () => {
  const app = await playing(0, { region: 'cn', asyncStorage: session(CHILD, '1') });
  await pass(2 * MINUTE);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  const reply = { result: 1, data: session(CHILD, '5') };
  jest.spyOn(account, 'fetchAccount').mockResolvedValue(reply as never);
  // While the time is up the account is asked again every 60 seconds. Nothing was left under the
  // limit of 1, so 0 + (5 - 1) = 4.
  await pass(MINUTE);
  expect([namesOf(app), minutesLeft(app)]).toEqual([[], 4]);
  leaveChildSide(app);
});

test('a limit that a parent sets on another device holds while the child plays on', async () => {
  const app = await playing(0, { region: 'cn' });
  const setLimit = (minutes: string) =>
    jest
      .spyOn(account, 'fetchAccount')
      .mockResolvedValue({ result: 1, data: session(CHILD, minutes) } as never);
  setLimit('30');
  // The account is looked at every 300 seconds. Nothing was kept while there was no limit, so the
  // first one starts whole at 30; after that 25 + (10 - 30) = 5, and after the pause 5 + (20 - 10)
  // = 15.
  await pass(5 * MINUTE);
  expect(minutesLeft(app)).toBe(30);
  setLimit('10');
  await pass(5 * MINUTE + 2000);
  expect(minutesLeft(app)).toBe(5);
  setLimit('20');
  sleep(HOUR);
  await pass(1000);
  expect(minutesLeft(app)).toBe(15);
  leaveChildSide(app);
});

test('a parent who gives time in the settings gives it to the children, on whatever day the device believes to be', async () => {
  const app = await playing(1);
  await pass(2 * MINUTE);
  leaveChildSide(app);
  const navigate = jest.fn();
  const navigator = { navigate } as unknown as NavigationHandle;
  const inSettings = { isParent: true, currentScreen: 'Setting', navigator };
  app.put({ ...inSettings, asyncStorage: session(MOTHER) });
  // The new time must be kept under the cloud's date; under the device's date the children would
  // not find it.
  setClock(-30 * HOUR);
  await startPlayLimit(app, 2);
  await pass(600);
  expect(navigate).not.toHaveBeenCalled();
  for (const child of [CHILD, SIBLING]) {
    app.put({ isParent: false, currentScreen: 'ChildHome', asyncStorage: session(child) });
    enterChildSide(app);
    await pass(1);
    expect([minutesLeft(app), namesOf(app)]).toEqual([2, []]);
    leaveChildSide(app);
  }
  // The sibling's session is still in place, and a student in the settings is sent home, unlike
  // the parent above.
  app.put(inSettings);
  await startPlayLimit(app, 2);
  await pass(600);
  expect(navigate).toHaveBeenCalledWith('ChildHome');
});

test('without a limit on this device the account’s still holds', async () => {
  const app = await playing(5, { region: 'cn', asyncStorage: session(CHILD, '20') });
  await pass(6 * MINUTE);
  expect(namesOf(app)).toEqual(['TimerLocker']);
  await endPlayLimit(app);
  // The day has to be forgotten as well: the 0 kept under the limit of 5 would otherwise give 0 +
  // (20 - 5) = 15 instead of 20.
  expect([app.state.timeSetting, namesOf(app), minutesLeft(app)]).toEqual([0, [], 20]);
  expect(await storage.getItem('zoaZariTimeSetting')).toBeFalsy();
  leaveChildSide(app);
});

test('steps of the minutes', () => {
  // The steps stop at both ends: 60 is the longest time and 1 the shortest, so a parent can't step
  // down to 0, which would mean no limit.
  expect([1, 59, 60].map(moreMinutes)).toEqual([2, 60, 60]);
  expect([1, 2].map(fewerMinutes)).toEqual([1, 1]);
});
