/*
 * Follows a child's turns of play and rest second by second on stopped clocks, reading the current
 * turn and the open dialogs. Turns are counted in seconds, though the settings are in minutes.
 * What a turn has come to is kept in storage for each child, so the tests leave and enter the
 * child's side, or build a second app on the same storage, to see that it goes on where it was.
 * Only `renewTurns` is expected to give back the whole time early.
 */
import type { App } from '../../app/App';
import { openDialog } from '../../app/openDialogs';
import { mayFillDisplay, registerMedia, stillnessOf } from '../../app/runningMedia';
import { PARENTAL_SETTINGS, readSettings } from '../../app/settingKeys';
import { storage } from '../../platform/storage';
import { appInCloud } from '../../testing/appInCloud';
import { appOnDevice, cloudNow, setClock, sleep, stopClocks } from '../../testing/clocks';
import { someFilm } from '../../testing/someFilm';
import { enterChildSide, leaveChildSide } from './childSide';
import { closeTimerSetting, offerTimer, renewTurns, turnOf } from './recess';
import { chooseMinutes, switchTimer } from './timerSetting';

const MINUTE = 60_000;
const MEI = 7;
const LOK = 8;
beforeEach(() => stopClocks(new Date(2027, 0, 1, 12)));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const opened = ({ state }: App) => state.dialogs.map(({ name }) => name);
const modeOf = (app: App) => turnOf(app).get()?.timerMode;

/** A child plays, a minute at a time, and rests for two. */
async function playing() {
  const app = appOnDevice();
  app.put({ asyncStorage: { id: MEI }, useParentTimer: true, newPlayTime: 1, newRecessTime: 2 });
  enterChildSide(app);
  await closeTimerSetting(app);
  // This first second takes nothing from the turn: 30 seconds later 30 of the 60 are left. The
  // times below count from here.
  await pass(1000);
  return app;
}
/** The app as it starts anew on the same device. */
async function restarted() {
  const app = appOnDevice();
  // The new app shares only storage with the old one, so the timer's settings and the kept turns
  // have to be read back before a child enters.
  app.put({ asyncStorage: { id: MEI }, ...(await readSettings(PARENTAL_SETTINGS)) });
  return app;
}

test('a recess comes after the time to play, stills every player, and ends by itself', async () => {
  const app = await playing();
  const early = someFilm();
  registerMedia(app, early);
  // 4 seconds are left here and the film may still fill the display. At 3 it has to shrink but
  // plays on, at 0 the turn is still one of play, and one second later the recess begins.
  await pass(56_000);
  expect([early.isFull, mayFillDisplay(app)]).toEqual([true, true]);
  await pass(1000);
  expect([early.isFull, early.plays, mayFillDisplay(app)]).toEqual([false, true, false]);
  await pass(3000);
  expect(turnOf(app).get()).toMatchObject({ timerMode: 'play', playTimeLeft: 0, recessTimeLeft: 120 });
  expect(opened(app)).toEqual([]);
  await pass(1000);
  expect([early.plays, stillnessOf(app).get(), opened(app)]).toEqual([false, true, ['ParentTimer']]);

  // A film that starts during the recess must be stilled as well, not just those that were known
  // when it began.
  const late = someFilm();
  registerMedia(app, late);
  await pass(250);
  expect(late.plays).toBe(false);

  await pass(2 * MINUTE + 1000);
  expect([modeOf(app), opened(app), mayFillDisplay(app)]).toEqual(['play', [], true]);
  // The stillness is over, but no film starts again by itself.
  expect([early.plays, late.plays, stillnessOf(app).get()]).toEqual([false, false, false]);
  leaveChildSide(app);
});

test('a child who has tapped the way out for grown-ups plays on after the recess', async () => {
  const app = await playing();
  await pass(62_000);
  openDialog(app, 'ParentUnlocker');
  // The recess must close both dialogs when it ends, also the one that the child has opened on
  // top.
  await pass(2 * MINUTE);
  expect([modeOf(app), opened(app)]).toEqual(['play', []]);
  leaveChildSide(app);
});

test('a recess goes on when the app is started anew', async () => {
  const first = await playing();
  await pass(30_000);
  leaveChildSide(first);
  const second = await restarted();
  enterChildSide(second);
  // Read without waiting: the kept turn is there as soon as the child's side is entered.
  expect(turnOf(second).get()?.playTimeLeft).toBe(30);
  await pass(31_000);
  expect(opened(second)).toEqual(['ParentTimer']);

  leaveChildSide(second);
  // Nobody is on the child's side for this minute, and it still counts as rest: 120 - 60 = 60.
  await pass(MINUTE);
  const third = await restarted();
  enterChildSide(third);
  await pass(0);
  expect([opened(third), turnOf(third).get()?.recessTimeLeft]).toEqual([['ParentTimer'], 60]);
  leaveChildSide(third);
});

test('rest counts while the device sleeps; play stands still', async () => {
  const app = await playing();
  await pass(20_000);
  sleep(MINUTE);
  await pass(1000);
  // 20 seconds were played before the sleep, and neither the minute asleep nor the second that
  // notices it is taken off.
  expect(turnOf(app).get()?.playTimeLeft).toBe(40);
  await pass(41_000);
  expect(modeOf(app)).toBe('recess');
  // The sleep is as long as the whole recess, so the child wakes to a full new turn of 60 seconds.
  sleep(2 * MINUTE);
  await pass(1000);
  expect([modeOf(app), turnOf(app).get()?.playTimeLeft]).toEqual(['play', 60]);
  leaveChildSide(app);
});

