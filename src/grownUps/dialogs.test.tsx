/*
 * Drives the gate, the passcode setup and the daily play time against a test cloud and a fake
 * clock. The dialogs are rendered and pressed key by key, while the play time is called directly
 * and judged by the open dialogs, the app state and the storage. `pass` moves the clock and lets
 * promises settle, so it has to come between an action and the check of its delayed result. Tests
 * that leave a countdown running stop it at the end.
 */
import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { SessionRecord } from '../api/records';
import type { App } from '../app/App';
import type { OpenDialog } from '../app/dialogProps';
import { closeDialog, openDialog } from '../app/openDialogs';
import { registerMedia } from '../app/runningMedia';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { displayParentalGate } from './gate';
import { ParentalGate } from './locks/ParentalGate';
import { PasscodeSetup } from './locks/PasscodeSetup';
import {
  countdownOf,
  endPlayLimit,
  fewerMinutes,
  moreMinutes,
  resumePlayTime,
  startPlayLimit,
  startTimer,
  stopTimer,
} from './time/playTime';

// Noon on a fixed day gives the storage keys a known date, `2027-01-01`, and leaves hours before
// midnight. `nextTick` and `queueMicrotask` stay real, so that promises still go on while the
// timers stand still.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 12), doNotFake: ['nextTick', 'queueMicrotask'] }),
);
afterEach(() => jest.useRealTimers());
/**
 * Without an argument it moves the clock by nothing and only lets due work and promises finish.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const namesOf = (app: App) => app.state.dialogs.map(({ name }) => name);

/** The dialog as it stands open in the app, with a keypad that can be pressed. */
function draw(app: App, dialog: ReactElement) {
  app.put({ language: 'english' });
  render(dialog);
  // Types one key at a time, each found by its label: '56' presses 5, then 6.
  return (digits: string) => {
    for (const digit of digits) fireEvent.press(view.getByLabelText(digit));
  };
}

describe('the parental gate', () => {
  // Reads the factors off the screen because they are drawn at random: "7 x 8 =" gives '56'. One
  // digit each is enough for the pattern, as factors run from 4 to 9.
  const answer = () => {
    const [, one, other] = /(\d) x (\d)/.exec(view.getByText(/\d x \d/).props.children) ?? [];
    return String(Number(one) * Number(other));
  };
  function open() {
    const { app } = appInCloud();
    const onPass = jest.fn();
    displayParentalGate(app, 'SUPPORT', onPass);
    // The gate opened by the app is rendered with its own props, so the test presses the very
    // question that was asked.
    const [gate] = app.state.dialogs as OpenDialog<'ParentalGate'>[];
    const press = draw(app, <ParentalGate app={app} {...gate.props} />);
    return { app, onPass, press };
  }

  test('a right answer closes it and goes on', async () => {
    const { app, onPass, press } = open();
    press(answer());
    // The answer is judged after a delay, so nothing may have happened right after the last key.
    expect(onPass).not.toHaveBeenCalled();
    await pass(750);
    expect([onPass.mock.calls.length, namesOf(app)]).toEqual([1, []]);
  });
  test('a wrong answer leads nowhere', async () => {
    const { app, onPass, press } = open();
    // Can't be right by chance: the largest product is 9 x 9 = 81.
    press('99');
    await pass(750);
    expect([onPass.mock.calls.length, namesOf(app)]).toEqual([0, ['ParentalGate']]);
    // The sum is read anew here, so the test holds whether or not a mistake brings another
    // question.
    press(answer());
    await pass(750);
    expect(onPass).toHaveBeenCalledTimes(1);
  });
  test('closed before the answer is judged, nothing goes on', async () => {
    const { onPass, press } = open();
    press(answer());
    // Unmounting falls between the last key and the verdict. A timer that outlived the dialog
    // would call `onPass` after all.
    view.unmount();
    await pass(750);
    expect(onPass).not.toHaveBeenCalled();
  });
});

test('a passcode is taken when it is typed twice alike, and asked for from then on', async () => {
  const { app, alerts, press: answer } = appInCloud();
  const press = draw(app, <PasscodeSetup app={app} />);
  // Eight keys make two entries of four, 1234 and 1235. They differ, which brings up the one
  // alert.
  press('12341235');
  expect(alerts).toHaveLength(1);
  act(() => answer('I Got It'));
  // Both entries are typed again from the start, as the earlier 1234 no longer counts.
  press('12341234');
  await pass();
  expect(await storage.getItem('zoaZariParentalPasscode')).toBe('1234');
  expect(app.state.parentalPasscode1).toBe('1234');
});

