/*
 * Starts the app under many conditions and checks which screen it comes to: as different people,
 * with storage or network missing, with a service that is silent, and with a message or link to
 * follow. Several tests first open the app normally, then prepare the page or the cloud and
 * reload, because the condition has to be there before the start that is tested. Most end with a
 * wait for a route.
 */
import { openApp } from './browser';

test.each([
  [undefined, 'LoginMain'],
  ['mum@plumgrove.test', 'KidHome'],
  ['dad@plumgrove.test', 'UserAgreement'],
  ['teacher@plumgrove.test', 'KidHome'],
  ['lok', 'KidHome'],
])('%s is led to %s', async (as, route) => {
  const app = await openApp({ as, clock: true });
  await app.arriveAt(route);
});

/**
 * Gives source text and not a function, because it is pasted into the scripts below, which run in
 * the page. In the first case reading localStorage throws already; in the second only writing
 * does.
 */
const refuse = (name: string) => `() => { throw new DOMException('', '${name}'); }`;
test.each([
  ['bars its storage', `Object.defineProperty(window, 'localStorage', { get: ${refuse('SecurityError')} })`],
  ['is full', `Storage.prototype.setItem = ${refuse('QuotaExceededError')}`],
])('on a device that %s a parent signs in all the same', async (_, script) => {
  const app = await openApp({ language: 'english', clock: true });
  // An init script runs before the scripts of the page, but from the next load on, hence the
  // reload.
  await app.page.addInitScript(script);
  await app.page.reload();
  await app.arriveAt('LoginMain');
  const [name, password] = await app.page.getByRole('textbox').all();
  await name.fill('mum@plumgrove.test');
  await password.fill('plum1234');
  // Both wordings will do: the language chosen at the opening may not outlast a reload without
  // storage.
  await app.tap(app.page.getByRole('button', { name: /^(Login|登入)$/ }));
  await app.arriveAt('KidHome');
});

test('a child who has been at the challenge station is asked who watches along', async () => {
  const app = await openApp({ as: 'mei', device: 'tabletAcross', language: 'english', clock: true });
  await app.arriveAt('KidHome');
  await app.page.evaluate(() => {
    globalThis.plumgrove.put({ godotInited: true });
    globalThis.plumgrove.restart();
  });
  await app.tap(app.page.getByRole('button', { name: 'Self-Directed Learning (Child-Only Mode)' }));
  await app.arriveAt('ChildHome');
  // If no such request was sent, find gives undefined and the comparison fails, so this also
  // proves that the choice was reported.
  expect(app.cloud.seen.find(({ path }) => path === '/user_join_log/add')?.fields.is_join).toBe('N');
});

test('a sign-in that has ended leads to the sign-in screen without a word', async () => {
  const app = await openApp({ as: 'mei', clock: true });
  app.cloud.fail({ path: '/user/get', how: { result: 24 } });
  await app.page.reload();
  await app.arriveAt('LoginMain');
  // count() looks once and doesn't wait, so an alert that comes a little late would be missed
  // without this.
  await app.settle();
  await expect(app.page.getByRole('alert').count()).resolves.toBe(0);
});

test('a version service that says nothing holds nobody up', async () => {
  const { page, cloud, arriveAt } = await openApp({ as: 'mum@plumgrove.test' });
  const path = '/api/common/get_config';
  // This promise is never fulfilled, so the answer stays out for good and the request remains
  // open.
  cloud.fail({ path, how: 'late', until: new Promise(() => undefined) });
  const givenUp = jest.fn();
  // requestfailed also fires when a page aborts its own request. The app must reach the home
  // without giving the question up, and the listener has to be in place before the reload.
  page.on('requestfailed', (request) => request.url().endsWith(path) && givenUp());
  await page.reload();
  await arriveAt('KidHome');
  expect(givenUp).not.toHaveBeenCalled();
});

test('a push message opens its course, and a link its resource, whatever signs their words hold', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  await app.see('What we learn with our teachers.');
  // The signs are those that addresses give a meaning to. "% m" is no valid escape, so decoding
  // this title without having encoded it would throw.
  const title = 'Ready? 50% & more = fun';
  await app.page.evaluate((said) => {
    // The message is addressed to whoever is signed in, with the id turned into a string like the
    // other values.
    const { id } = globalThis.plumgrove.state.asyncStorage;
    const data = { course_id: '3', course_name: 'Plums & more?', user_id: String(id), message_id: '1' };
    globalThis.plumgrove.receive({ id: 'm1', title: said, body: 'a?b&c=d%', data });
  }, title);
  await app.see(title);
  await app.tap('Open the course');
  await app.arriveAt('KidHome2');
  await app.see('Plums & more?');
});

test('a link that comes before the sign-in shows what it leads to, and opens it afterwards', async () => {
  const app = await openApp({ language: 'english', clock: true });
  const { page, cloud } = app;
  await app.arriveAt('LoginMain');
  const song = [...cloud.world.resources.values()].find(({ type }) => type === 'song_english');
  await page.evaluate(
    (id) => globalThis.plumgrove.takeLink(`https://plumgrove.test/hk/resource/${id}/?utm_source=mail&a=%3F`),
    song?.id,
  );
  // This Login lies in the page that the link shows inside the frame; it leads to the app's own
  // form, whose Login is tapped further down.
  await app.tap(page.frameLocator('iframe').getByText('Login', { exact: true }));
  const [name, password] = await page.getByRole('textbox').all();
  await name.fill('mum@plumgrove.test');
  await password.fill('plum1234');
  await app.tap(page.getByText('Login', { exact: true }));
  await app.arriveAt('KTVPlayer');
});

test('a start that finds no network goes on by itself once there is one', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  await app.arriveAt('KidHome');
  await page.addInitScript(
    'Object.defineProperty(navigator, "onLine", { get: () => globalThis.isBack ?? false })',
  );
  // After this load onLine reads isBack afresh at every look, and answers false as long as nobody
  // has set it.
  await page.reload();
  await app.see('Unable to get the Internet connection, retrying...');
  // The value is set before the event, so a listener that looks at onLine finds true.
  await page.evaluate('isBack = true; dispatchEvent(new Event("online"))');
  await app.arriveAt('KidHome');
});

test('whoever waits long for the first start sees that something moves', async () => {
  const app = await openApp();
  const { page } = app;
  await app.arriveAt('LoginMain');
  // A handler that neither answers nor continues a request leaves it hanging, so the scripts don't
  // arrive and the logo has to move without them.
  await page.route('**/*.js', () => undefined);
  // The load event can't come while scripts hang, so the reload is waited for only until the new
  // document has begun.
  await page.reload({ waitUntil: 'commit' });
  const logo = page.locator('.logo');
  await app.until(() => logo.evaluate((it) => getComputedStyle(it).transform !== 'none'), 'the logo to move');
});
