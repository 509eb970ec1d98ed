import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** As a child does it: from the question who is there to its own home. */
async function childAtHome(device: 'phone320' | 'phoneAcross' | 'tablet'): Promise<AppPage> {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, asksFirst: true, device });
  await app.tap(button(app, /Child-Only Mode/));
  await app.arriveAt('ChildHome');
  await app.settle();
  return app;
}
/** The film in view jumps to its last moment. */
async function endFilm(app: AppPage): Promise<void> {
  const hasJumped = () =>
    app.page.evaluate(() => {
      const film = document.querySelector('video');
      if (!film || film.readyState < 2 || film.paused || film.currentTime > film.duration / 2) return false;
      film.currentTime = film.duration - 0.2;
      return true;
    });
  await app.until(hasJumped, 'the film');
}

test('a child alone watches a lesson to its end in another voice, goes on to the next, and is welcomed back', async () => {
  const app = await childAtHome('phoneAcross');
  const { page, cloud } = app;
  await app.tap(button(app, 'Plum Explorers'));
  await app.tap(button(app, 'Frog'));
  await app.arriveAt('ChildPlayer');
  await endFilm(app);
  await app.until(
    () => page.evaluate(() => (document.querySelector('video')?.currentTime ?? 9) < 3),
    'part 2',
  );
  await page.touchscreen.tap(400, 150);
  await app.tap(button(app, 'ENGLISH'));
  await app.tap(button(app, 'CANTONESE'));
  await app.see('1/2');
  await endFilm(app);
  await app.see('2/2');
  await endFilm(app);
  await app.tap(button(app, 'Next Courseware'));
  await app.see(page.getByText('Whale').first());
  await app.pass(2000);
  await app.tap(button(app, 'Tap to exit'));
  await app.arriveAt('ChildHome');
  const seen = () => cloud.seen.filter(({ path }) => path === '/main/set_log').map(({ fields }) => fields.id);
  await app.until(async () => new Set(seen()).size === 2, 'both lessons to be noted');
  await app.pass(500);
  // Nothing opens before the welcome is over.
  await app.tap(button(app, 'Frog'));
  await app.pass(1000);
  expect(await app.route()).toBe('ChildHome');
  await app.pass(6000);
  await app.tap(button(app, 'Frog'));
  await app.arriveAt('ChildPlayer');
});

test('a film that is over is silent while the child chooses what comes next', async () => {
  const app = await childAtHome('tablet');
  await app.tap(button(app, 'Story forest'));
  await app.tap(button(app, 'Whale · Story time'));
  await app.arriveAt('ChildPlayer');
  await endFilm(app);
  await app.see(button(app, 'Watch Again'));
  await app.settle();
  expect(await app.page.evaluate(() => document.querySelector('video')?.paused)).toBe(true);
});

test('on a small phone a long name keeps to its line above a film', async () => {
  const app = await childAtHome('phone320');
  await app.tap(button(app, 'Plum Explorers'));
  await app.tap(button(app, 'Story forest'));
  await app.tap(button(app, 'Mid-Autumn Festival · Story time'));
  await app.arriveAt('ChildPlayer');
  await app.tap(button(app, 'Show the buttons'));
  const name = await app.see(app.page.getByRole('heading', { name: /^Mid-Autumn/ }));
  expect((await name.boundingBox())?.height).toBeLessThan(30);
});

test('while a lesson is on its way nothing else opens, wherever a finger taps', async () => {
  const app = await childAtHome('phoneAcross');
  const { page, cloud } = app;
  await app.tap(button(app, 'Plum Explorers'));
  await app.see(button(app, 'Frog'));
  let send = () => {};
  const until = new Promise<void>((done) => {
    send = done;
  });
  cloud.fail({ path: '/main/get_full_display_info', how: 'late', until, times: 1 });
  const games = await (await app.see(button(app, 'Games'))).boundingBox();
  await app.tap(button(app, 'Frog'));
  await app.pass(1000);
  // The first tap only takes the busy sign away.
  for (let times = 0; games && times < 3; times++) {
    await page.touchscreen.tap(games.x + 20, games.y + 20);
    await app.pass(500);
  }
  expect(await button(app, 'Coral Caper').count()).toBe(0);
  send();
  await app.arriveAt('ChildPlayer');
});

test('folders lie in folders, and each step leads back', async () => {
  const app = await childAtHome('tablet');
  const folders = () =>
    app.page.evaluate(() =>
      globalThis.plumgrove.state.openRoutes.filter((route) => route.startsWith('Child')).join(),
    );
  await app.tap(button(app, 'Nature'));
  await app.tap(button(app, 'Animal friends'));
  await app.tap(button(app, 'Little farm'));
  await app.until(async () => (await folders()) === 'ChildHome,ChildHome2,ChildHome2', 'two folders');
  await app.settle();
  await app.tap(button(app, 'Animal friends'));
  await app.until(async () => (await folders()) === 'ChildHome,ChildHome2', 'one folder');
  await app.settle();
  await app.tap(button(app, 'Nature'));
  await app.arriveAt('ChildHome');
});

test('no way leads a child to the parents’ side: not back, not anew, not a double tap, not a link', async () => {
  const app = await childAtHome('phoneAcross');
  const { page } = app;
  for (let times = 0; times < 2; times++) await page.evaluate(() => history.back());
  await app.tap(button(app, 'Parent Menu'));
  await app.settle();
  await button(app, 'Parent-Child Mode').dblclick();
  await app.see('Parental Identification');
  await app.tap(button(app, 'Close'));
  await page.evaluate(() => globalThis.plumgrove.takeLink('https://plumgrove.test/course/301'));
  await app.tap(button(app, 'Yes'));
  await app.see('Parental Identification');
  expect(await app.route()).toBe('ChildHome');
  await page.reload();
  await app.arriveAt('KidHome');
  await page.touchscreen.tap(400, 300);
  await app.tap(button(app, /Child-Only Mode/));
  await app.arriveAt('ChildHome');
});

test('parents read page by page what the two modes are for', async () => {
  const app = await childAtHome('phoneAcross');
  await app.tap(button(app, 'Parent Menu'));
  await app.tap(button(app, 'About "Child-Only Mode"'));
  await app.see('New Measures to take care of the kids');
  for (let page = 2; page <= 7; page++) await app.tap(button(app, 'Next Page'));
  await app.tap(button(app, 'Done'));
  await app.until(async () => !(await button(app, 'Done').count()), 'the home');
  expect(await app.route()).toBe('ChildHome');
});
