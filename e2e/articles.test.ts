/*
 * Takes a parent through articles in the running app: once by taps from the first questions to a
 * badge, twice by opening an article directly and trying its film. Articles and films lie in
 * frames, so they are looked for through frame locators, while questions, buttons and the route
 * belong to the page itself.
 */
import { openApp } from './browser';

test('dad reads an article, answers its question, and finds its badge', async () => {
  const app = await openApp({ as: 'dad@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  // A plain string matches any part of a button's name, whatever its case, and the first visible
  // match is tapped.
  const press = (name: string | RegExp) => app.tap(page.getByRole('button', { name }));
  await press('I have read and accept');
  await press('I have read and accept');
  await press('No, thank you');
  await press('School for parents');
  await press('2. Say what you see');
  await app.see(page.frameLocator('iframe').getByText('Then wait'));

  const right = await app.see(page.getByRole('radio', { name: 'Count slowly to five' }));
  await right.scrollIntoViewIfNeeded();
  // Scrolling may leave things moving; settling lets two seconds of the app's time pass and waits
  // for open requests before the touch.
  await app.settle();
  await app.tap(right);
  await press('Yes');
  await app.see('(Correct Answer)');
  await press('Back');
  await app.arriveAt('ParentsHome2');
  await press('Reading Record');
  const badge = page.getByRole('img', { name: 'Say what you see' });
  // The badge's name alone doesn't tell whether it is won; the picture's file does.
  expect(await (await app.see(badge)).getAttribute('src')).toContain('won.png');
});

test('on Android a film in an article plays in the app’s own player', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', os: 'android', clock: true });
  await app.started();
  const article = { menuId: '20', title: '', resourceId: '2002', resourceTitle: 'It’s raining' };
  await app.open('ArticleContent', article);
  const film = await app.see(app.page.frameLocator('iframe').locator('video'));
  // With "void" the call returns at once; otherwise evaluate would wait for the promise of play().
  await film.evaluate((video: HTMLVideoElement) => void video.play());
  await app.arriveAt('AVPlayerWithDownload');
});

test('a film of another host plays in its place in an article, and leads nowhere', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  await app.started();
  const article = { menuId: '20', title: '', resourceId: '2001', resourceTitle: 'An empty box' };
  await app.open('ArticleContent', article);
  // Counted from zero, so this is the page's second frame, beside the first and not inside it.
  const film = page.frameLocator('iframe').nth(1);
  await app.see(film.locator('video'));
  const { width = 0, height = 0 } = (await page.locator('iframe').nth(1).boundingBox()) ?? {};
  // One decimal means less than 0.05 away: 320 by 200 passes, 16 by 9 with its 1.78 doesn't. A
  // frame without a box gives 0 / 0, which fails too.
  expect(width / height).toBeCloseTo(1.6, 1);
  await film.getByText('Bus').click();
  // Gives a new page or another address in the frame time to appear, before the next lines make
  // sure that neither did.
  await app.pass(1000);
  expect(page.context().pages()).toHaveLength(1);
  expect(await film.locator('video').count()).toBe(1);
  app.errors.length = 0;
});
