/*
 * Tests the parental gate, the setting of a passcode, the play time and the rule for which dialogs
 * show. Each test builds an app with `appInCloud`, drives it through its state and the functions
 * of the gate, passcode and timer, then reads the state, the storage or `dialogsOf`. Time is faked
 * throughout, so delays pass only when a test advances them.
 */
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { dialogsOf } from './dialogsOf';
import { closeGate, typeGateDigit } from './gate';
import { typePasscodeDigit } from './passcode';
import { closeTimeSetting, endPlayLimit, fewerMinutes, moreMinutes, startPlayLimit } from './playTimer';

// The clock stands at noon on 1 January 2027 (months count from 0), which fixes the date in the
// storage keys below. `nextTick` and `queueMicrotask` stay real, so that promises can still settle
// while the timers are faked.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 12), doNotFake: ['nextTick', 'queueMicrotask'] }),
);
afterEach(() => jest.useRealTimers());
/**
 * Moves no time on, but lets timers that are due and waiting promises run, such as a write to the
 * storage.
 */
const soon = () => jest.advanceTimersByTimeAsync(0);

describe('the parental gate', () => {
  // The product as single key presses: 7 and 8 give 56, typed as 5 and then 6.
  const answerOf = ({ integerB, integerC }: { integerB: number; integerC: number }) =>
    [...String(integerB * integerC)].map(Number);
  function open() {
    const { app } = appInCloud();
    const callback = jest.fn();
    app._displayParentalGate('SUPPORT', undefined, callback);
    // The digits go in at once, while the answer is judged after a delay; the 750 ms are there to
    // outlast it.
    const type = (...digits: number[]) => {
      for (const digit of digits) typeGateDigit(app, digit);
      return jest.advanceTimersByTimeAsync(750);
    };
    return { app, callback, type };
  }

  test('a right answer closes it and goes on; a callback that opens it again keeps its own', async () => {
    const { app, callback, type } = open();
    const second = jest.fn();
    // The callback opens the gate anew while the first one is just closing. Were the closing to
    // clear the state after the callback, the second question would be lost.
    callback.mockImplementation(() => app._displayParentalGate('SUPPORT', undefined, second));
    await type(...answerOf(app.state));
    expect(callback).toHaveBeenCalledTimes(1);
    // The numbers are read from the state again, since the gate has been opened a second time and
    // may ask something else.
    await type(...answerOf(app.state));
    expect([second.mock.calls.length, app.state.displayParentalGate]).toEqual([1, false]);
  });
  test('a wrong answer brings a new question', async () => {
    const { app, callback, type } = open();
    // This relies on 99 not being the product asked for.
    await type(9, 9);
    expect(app.state).toMatchObject({ displayParentalGate: true, parentalGateReply: '' });
    await type(...answerOf(app.state));
    expect(callback).toHaveBeenCalledTimes(1);
  });
  test('closed before the answer is judged, nothing goes on', async () => {
    const { app, callback, type } = open();
    // Not awaited on purpose: the digits are typed, but the gate is closed before the time for
    // judging has passed.
    const judged = type(...answerOf(app.state));
    closeGate(app);
    await judged;
    expect(callback).not.toHaveBeenCalled();
  });
});

test('a passcode is taken when it is typed twice alike, and asked for from then on', async () => {
  const { app, alerts, press } = appInCloud();
  const type = (digits: string) => {
    for (const digit of digits) typePasscodeDigit(app, Number(digit));
  };
  app.setState({ displaySetupPasscode: true });
  // Two entries of four digits, 1234 and 1235, which differ and so bring the one alert. After it
  // is dismissed, typing starts over with a fresh pair.
  type('12341235');
  expect(alerts).toHaveLength(1);
  press('我知道了');
  type('12341234');
  await soon();
  expect(await storage.getItem('zoaZariParentalPasscode')).toBe('1234');
  expect(app.state).toMatchObject({
    parentalPasscode1: '1234',
    displaySetupPasscode: false,
    setupPasscode1: '',
  });
});

