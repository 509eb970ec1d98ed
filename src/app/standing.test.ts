/*
 * Runs `keepUpToDate` and `tellNewDays` on fake time and counts how often `ask` is called. Each
 * test changes the app's state or moves the clock, lets time pass and reads the mock's calls. The
 * endings stop the timers, and the first test checks that none is left.
 */
import { DONE, NO_ANSWER, type Reply } from '../api/ask';
import { goOn } from '../ui/goingOn';
import { App } from './App';
import { keepUpToDate, tellNewDays } from './standing';
import { waits } from './waits';

// Ten minutes before midnight at +08:00, so that the first test crosses into a new day.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-03T23:50:00+08:00') }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const outage = { result: NO_ANSWER, data: undefined };
const done = { result: DONE, data: undefined };

test('a screen that stays in view asks ever more rarely until something comes, and when a new day has begun', async () => {
  // Each pause is as long as the middle one.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const app = new App();
  const ask = jest.fn(async () => done);
  const endDays = tellNewDays(app);
  const end = keepUpToDate({ app, isOnTop: () => true }, 'lessons', ask);
  const pass = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * 60_000);
  // 23:50 plus 9 is 23:59, still the old day; 8 more make 00:07, past midnight, the extra second
  // and half of `waits.newDayIsAsked`.
  await pass(9);
  expect(ask).not.toHaveBeenCalled();
  await pass(8);
  expect(ask).toHaveBeenCalledTimes(1);

  const wake = () => {
    app.setState({ appState: 'background' });
    app.setState({ appState: 'active' });
  };
  ask.mockResolvedValue(outage);
  wake();
  await pass(3);
  const inThreeMinutes = ask.mock.calls.length;
  expect(inThreeMinutes).toBe(5);
  await pass(60);
  expect(ask.mock.calls.length - inThreeMinutes).toBe(7);
  ask.mockClear();
  // The first tap asks and sets `askedAt` to now, so the second finds `isLongAgo` false and does
  // nothing.
  goOn();
  goOn();
  expect(ask).toHaveBeenCalledTimes(1);
  await pass(2);
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockResolvedValue(done);
  await pass(5);
  ask.mockClear();
  await pass(60);
  expect(ask).not.toHaveBeenCalled();
  end();
  endDays();
  expect(jest.getTimerCount()).toBe(0);
});

test('what is missing is asked for again, though just now that can’t be', async () => {
  const app = new App();
  const ask = jest.fn(async (): Promise<Reply | undefined> => outage);
  const end = keepUpToDate({ app, isOnTop: () => true }, undefined, ask);
  const comeBack = () => {
    app.setState({ appState: 'background' });
    app.setState({ appState: 'active' });
  };
  jest.setSystemTime(Date.now() + 2 * waits.othersChange);
  comeBack();
  await jest.advanceTimersByTimeAsync(10_000);
  // A child is being greeted.
  ask.mockResolvedValueOnce(undefined).mockResolvedValue(done);
  comeBack();
  // Wipes the call just made from the count but keeps the resolved values. The undefined reply has
  // left `isMissing` true, so one more call follows, and its `done` ends the series.
  ask.mockClear();
  await jest.advanceTimersByTimeAsync(60 * waits.othersChange);
  expect(ask).toHaveBeenCalledTimes(1);
  end();
});

test('phones that have lost the cloud together don’t come back together', async () => {
  const app = new App();
  const endings: (() => void)[] = [];
  const asked = Array.from({ length: 20 }, () => {
    const ask = jest.fn(async (): Promise<Reply> => outage);
    endings.push(keepUpToDate({ app, isOnTop: () => true }, undefined, ask));
    return ask;
  });
  jest.setSystemTime(Date.now() + 2 * waits.othersChange);
  app.setState({ isNetworkConnected: false });
  app.setState({ isNetworkConnected: true });
  // Pauses spread from 0.75 to 1.25 times `othersChange`: at 1.1 some phones have asked once more
  // and others not, hence two different counts.
  await jest.advanceTimersByTimeAsync(1.1 * waits.othersChange);
  for (const end of endings) end();
  const rounds = asked.map(({ mock }) => mock.calls.length);
  expect(new Set(rounds).size).toBe(2);
});
