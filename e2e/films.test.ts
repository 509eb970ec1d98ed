import { openApp } from './browser';

test('a film plays on while it goes into full screen, is turned and comes back, and is silent once left', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  const film = () =>
    page.evaluate(() => {
      const element = document.querySelector('video') as HTMLVideoElement & { mark?: boolean };
      const { currentTime, paused, clientWidth, mark } = element;
      element.mark = true;
      const isSeen = element.checkVisibility({ opacityProperty: true });
      return { currentTime, paused, clientWidth, isSeen, isSame: mark };
    });
  const playsPast = async (seconds: number) => {
    await app.until(async () => (await film()).currentTime > seconds, `second ${seconds} of the film`);
    return film();
  };
  const address = await page.evaluate(
    () => document.querySelector<HTMLMetaElement>('meta[name=plumgrove-cloud]')?.content,
  );
  const video = `http://${address}/media/films/frog-english.mp4`;
  await app.open('EmbeddedVideoPlayer', { video, isCourseware: false, hasOnEnd: false });
  await app.see(page.getByLabel('Leave'));
  const start = await playsPast(0.5);

  await page.setViewportSize({ width: 844, height: 390 });
  const across = await playsPast(start.currentTime);
  expect(across).toMatchObject({ isSame: true, isSeen: true, paused: false, clientWidth: 844 });

  await app.tap(page.getByLabel('Full screen'));
  await app.until(() => page.getByLabel('Leave').isHidden(), 'the screen');
  const back = await playsPast((await film()).currentTime);
  expect(back).toMatchObject({ isSame: true, isSeen: true, paused: false });

  await page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
  await app.until(() => page.evaluate(() => !document.querySelector('video')), 'the film to go');
});
