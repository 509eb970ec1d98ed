import { setTimeout as pause } from 'node:timers/promises';
import type { Fault } from '../cloud';
import { rulesOf } from '../src/app/routes';
import { signal } from '../src/testing/signal';
import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name });
const goBack = ({ page }: AppPage) => page.evaluate(() => history.back());

test('a child who has chosen the station stays there, though it comes late or not at all', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, asksFirst: true });
  const refusal = signal();
  await app.page.route(/beyondHome-/, (route) => refusal.given.then(() => route.abort()));
  await app.tap(button(app, /^Challenge/));
  await app.arriveAt('GodotWebView');
  await goBack(app);
  await app.pass(1000);
  expect(await app.route()).toBe('GodotWebView');
  refusal.give();
  await app.tap(button(app, 'Home'));
  await app.see('Parental Identification');
  expect(await app.route()).toBe('GodotWebView');
  // The browser notes what hasn't come.
  app.errors.length = 0;
});

const SECONDS = 12;
const HOWS: Fault['how'][] = ['late', 'minus', 'broken', 'lost', 'html'];
const PATHS = ['/user/get', '/course/get', '/course/get_menu', '/main/get_full_info', '/user_join_log/add'];
const LINKS = ['https://plumgrove.test/hk/course/120', 'https://plumgrove.test/resource/1202'];
const oneOf = <T>(choice: readonly T[]): T => choice[Math.floor(Math.random() * choice.length)];

/** What a child, a bad network and the world outside do, each as often as it stands here. */
const whims: ((app: AppPage) => unknown)[] = [
  ...Array(7).fill(tapSomething),
  goBack,
  goBack,
  ({ page }) => page.reload({ waitUntil: 'commit' }),
  ({ page }) => page.evaluate((url) => globalThis.plumgrove.takeLink(url), oneOf(LINKS)),
  ({ page }) => page.clock.fastForward(Math.random() * 8 * 3_600_000),
  (app) => app.pass(Math.random() * 6000),
  ({ cloud }) => cloud.fail({ path: oneOf(PATHS), how: oneOf(HOWS), ms: Math.random() * 3000, times: 1 }),
];
/** Digits are left alone: a right answer would be one. */
async function tapSomething({ page }: AppPage): Promise<void> {
  const buttons = await page.getByRole('button', { name: /\D/ }).all();
  if (buttons.length) await oneOf(buttons).tap({ timeout: 500, force: true });
}
/** The parents’ side lies open, or the family has been signed out. */
async function isAcross({ page }: AppPage): Promise<boolean> {
  const place = await page.evaluate(() => {
    const { state } = globalThis.plumgrove;
    const questions = ['InitOption', 'ParentAge', 'ParentUnlocker'];
    const isAsked = state.dialogs.some(({ name }) => questions.includes(name));
    return state.isLogoUp || isAsked ? undefined : state.currentScreen;
  });
  const { side, isStart } = rulesOf(place ?? 'Router');
  return !side && !isStart;
}
/** What has just been decided is drawn a moment later, and a page that is being loaded says nothing. */
async function staysAcross(app: AppPage): Promise<boolean> {
  const isOut = () => isAcross(app).catch(() => false);
  if (!(await isOut())) return false;
  await pause(1500);
  return isOut();
}

test('whatever a child taps, and whatever comes late or never, the parents’ side stays closed', async () => {
  const app = await openApp({
    as: 'mei',
    language: 'english',
    clock: true,
    asksFirst: true,
    device: 'tablet',
  });
  const entry = app.page.url();
  await app.page.route(/(beyondHome|questions|ParentalGate)-/, async (route) => {
    await pause(Math.random() * 2000);
    await (Math.random() < 0.2 ? route.abort() : route.continue()).catch(() => undefined);
  });
  const done: string[] = [];
  for (const end = Date.now() + SECONDS * 1000; Date.now() < end; ) {
    const whim = oneOf(whims);
    done.push(`${whim}`);
    // Whoever has left the app comes in again.
    if (app.page.url() !== entry) await app.page.goto(entry).catch(() => undefined);
    await Promise.resolve(whim(app)).catch(() => undefined);
    if (await staysAcross(app)) throw new Error(done.slice(-9).join('\n'));
  }
  // What is still on its way would be noted later.
  await app.page.close();
  app.errors.length = 0;
});
