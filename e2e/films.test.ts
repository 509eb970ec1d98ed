/*
 * Plays a film from the local cloud in the embedded player and judges it by the video element
 * itself: its time, its width, and whether it is paused or ended. The tests cover turning and
 * leaving, reaching the end in two ways, and a first answer that is held back. Each one opens the
 * player by its route name, with an address that can only be built once the app is running.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';

/**
 * The cloud's address is read from a meta tag of the page, so the app has to be open before this
 * is called.
 */
const filmOf = async ({ page }: AppPage) =>
  `http://${await page.locator('meta[name=plumgrove-cloud]').getAttribute('content')}/media/films/frog-english.mp4`;

test('a film plays on while it goes into full screen, is turned and comes back, and is silent once left', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  const film = () =>
    page.evaluate(() => {
      const element = document.querySelector('video') as HTMLVideoElement & { mark?: boolean };
      const { currentTime, paused, clientWidth, mark } = element;
      // Set after the old value has been read: the first call gives isSame as undefined, later
      // ones as true. A new element put in place of this one would carry no mark, so isSame: true
      // proves that the film was never rebuilt.
      element.mark = true;
      const isSeen = element.checkVisibility({ opacityProperty: true });
      return { currentTime, paused, clientWidth, isSeen, isSame: mark };
    });
  const playsPast = async (seconds: number) => {
    await app.until(async () => (await film()).currentTime > seconds, `second ${seconds} of the film`);
    return film();
  };
  await app.open('EmbeddedVideoPlayer', { video: await filmOf(app), isCourseware: false, hasOnEnd: false });
  await app.see(page.getByLabel('Leave'));
  const start = await playsPast(0.5);

  await page.setViewportSize({ width: 844, height: 390 });
  // Waits for a time beyond the one read before the turn, since a film that merely isn't paused
  // may still stand.
  const across = await playsPast(start.currentTime);
  expect(across).toMatchObject({ isSame: true, isSeen: true, paused: false, clientWidth: 844 });

  await app.tap(page.getByLabel('Full screen'));
  await app.until(() => page.getByLabel('Leave').isHidden(), 'the screen');
  const back = await playsPast((await film()).currentTime);
  expect(back).toMatchObject({ isSame: true, isSeen: true, paused: false });

  await page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
  await app.until(() => page.evaluate(() => !document.querySelector('video')), 'the film to go');
});

test('a film ends as usual when it is dragged to its end, and when it is sent forward just after it', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  await app.open('EmbeddedVideoPlayer', { video: await filmOf(app), hasOnEnd: false });
  const position = await app.see(page.getByRole('slider', { name: 'Position' }));
  /** The film lasts ten seconds, so one that starts over ends later. */
  const ends = async () => {
    const begun = Date.now();
    const isBack = () =>
      page.evaluate(() => {
        const film = document.querySelector('video');
        // A busy machine lets it run for a moment before it stands.
        return film?.paused === true && film.currentTime < 0.5;
      });
    await app.until(isBack, 'the end');
    expect(Date.now() - begun).toBeLessThan(8000);
  };
  await app.until(
    async () => (await position.getAttribute('aria-valuetext')) === '1 second of 10 seconds',
    'the film',
  );

  const { x, y, width, height } = (await position.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // From the middle of the slider to its right edge in twenty moves, so that the app sees a drag
  // and not one jump.
  await page.mouse.move(x + width, y + height / 2, { steps: 20 });
  await app.pass(300);
  await page.mouse.up();
  await ends();

  await app.tap(page.getByLabel('Play'));
  await position.press('End');
  await app.until(
    () => page.evaluate(() => document.querySelector('video')?.ended === true),
    'the last picture',
  );
  await app.tap(page.getByLabel('Forward 5 seconds'));
  await ends();
});

test('a film of which nothing comes can be tried again', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page, cloud } = app;
  let send = () => {};
  const until = new Promise<void>((done) => {
    // A promise runs its function at once, so send already holds the resolver when the cloud is
    // given the promise.
    send = done;
  });
  // Holds back one request only. The second try can therefore bring the film while the first is
  // still waiting.
  cloud.fail({ path: 'frog-english.mp4', how: 'late', until, times: 1 });
  await app.open('EmbeddedVideoPlayer', { video: await filmOf(app), hasOnEnd: false });
  await app.tap(page.getByLabel(/^There may be a problem/));
  await app.until(
    () => page.evaluate(() => (document.querySelector('video')?.currentTime ?? 0) > 0.5),
    'the film',
  );
  // Lets the held answer go once the film has played, as nothing else would settle the promise.
  send();
});
