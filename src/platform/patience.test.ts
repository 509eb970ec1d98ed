/*
 * Checks with fake timers when `patience` aborts its signal, and that `end` leaves no timer
 * behind.
 */
import { patience } from './patience';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a transfer ends once nothing has moved for a minute, and never while something does', () => {
  const { signal, moved } = patience({ first: 20_000 });
  jest.advanceTimersByTime(19_000);
  for (let minute = 0; minute < 5; minute++) {
    moved();
    jest.advanceTimersByTime(54_000);
  }
  expect(signal.aborted).toBe(false);
  // The last round used up ten steps of 5 seconds, so 10 of the 60 seconds are left; the steps at
  // 290 and 295 seconds take those.
  jest.advanceTimersByTime(7000);
  expect(signal.aborted).toBe(true);
});

test('the time that a device has slept doesn’t count: it wakes with whatever was due', () => {
  const { signal, end } = patience();
  jest.advanceTimersByTime(30_000);
  jest.setSystemTime(Date.now() + 3_600_000);
  // The hour costs one step: of 30 seconds, 25 remain.
  jest.advanceTimersToNextTimer();
  expect(signal.aborted).toBe(false);
  end();
  expect(jest.getTimerCount()).toBe(0);
});