test.each([
  ['on', [20]],
  ['back, and then right', [-20, 20]],
])(
  'a child who sets the clock %s has rested no longer, not even after a new start',
  async (_how, changes) => {
    let app = await playing();
    await pass(62_000);
    // The recess lasts 2 minutes and only seconds of it pass here, so a jump of 20 minutes would
    // end it if the device's clock counted. The second case also covers a clock that was first put
    // back: returning to the right time must not pass for 20 minutes of rest.
    for (const minutes of changes) {
      setClock(minutes * MINUTE);
      await pass(1000);
      expect(opened(app)).toEqual(['ParentTimer']);
      leaveChildSide(app);
      app = await restarted();
      enterChildSide(app);
      await pass(1000);
      expect(opened(app)).toEqual(['ParentTimer']);
    }
    leaveChildSide(app);
  },
);

test('a window that was left aside goes on where the child has got to in another', async () => {
  const app = await playing();
  // Dated a minute ahead, which is when the sleep below ends. No rest is due for that minute, and
  // one second later 90 has become 89.
  const other = { timerMode: 'recess', playTimeLeft: 0, recessTimeLeft: 90, seenAt: cloudNow() + MINUTE };
  await storage.setItem(PARENTAL_SETTINGS.keptTurns.key, JSON.stringify({ [MEI]: other }));
  sleep(MINUTE);
  await pass(1000);
  expect([opened(app), turnOf(app).get()?.recessTimeLeft]).toEqual([['ParentTimer'], 89]);
  leaveChildSide(app);
});

test('only a grown-up gives the child the whole time again', async () => {
  const app = await playing();
  await pass(40_000);
  leaveChildSide(app);
  // Leaving takes the turn out of the app but not out of storage, so entering again finds the 20
  // seconds.
  expect(turnOf(app).get()).toBeUndefined();
  enterChildSide(app);
  expect(turnOf(app).get()?.playTimeLeft).toBe(20);
  leaveChildSide(app);
  renewTurns(app);
  enterChildSide(app);
  expect(turnOf(app).get()?.playTimeLeft).toBe(60);
  leaveChildSide(app);
});

test('each child plays and rests for itself, whoever has had the device before', async () => {
  const app = await playing();
  const left = () => turnOf(app).get()?.playTimeLeft;
  await pass(50_000);
  // A parent changes the member while the first child's home is still open.
  app.put({ asyncStorage: { id: LOK } });
  // This second still belongs to the first child, whose home is open: 50 + 1 seconds played leave
  // the 9 that are checked at the end.
  await pass(1000);
  enterChildSide(app);
  expect(left()).toBe(60);
  await pass(20_000);
  leaveChildSide(app);
  app.put({ asyncStorage: { id: MEI } });
  enterChildSide(app);
  expect(left()).toBe(9);
  leaveChildSide(app);
});

test('a timer that is on counts though no turn was kept', async () => {
  const { app } = appInCloud();
  app.put({ useParentTimer: true, newPlayTime: 1 });
  enterChildSide(app);
  // With nothing kept for the child, a full turn is made from the setting: 1 minute gives 60
  // seconds.
  expect(turnOf(app).get()?.playTimeLeft).toBe(60);
  leaveChildSide(app);
});

test('only a grown-up is offered a timer; closed with the switch off its settings leave none behind', async () => {
  const { app } = appInCloud();
  enterChildSide(app);
  expect(opened(app)).toEqual([]);
  offerTimer(app);
  expect(opened(app)).toEqual(['ParentTimerSetting']);
  app.put({ useParentTimer: true });
  await closeTimerSetting(app);
  await pass(1000);
  // Minutes that were never chosen.
  expect(turnOf(app).get()).toMatchObject({ playTimeLeft: 1800, recessTimeLeft: 900 });

  openDialog(app, 'ParentTimerSetting');
  app.put({ useParentTimer: false });
  await closeTimerSetting(app);
  await pass(2000);
  expect([turnOf(app).get(), opened(app)]).toEqual([undefined, []]);
  // The kept turns must go too, or a timer that is switched on later would go on with an old one.
  expect(await readSettings(PARENTAL_SETTINGS)).toMatchObject({ keptTurns: {} });
});

test('the timer begins with half an hour of play, and keeps what a parent chooses', async () => {
  const { app } = appInCloud();
  const kept = () => readSettings(PARENTAL_SETTINGS);
  switchTimer(app, true);
  chooseMinutes(app, 'newPlayTime', 45);
  expect(await kept()).toMatchObject({ useParentTimer: true, newPlayTime: 45, newRecessTime: 15 });
  switchTimer(app, false);
  expect(await kept()).toMatchObject({ useParentTimer: false, newPlayTime: 0, newRecessTime: 0 });
  // Switching off has set both times to 0, so the 45 is gone and the timer starts from 30 and 15
  // again.
  switchTimer(app, true);
  expect(app.state).toMatchObject({ newPlayTime: 30, newRecessTime: 15 });
});
