/*
 * Covers the ways into the app and out of it: signing in, trying again after a silent cloud,
 * taking up a new release and signing out in two windows. Faults are set on the cloud while the
 * app runs, and have to be lifted before a retry can succeed. Where a step loads the page anew,
 * what is seen afterwards rests on what the browser has kept.
 */
import type { Page } from 'playwright-core';
import { openApp } from './browser';

/** To the app that keeps the passwords, and back. */
const lookElsewhere = (page: Page) =>
  page.evaluate(() => {
    // The own property of the document hides the one it inherits. It must be configurable, or the
    // second round couldn't define it again. The event follows the change, so listeners read the
    // new value, and the page ends as visible.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('a parent signs in, and stays signed in when the app is opened again', async () => {
  const app = await openApp({ language: 'english', clock: true });
  await app.started();
  // Words about a field move nothing away from under a finger.
  await app.tap('Forgot password');
  await app.settle();
  // Fields of the sign-in screen may still be in the page, and tap and fill need exactly one
  // match.
  const field = app.page.getByRole('textbox').filter({ visible: true });
  await field.tap();
  await field.fill('mum@plumgrove');
  await app.tap(app.page.getByRole('button', { name: 'Back' }).last());
  await app.arriveAt('LoginMain');
  await app.settle();
  const [name, password] = await app.page.getByRole('textbox').all();
  await name.fill('mum@plumgrove.test');
  // The parent leaves between the two fields: the name typed before must outlast the absence and
  // the three seconds after it.
  await lookElsewhere(app.page);
  await app.pass(3000);
  await password.fill('plum1234');
  await app.tap(app.page.getByText('Login', { exact: true }));
  await app.see('What we learn with our teachers.');

  await app.page.reload();
  await app.see('What we learn with our teachers.');
});

test('a start without an answer from the cloud can be tried again', async () => {
  const app = await openApp({ device: 'tablet', os: 'android', as: 'mei', language: 'english', clock: true });
  app.cloud.fail({ path: '/user/get', how: 'minus' });
  await app.see('Timeout. Fail to get response');
  // Healed before the tap, or the retry would meet the same fault.
  app.cloud.heal();
  await app.tap(app.page.getByRole('button', { name: 'Retry' }));
  await app.see('What we learn with our teachers.');
});

test('a new release comes when a file of the old one has gone, and asks first whoever is writing', async () => {
  const app = await openApp({ language: 'english' });
  await app.arriveAt('LoginMain');
  await app.page.getByRole('textbox').first().fill('mum@plumgrove.test');
  await app.release('waysIn');
  // The answer names a far higher version and forces the update, the strongest reason to point to
  // a store; the count at the end must be 0 even so.
  app.cloud.fail({
    path: '/get_config',
    how: { result: 1, data: { current_version: '99.0.0', force_update: 'Y' } },
  });
  await app.tap('Guest Sign-up');
  const again = await app.see(app.page.getByRole('button', { name: 'Retry' }));
  // The wait for the load begins together with the tap, so a quick reload can't slip by unnoticed.
  await Promise.all([app.page.waitForEvent('load'), again.tap()]);
  await app.tap('Guest Sign-up');
  await app.arriveAt('RegNavigator');
  // Browsers never see a store.
  await app.pass(1000);
  expect(await app.page.getByText('App Store').count()).toBe(0);
  // Setting the length empties the same array that the app page holds, and drops the errors this
  // test has provoked.
  app.errors.length = 0;
});

test('whoever signs out in one window is signed out in the other, whatever lies open there', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  await app.started();
  // A page of the same context shares its storage and cookies, so the second window is signed in
  // as well.
  const other = await app.page.context().newPage();
  // The global is missing until the app has loaded there; the question mark turns that into
  // undefined, and until asks again.
  const route = () => other.evaluate(() => globalThis.plumgrove?.state.currentScreen);
  await other.goto(app.page.url());
  await app.until(async () => (await route()) === 'KidHome', 'the other window');
  await other.evaluate(() => globalThis.plumgrove.open('AccountList'));
  await other.getByText('mum@plumgrove.test').first().waitFor();
  await app.open('AccountList');
  await app.tap(app.page.getByRole('button', { name: 'Logout' }));
  await app.tap(app.page.getByRole('button', { name: 'Yes' }));
  await app.arriveAt('LoginMain');
  await app.until(async () => (await route()) === 'LoginMain', 'the other window');
  expect(await other.getByText('mum@plumgrove.test').count()).toBe(0);
});