describe('the play time', () => {
  const MINUTE = 60_000;
  // The id 7 is part of the storage key under which the day's remaining time lies. `fields` come
  // last, so a test can replace any of the defaults.
  function playing(fields = {}) {
    const { app } = appInCloud();
    app.put({ asyncStorage: { id: 7 }, currentScreen: 'ChildHome', isParent: false, ...fields });
    return app;
  }

  test('runs out: the film stops, then the night sky comes until a parent gives more', async () => {
    const app = playing();
    // Stands in for a running film and records whether it is paused and taken out of full screen.
    const film = { isPlaying: () => true, pause: jest.fn(), resume: jest.fn(), leaveFullscreen: jest.fn() };
    registerMedia(app, film);
    startTimer(app, 2000);
    await pass(2000);
    expect([film.pause.mock.calls.length, film.leaveFullscreen.mock.calls.length]).toEqual([1, 1]);
    // The film has stopped, but the locker is not there yet; it appears within the next 1500 ms.
    expect(namesOf(app)).toEqual([]);
    await pass(1500);
    expect(namesOf(app)).toEqual(['TimerLocker']);

    // Whoever gives up on the question leaves the sky where it was.
    displayParentalGate(app, 'TIMESETTING', jest.fn());
    expect(namesOf(app)).toEqual(['TimerLocker', 'ParentalGate']);
    closeDialog(app, 'ParentalGate');
    expect(namesOf(app)).toEqual(['TimerLocker']);

    openDialog(app, 'PlayTimeSetting');
    // Not awaited, as the clock has to be moved on by the next line. Afterwards both the locker
    // and the settings dialog are gone.
    void startPlayLimit(app, 5);
    await pass(600);
    expect([namesOf(app), countdownOf(app).get().isUp]).toEqual([[], false]);
    // Only 600 ms have passed, less than the first full second, so the whole 5 x 60000 = 300000 ms
    // are still stored.
    expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe(String(5 * MINUTE));
    stopTimer(app);
  });
  test('what is left of the day is kept every second, and goes on from there', async () => {
    const app = playing({ timeSetting: 1 });
    startTimer(app, MINUTE);
    await pass(10_000);
    // 60000 ms less the 10000 that have passed.
    expect(await storage.getItem('zoaZari_7_2027-01-01')).toBe('50000');
    stopTimer(app);
    // A stopped timer must not use up time: after this minute there are still 50000 ms.
    await pass(MINUTE);
    await resumePlayTime(app);
    expect(countdownOf(app).get()).toMatchObject({ timeLeft: 50_000, isUp: false });
    stopTimer(app);
    await storage.setItem('zoaZari_7_2027-01-01', '0');
    await resumePlayTime(app);
    expect(namesOf(app)).toEqual(['TimerLocker']);
  });
  // In `cn` the account's limit counts if none is set here or if it is the lower one: 0 and 20
  // give 20, 40 and 20 give 20, 10 and 20 give 10. Without one in the account the 10 here stays.
  // In `hk` the account's 20 is passed over and 40 holds. The account's minutes may be text or a
  // number.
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
    // `Date.now()` is evaluated here, before the clock is put on, so the server goes on naming the
    // first of January. By the device's clock the day would be the second, with nothing stored as
    // used up.
    cloud.fail({ path: '/api/thirdparty/server/time', how: { result: 1, data: { time: Date.now() } } });
    jest.setSystemTime(Date.now() + 24 * 60 * MINUTE);
    await resumePlayTime(app);
    expect(namesOf(app)).toEqual(['TimerLocker']);
  });
  // `undefined` means that `navigate` was never called: the parent stays in the settings, the
  // student is taken to `ChildHome`.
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
    // Part of the five minutes may have run already, and rounding up makes 4.99 count as 5. The
    // daily 40 must not become 5.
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
  // The ends hold: 59 and 60 both go up to 60, and 1 doesn't go down to 0. From 0 the first step
  // up is 2, the same as from 1.
  test('steps of the minutes', () => {
    expect([0, 1, 59, 60].map(moreMinutes)).toEqual([2, 2, 60, 60]);
    expect([0, 1, 2].map(fewerMinutes)).toEqual([0, 1, 1]);
  });
});