describe('the play time', () => {
  const MINUTE = 60_000;
  // `fields` is spread last, so a test can override the person or the screen. The id 7 becomes
  // part of the storage key.
  function playing(fields = {}) {
    const world = appInCloud();
    world.app.put({ asyncStorage: { id: 7 }, currentScreen: 'ChildHome', ...fields });
    return world.app;
  }

  test('runs out: the film stops, then the night sky comes until a parent gives more', async () => {
    const app = playing({ displayTimer: true });
    // Stands in for the video player: the timer reaches it through `references`, and the test sees
    // what it is told.
    const film = { setState: jest.fn(), _toggleFullscreen: jest.fn() };
    app.state.references.EmbeddedVideoPlayer = film;
    app._startTimer(2000);
    await jest.advanceTimersByTimeAsync(2000);
    expect(film.setState).toHaveBeenCalledWith({ paused: true });
    // At 2000 ms the film is paused but no dialog is up yet; the locker has come by 3500 ms.
    expect(dialogsOf(app.state)).toEqual([]);
    await jest.advanceTimersByTimeAsync(1500);
    expect(dialogsOf(app.state)).toEqual(['TimerLocker']);

    // A parent trying to unlock sees the time setting in place of the locker, although the time is
    // still up.
    app.setState({ tryingUnlock: true, displayTimeSetting: true, timeSetting: 5 });
    expect(dialogsOf(app.state)).toEqual(['PlayTimeSetting']);
    startPlayLimit(app);
    await jest.advanceTimersByTimeAsync(600);
    expect(app.state).toMatchObject({ timerIsOn: true, timeIsUp: false, displayTimerLocker: false });
    // 5 minutes are kept as 300000 ms. The 600 ms that have passed are too short for the first
    // second to be taken off.
    expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe(String(5 * MINUTE));
    app._stopTimer();
  });
  test('what is left of the day is kept every second', async () => {
    const app = playing();
    app._startTimer(MINUTE);
    await jest.advanceTimersByTimeAsync(10_000);
    // 60,000 ms less ten seconds leaves 50,000.
    expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe('50000');
    expect(app.state.references.ChildHome.state).toMatchObject({ timeLeft: 50_000, timeIsUp: false });
    app._stopTimer();
  });
  test('no limit any more, or a changed mind', async () => {
    const app = playing({ displayTimerLocker: true, timeIsUp: true, timeSetting: 20, backupTimeSetting: 10 });
    closeTimeSetting(app);
    // Closing without starting brings back the 10 from `backupTimeSetting` and drops the 20.
    expect(app.state.timeSetting).toBe(10);
    endPlayLimit(app);
    await soon();
    expect(app.state).toMatchObject({ timeSetting: 0, timeIsUp: false, displayTimerLocker: false });
    expect(await storage.getItem('zoaZariTimeSetting')).toBeFalsy();
  });
  test('steps of the minutes', () => {
    // 0 means no limit. Going up, both 0 and 1 lead to 2, and 60 is the ceiling; going down stops
    // at 1, so the steps don't switch the limit off.
    expect([0, 1, 59, 60].map(moreMinutes)).toEqual([2, 2, 60, 60]);
    expect([0, 1, 2].map(fewerMinutes)).toEqual([0, 1, 1]);
  });
});

test('two questions at once show neither; a link that waits sends all away', () => {
  const { app } = appInCloud();
  app.put({ displayParentalGate: true, displayTimeSetting: true, displayUpdateModal: true });
  // The gate and the time setting hide each other, while the update prompt isn't affected by
  // either. Once the time setting is gone, the gate shows again.
  expect(dialogsOf(app.state)).toEqual(['UpdatePrompt']);
  app.put({ displayTimeSetting: false });
  expect(dialogsOf(app.state)).toEqual(['ParentalGate', 'UpdatePrompt']);
  app.put({ skipModeSelection: true });
  expect(dialogsOf(app.state)).toEqual(['PendingLink']);
});
