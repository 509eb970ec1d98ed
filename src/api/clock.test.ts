/*
 * Runs account requests against a simulated cloud whose clock can differ from the device's, and
 * checks when a refusal leads to asking for the time and what the caller hears. The correction in
 * clock.ts is shared by all three tests and nothing here resets it, so the one that moves it comes
 * last.
 */
import { createCloud } from '../../cloud';
import { App } from '../app/App';
import { connect } from '../testing/appInCloud';
import { fetchAccount, requestReset } from './account';
import { NO_ANSWER, WRONG_CLOCK } from './ask';

const HOUR = 3_600_000;

/** A device whose clock is so many hours behind. */
function deviceBehind(hours: number) {
  // The cloud's clock is shifted, not the device's: 3 puts the cloud three hours ahead, -11 / 60
  // eleven minutes behind.
  const cloud = createCloud({ now: () => Date.now() + hours * HOUR });
  connect(cloud);
  const app = new App();
  const ask = async () => (await fetchAccount(app, 'nobody')).result;
  const requests = (end: string) => cloud.seen.filter(({ path }) => path.endsWith(end)).length;
  const questions = () => requests('/server/time');
  return { app, ask, questions, requests };
}

/** The cloud has understood, and knows nobody. */
const UNKNOWN = 21;

test('whoever is refused though the clock is right hears nothing of it', async () => {
  const { app, ask } = deviceBehind(0);
  app.setState({ appSecret: { ...app.state.appSecret, hk: 'another' } });
  expect(await ask()).toBe(NO_ANSWER);
});

test('a clock that is a little off sends nothing twice where a connection broke off and asked once more by itself', async () => {
  const { app, requests } = deviceBehind(-11 / 60);
  const deliver = globalThis.fetch;
  globalThis.fetch = (async (url: string, request: RequestInit) => {
    await deliver(url, request);
    return deliver(url, request);
  }) as typeof fetch;
  // Eleven minutes exceed the five that clock.set tolerates, so a refusal here could lead to
  // another try. One post delivered twice makes 2 requests; a retry would make 4.
  expect((await requestReset(app, { input: 'mum', email: 'mum', tel: '' })).result).toBe(NO_ANSWER);
  expect(requests('/user/send_reset')).toBe(2);
});

test('a clock that a child has turned back keeps nobody out: the cloud is asked for its time once', async () => {
  const { app, ask, questions } = deviceBehind(3);
  expect(await Promise.all([ask(), ask(), ask()])).toEqual([UNKNOWN, UNKNOWN, UNKNOWN]);
  expect([await ask(), questions()]).toEqual([UNKNOWN, 1]);
  // The clock has been corrected by now, so a refusal for the wrong key reads as WRONG_CLOCK, not
  // NO_ANSWER as in the first test.
  app.setState({ appSecret: { ...app.state.appSecret, hk: 'another' } });
  expect(await ask()).toBe(WRONG_CLOCK);
});
