/*
 * Tests how wrong answers hold back the next one, by drawing a Lock, pressing its keys and reading
 * the countdown from the screen. Time is faked, for the device's clock, the cloud's and the app's
 * own alike. Wrong answers are counted for the whole device and outlive a closed Lock, so tests
 * unmount and ask again to show what carries over.
 */
import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import type { App } from '../../app/App';
import { storage } from '../../platform/storage';
import { appInCloud } from '../../testing/appInCloud';
import { appOnDevice, cloudNow, setClock, sleep, stopClocks } from '../../testing/clocks';
import { Lock } from './Lock';
import { noteAnswer } from './tries';

beforeEach(() => {
  stopClocks(new Date(2027, 0, 1, 12));
  // The count lives in the module, so mistakes from one test would otherwise hold up the next.
  noteAnswer(true);
});
afterEach(() => jest.useRealTimers());

const SECOND = 1000;
const HOUR = 3600 * SECOND;
/** In steps, so that what one of them draws can begin the next. */
const pass = async (ms: number) => {
  for (let left = ms; left > 0; left -= SECOND)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, SECOND)));
};
const type = (digits: string | number) => {
  for (const digit of `${digits}`) fireEvent.press(view.getByLabelText(digit));
};
/**
 * Read from the screen at each call, as a wrong answer brings another sum.
 */
const product = () => {
  const [, one, other] = /(\d) x (\d)/.exec(view.getByText(/\d x \d/).props.children) ?? [];
  return Number(one) * Number(other);
};
/** "00:30" while nothing can be typed. */
const shown = () => view.queryByText(/^\d\d:\d\d$/)?.props.children;

async function ask(app: App, props = {}) {
  const onPass = jest.fn();
  render(<Lock app={app} onPass={onPass} {...props} />);
  // One millisecond lets the kept count be read, and the cloud's time where it comes at once.
  await pass(1);
  return onPass;
}
async function solve() {
  type(product());
  await pass(SECOND);
}
async function fail(times: number) {
  for (let time = 0; time < times; time++) {
    // Two single digits make 81 at most, so 99 is wrong for whatever sum is shown.
    type(99);
    await pass(SECOND);
  }
}

test('after three wrong answers the pad waits, longer each time, whatever it asks for, until one is right', async () => {
  const app = appOnDevice();
  // Passcode and year bring the first two mistakes, so a single wrong sum is the third and starts
  // a pause.
  app.put({ parentalPasscode1: '1234' });
  await ask(app);
  type(5555);
  await pass(SECOND);
  view.unmount();
  app.put({ parentalPasscode1: undefined });
  await ask(app, { mode: 'BIRTH' });
  type(2020);
  await pass(SECOND);
  view.unmount();

  const onPass = await ask(app);
  // Pauses of 30, 60, 120 and 300 seconds, each read one second in; the fifth stays at the
  // longest.
  for (const pause of ['00:29', '00:59', '01:59', '04:59', '04:59']) {
    expect(shown()).toBeUndefined();
    await fail(1);
    expect(shown()).toBe(pause);
    view.unmount();
    await ask(app);
    await pass(300 * SECOND);
  }
  await solve();
  view.unmount();
  await ask(app);
  await fail(2);
  // This onPass belonged to a Lock unmounted long ago. Two new mistakes bring no pause, as the
  // right answer set the count back to zero.
  expect([onPass.mock.calls.length, shown()]).toEqual([0, undefined]);
  await solve();
});

test('to close the question and open it again ends no pause while the cloud is slow', async () => {
  const until = cloudNow() + 30 * SECOND;
  await storage.setItem('plumgroveWrongAnswers', JSON.stringify({ wrong: 3, until }));
  const { app, cloud } = appInCloud();
  // Until the cloud answers, the time left is unknown; the second Lock must not take that for no
  // time left.
  cloud.fail({ path: '/api/thirdparty/server/time', how: 'late' });
  await ask(app);
  view.unmount();
  await ask(app);
  await pass(10 * SECOND);
  expect(shown()).toMatch(/^00:[12]/);
});

test('whoever hammers on the keys isn’t let through by a right answer on the way', async () => {
  const onPass = await ask(appOnDevice());
  // With 6 x 4 this types 247: 24 is right, but the 7 hands in 247 before the pass has gone
  // through, and that is wrong.
  type(`${product()}7`);
  await pass(2 * SECOND);
  expect(onPass).not.toHaveBeenCalled();
  await solve();
  expect(onPass).toHaveBeenCalled();
});

test('a device’s clock makes the pause neither shorter nor longer; time asleep counts', async () => {
  await ask(appOnDevice());
  await fail(3);
  for (const change of [HOUR, -2 * HOUR]) {
    setClock(change);
    await pass(2 * SECOND);
  }
  // Of 30 seconds, one went by after the third mistake and four during the clock changes. Then 20
  // asleep and two awake leave three.
  expect(shown()).toBe('00:25');
  sleep(20 * SECOND);
  await pass(2 * SECOND);
  expect(shown()).toBe('00:03');
  await pass(4 * SECOND);
  await solve();
});

// Six mistakes are kept. After two hours they are dropped, so one more is the first; after a
// minute by the cloud's clock it is the seventh, whatever the device's clock says.
test.each([
  ['an hour later mistakes are forgotten', 2 * HOUR, 0, undefined],
  ['a child who sets the device’s clock has them count', 60 * SECOND, 2 * HOUR, '04:59'],
])('%s', async (_what, ago, change, expected) => {
  await storage.setItem('plumgroveWrongAnswers', JSON.stringify({ wrong: 6, until: cloudNow() - ago }));
  setClock(change);
  await ask(appOnDevice());
  await pass(SECOND);
  await fail(1);
  expect(shown()).toBe(expected);
});

// The kept end is cut to what the count allows: nine mistakes give five minutes at most, even
// where the end lies an hour ahead.
test.each([
  ['goes on', 3, 20 * SECOND, '00:20'],
  ['is over', 9, -HOUR, undefined],
  ['ends in five minutes at the latest', 9, HOUR, '05:00'],
])('after a new start the pause %s', async (_how, wrong, left, expected) => {
  await storage.setItem('plumgroveWrongAnswers', JSON.stringify({ wrong, until: cloudNow() + left }));
  await ask(appOnDevice());
  expect(shown()).toBe(expected);
  await pass(301 * SECOND);
  await solve();
});
