import { DONE, NO_ANSWER } from '../api/ask';
import { App } from './App';
import { keepUpToDate, tellNewDays } from './standing';
import { waits } from './waits';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-03T23:50:00+08:00') }));
afterEach(() => jest.useRealTimers());

test('a screen that stays in view asks again until something comes, and when a new day begins', async () => {
  const app = new App();
  const ask = jest.fn(async () => ({ result: DONE, data: undefined }));
  const endDays = tellNewDays(app);
  const end = keepUpToDate({ app, isOnTop: () => true }, 'lessons', ask);
  const pass = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * waits.othersChange);
  await pass(5);
  expect(ask).not.toHaveBeenCalled();
  await pass(10);
  expect(ask).toHaveBeenCalledTimes(1);

  const wake = () => {
    app.setState({ appState: 'background' });
    app.setState({ appState: 'active' });
  };
  ask.mockResolvedValue({ result: NO_ANSWER, data: undefined });
  wake();
  await pass(5);
  expect(ask.mock.calls.length).toBeGreaterThan(6);
  ask.mockResolvedValue({ result: DONE, data: undefined });
  await pass(2);
  ask.mockClear();
  await pass(20);
  expect(ask).not.toHaveBeenCalled();
  end();
  endDays();
  expect(jest.getTimerCount()).toBe(0);
});
