/*
 * Checks what a family meets on the home screen: categories, bookmarks, notices, the way back, and
 * pictures when the network fails. Each test opens an app of its own and, where it needs a fault
 * or other data, sets that up in the cloud or the browser before the step concerned. The tests
 * that cut pictures off empty app.errors as their last step, because those entries are expected
 * there.
 */
import { openApp } from './browser';

test('mum looks through the categories and keeps a resource for later', async () => {
  const app = await openApp({
    as: 'mum@plumgrove.test',
    device: 'phone360',
    language: 'english',
    clock: true,
  });
  const { page, cloud } = app;
  await app.tap('More');
  await app.tap(page.getByRole('tab', { name: 'Story forest' }));
  await app.see('Sit under a tree and hear a story.');
  await app.see('More');

  const bookmark = page.getByRole('checkbox', { name: /^Bookmark/, checked: false });
  // The fault is good for one request, so the first tap fails and Retry succeeds.
  cloud.fail({ path: '/user_favourite/add', how: 'minus', times: 1 });
  await app.tap(bookmark);
  await app.tap(page.getByRole('button', { name: 'Retry' }));
  const added = () => cloud.seen.filter(({ path }) => path === '/user_favourite/add');
  // The cloud notes the failed request as well as the repeated one, which makes two.
  await app.until(async () => added().length === 2, 'the bookmark');
  const { id } = await page.evaluate(() => globalThis.plumgrove.state.asyncStorage);
  // Bookmarks are kept under the user's id as a string. Without an entry the list is empty, and
  // the check fails plainly instead of breaking on the spread.
  expect([...(cloud.world.bookmarks.get(`${id}`) ?? [])]).toContain(added()[0].fields.res_id);

  await page.evaluate(() => globalThis.plumgrove.setState({ language: 'cn' }));
  await app.see('选择类别');
});

test('the news opens on top, leads to a course, and closes when the device turns', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page, cloud } = app;
  const news = page.getByRole('button', { name: 'News' });
  const unread = page.getByRole('tab', { name: 'Unread(4)' });
  // Nothing that somebody has written into a notice runs.
  cloud.world.news[0].content.english += `<script>parent.postMessage('https://stranger.test/', '*')</script>`;
  await app.see('What we learn with our teachers.');
  await app.tap(news);
  await app.see(unread);
  // The page of the notice has no clock that could be told to run.
  await page.frameLocator('iframe').locator('a').dispatchEvent('click');
  await app.see(page.getByText(/example\.org/));
  // count() doesn't wait. It can be trusted to find a message here because the question about the
  // notice's link is already on the screen, so the notice has been loaded.
  expect(await page.getByText('stranger.test').count()).toBe(0);
  await app.tap(page.getByRole('button', { name: 'No', exact: true }));

  await page.setViewportSize({ width: 844, height: 390 });
  await app.until(async () => !(await unread.isVisible()), 'the news to close');

  await app.tap(news);
  await app.tap(page.getByRole('button', { name: /^Next/ }));
  await app.see(page.getByRole('heading', { name: 'Happy eyes' }));
  await app.tap(page.getByRole('button', { name: /^Next/ }));
  await app.tap(page.getByRole('button', { name: /^Enter "/ }));
  await app.arriveAt('KidHome2');
  await app.until(async () => !(await unread.isVisible()), 'the news to close');
});

test('back closes the open categories first, then asks before it leaves', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  // Returns before the app has reacted, so something visible has to be awaited after the first
  // step back and before the second.
  const back = () => app.page.evaluate(() => history.back());
  await app.tap('More');
  await app.see('HIDE');
  await back();
  await app.see('More');
  await back();
  await app.tap(app.page.getByRole('button', { name: 'Cancel' }));
  expect(await app.route()).toBe('KidHome');
});

test('another category begins at its top', async () => {
  const app = await openApp({
    as: 'mum@plumgrove.test',
    device: 'phone360',
    language: 'english',
    clock: true,
  });
  const { page } = app;
  // Scrolls down to the fifth entry first. From the top, the test would pass even if the new
  // category took over the old scroll position.
  await (await app.see(page.getByRole('button', { name: /^5\. / }))).scrollIntoViewIfNeeded();
  await app.tap(page.getByRole('tab', { name: 'Summer week' }));
  const banner = await app.see('Five days, five mornings of fun.');
  await app.settle();
  // A list that had kept its position would have the banner above the screen or near its upper
  // edge. A banner without a box gives undefined, which fails too.
  expect((await banner.boundingBox())?.y).toBeGreaterThan(100);
});

test('without a network no picture shows the sign for a broken one, and parents are asked all the same', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  await app.see('What we learn with our teachers.');
  await app.settle();
  // By now it has begun to fetch what may be opened from here.
  await app.settle();
  await page.context().setOffline(true);
  await app.tap(page.getByRole('tab', { name: 'Setting' }));
  await app.see('Wing');
  // A naturalWidth of 0 means that no picture is there, either because it failed or because it is
  // still loading. That is why the count is polled and not read once.
  const broken = () =>
    page
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) => all.filter((one) => !one.naturalWidth).length);
  await app.until(async () => (await broken()) === 0, 'whole pictures');
  await app.tap(page.getByRole('button', { name: /^Time Setting/ }));
  await app.see(page.getByText(/\d x \d/));
  // The browser says of each file that it didn't come.
  app.errors.length = 0;
});

test('a picture whose answer got lost comes a moment later', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  await app.started();
  // Addresses that have been refused once. The first request for a picture is broken off; the next
  // one for the same address finds it here and passes through. The whole address counts, so
  // another query string would make it a new picture.
  const lost = new Set<string>();
  await page.route(/\.(png|jpe?g|svg)(\?|$)/, (route) => {
    const address = route.request().url();
    if (lost.has(address)) return route.fallback();
    lost.add(address);
    return route.abort();
  });
  await app.open('KidHome2', { courseId: '110', courseName: 'Story forest' });
  // Takes the src attribute as written, while lost holds full request addresses. A picture can
  // therefore only match if its src is absolute.
  const shown = () =>
    page
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) =>
        all.filter((one) => one.naturalWidth).map((one) => `${one.getAttribute('src')}`),
      );
  await app.until(
    async () => (await shown()).some((address) => lost.has(address)),
    'a picture that got lost',
  );
  app.errors.length = 0;
});

test.each(['mum@plumgrove.test', 'teacher@plumgrove.test'])(
  '%s sees whole lessons on a phone held across',
  async (as) => {
    const app = await openApp({ as, device: 'phoneAcross', language: 'english', clock: true });
    const { page } = app;
    const card = await (await app.see(page.getByRole('button', { name: /^1\. / }))).boundingBox();
    const tabBar = await page.getByRole('tab', { name: 'Courses' }).boundingBox();
    // The lower edge of the card may touch the tab bar but not pass it: a card at 60 with a height
    // of 200 ends at 260, which fits a bar at 260 and not one at 259.
    expect((card?.y ?? 0) + (card?.height ?? 0)).toBeLessThanOrEqual(tabBar?.y ?? 0);
  },
);
