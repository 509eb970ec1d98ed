/*
 * Drives the app through its tab bar, round menu, drawer and back button, and judges each step by
 * the route reached or by what is visible. Each test opens an app of its own for a chosen member,
 * and its steps build on each other, since every tap starts from the page the one before led to.
 */
import { openApp } from './browser';

// The first cell of a row is the member, and the others pair a tab's title with the route it must
// lead to. Only the member's name goes into the test's title.
test.each([
  ['dad@plumgrove.test', ['親子課程', 'ParentsHome'], ['金幣記錄', 'Coin'], ['程式設置', 'Setting']],
  [
    'mum@plumgrove.test',
    ['實時課堂', 'ZoomList'],
    ['獎勵活動', 'AwardActivity'],
    ['程式設置', 'Setting'],
    ['學習資源', 'KidHome'],
  ],
  ['mei', ['獎勵活動', 'AwardActivity'], ['學習資源', 'KidHome'], ['程式設置', 'Setting']],
  ['yan', ['我的最愛', 'Bookmark'], ['學習歷程', 'Achievement'], ['學習資源', 'KidHome']],
])('%s finds the way with the tab bar', async (as, ...items) => {
  const app = await openApp({ as, clock: true });
  // No row begins with Coin, so the first arrival can't be met by the page that was open already.
  await app.open('Coin');
  for (const [title, route] of items) {
    await app.tap(app.page.getByRole('tab', { name: title }));
    await app.arriveAt(route);
  }
});

test('what has no place on the tab bar opens from its round menu', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  await app.started();
  await app.tap(app.page.getByRole('button', { name: 'More functions' }));
  await app.tap(app.page.getByRole('menuitem', { name: 'Bookmarks' }));
  await app.arriveAt('Bookmark');
});

test('mum changes to her child and signs out from the drawer', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', clock: true });
  const { page } = app;
  await app.arriveAt('KidHome');
  await app.tap(page.getByRole('button', { name: '切換家庭成員' }));
  // On her own side she is known, however long the cards have been lying there.
  await app.sleep(120_000);
  await app.tap(page.getByRole('button', { name: '3.Mei' }));
  await app.until(
    () => page.evaluate(() => globalThis.plumgrove.state.asyncStorage.first_name === 'Mei'),
    'Mei',
  );
  // The name alone would also change if she had become the child; she must look at Mei's side and
  // still count as a parent.
  await app.until(() => page.evaluate(() => globalThis.plumgrove.state.isParent), 'a parent');
  await app.arriveAt('KidHome');
  await app.tap(page.getByRole('button', { name: '選單' }));
  await app.tap(page.getByRole('menuitem', { name: '登出' }));
  await app.tap(page.getByRole('button', { name: '是', exact: true }));
  await app.arriveAt('LoginMain');
});

test('a menu that does not come can be asked for again', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test' });
  const { page } = app;
  await page.route('**/Menu-*.js', (route) => route.abort());
  await app.arriveAt('KidHome');
  await page.evaluate(() => globalThis.plumgrove._drawer?.open());
  const again = await app.see(page.getByRole('button', { name: '重試' }));
  // The block has to go before the second tap, or the new request would be aborted like the first.
  await page.unroute('**/Menu-*.js');
  await app.tap(again);
  await app.see(page.getByRole('menuitem', { name: '登出' }));
  app.errors.length = 0;
});

test("the browser's back button leads where the app's does, and never out of child mode", async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, os: 'android' });
  const back = () => app.page.evaluate(() => history.back());
  await app.arriveAt('KidHome');
  for (const route of ['Support', 'AwardActivity', 'ParentsHome'] as const) {
    await app.open(route);
    await app.arriveAt(route);
    await app.settle();
    await back();
    await app.arriveAt('KidHome');
  }
  await app.open('Setting');
  await app.tap('LANGUAGE');
  const picker = app.page.getByText('Please choose');
  await app.see(picker);
  await back();
  // A back that closed the picker and the settings together would pass here too, so the route is
  // checked right after.
  await app.until(async () => !(await picker.count()), 'the settings alone');
  expect(await app.route()).toBe('Setting');
  await app.open('ChildHome');
  await app.arriveAt('ChildHome');
  // Once isn't enough: a way out that opens only at the second or third press would go unnoticed.
  for (let times = 0; times < 3; times++) {
    await back();
    await app.pass(1000);
  }
  await app.arriveAt('ChildHome');
});

test('fifty openings leave nothing on the page', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', clock: true });
  await app.arriveAt('KidHome');
  await app.settle();
  const openAndClose = async () => {
    await app.page.evaluate(() => globalThis.plumgrove.open('Support'));
    await app.pass(400);
    await app.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
    await app.pass(400);
  };
  const count = async () => {
    await app.settle();
    return app.page.evaluate(() => document.querySelectorAll('*').length);
  };
  // What the first opening adds for good, such as styles or containers, belongs to the starting
  // count and not to the growth.
  await openAndClose();
  const before = await count();
  for (let times = 0; times < 50; times++) await openAndClose();
  // One element left behind by each opening is enough to fail: from 800 the count would reach 850,
  // which isn't less than 800 + 50.
  expect(await count()).toBeLessThan(before + 50);
});

test('a hasty second tap on "Back" opens nothing on the home below', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page } = app;
  await app.open('KidHome2', { courseId: '3', courseName: 'Plum Explorers' });
  await app.settle();
  // The place is measured before the first tap, because the button may be gone by the second,
  // which must still land on the same spot.
  const place = await (await app.see(page.getByRole('button', { name: 'Back' }))).boundingBox();
  for (const _tap of [1, 2]) await page.touchscreen.tap((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  await app.arriveAt('KidHome');
  await app.settle();
  expect(await page.getByRole('menuitem').filter({ visible: true }).count()).toBe(0);
});
