/*
 * Follows homework, a film and an exercise's score from the app to the test's cloud while the
 * network is missing, slow or back again, or while the browser refuses all storage. The tests act
 * in the page and then look at what the cloud has received, which shows both that a thing arrived
 * and that it came only once. Network errors that these conditions bring about are taken off the
 * app's error list at the end.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { AppPage } from './AppPage';
import { openApp } from './browser';

/**
 * With a string the whole name must match; exact has no effect on a regular expression, which
 * brings its own anchors where it needs them.
 */
const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const photo = {
  name: 'frog #2.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync(path.join(__dirname, '../cloud/media/photos/paper-fish.jpg')),
};
/** The browser says of each request that it has no network. */
function forgive({ errors }: AppPage): void {
  // Replaces the contents within the same array, so whoever else holds it sees the shortened list;
  // errors of other kinds stay in it.
  errors.splice(0, Infinity, ...errors.filter((error) => !/net::ERR/.test(error)));
}

/** As Chromium does it for whoever has blocked all cookies. */
function keepNothing(): void {
  const refuse = () => {
    throw new DOMException('The request was denied.', 'SecurityError');
  };
  // The getter throws on the mere reading of window.localStorage, before any of its methods could
  // be called.
  for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: refuse });
  // Locks and the file store answer with promises, so they must reject, whereas opening a database
  // throws at once.
  const refuseLater = async () => refuse();
  Object.assign(LockManager.prototype, { query: refuseLater, request: refuseLater });
  StorageManager.prototype.getDirectory = refuseLater;
  IDBFactory.prototype.open = refuse;
}

/** So long that whatever could go again would have gone. At once it would be too long for what is on its way. */
async function twoMinutes(app: AppPage): Promise<void> {
  for (let step = 0; step < 12; step++) {
    await app.pass(8000);
    await app.settle();
  }
}

test('homework handed in without a network arrives by itself, once, though the app is open twice', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true });
  const { page, cloud } = app;
  await app.tap('Frog · My task');
  await app.see(button(app, 'Upload Homework'));
  // The network goes only after the task's page stands, so that just the handing in has to do
  // without it.
  await page.context().setOffline(true);
  await app.tap(button(app, 'Upload Homework'));
  // The waiting starts before the tap and is awaited after it; a chooser that opened in between
  // would otherwise be missed.
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Multiple Selection Photo Library'));
  await (await choosing).setFiles(photo);
  await app.tap(button(app, /^Submit/));
  await app.tap(button(app, 'I Got It'));
  await app.see('Not handed in yet');
  await app.tap(button(app, 'Back'));
  await app.see(button(app, /Frog · My task, Some work isn’t handed in yet/));

  const works = () => cloud.world.submissions.filter(({ file }) => file.startsWith('/store'));
  await page.context().setOffline(false);
  const other = await page.context().newPage();
  // Both pages belong to one context and so share its storage. Loading them together gives each
  // the chance to send the same waiting homework.
  await Promise.all([page.reload(), other.goto(page.url())]);
  await app.until(async () => works().length > 0, 'the homework');
  await twoMinutes(app);
  // The first arrival alone would not show a double, so the count is taken only after the further
  // time has passed.
  expect(works()).toHaveLength(1);
  await app.see(button(app, /Frog · My task, (.*, )?Submitted/));
  forgive(app);
});

test('a film on its way can be stopped, also once the page was loaded anew, and goes when it is wished', async () => {
  const app = await openApp({ as: 'mei', language: 'english' });
  const { page, cloud } = app;
  await app.tap('Frog · My task');
  await app.tap(button(app, 'Upload Homework'));
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Video Library'));
  await app.slowDown(50_000);
  const film = { name: 'frog.mp4', mimeType: 'video/mp4', buffer: Buffer.alloc(2_000_000, 1) };
  await (await choosing).setFiles(film);
  // Matches 1% to 99% only: something has gone out already, and the film isn't through yet.
  await app.see(page.getByText(/^[1-9]\d?%$/));
  await app.tap(button(app, 'Later'));
  // Waiting for the whole page to load would take long at this speed, so the reload counts as done
  // once the new document begins to arrive.
  await page.reload({ waitUntil: 'commit' });
  await app.slowDown(-1);
  await app.started();
  await app.slowDown(50_000);
  await app.tap('Frog · My task');
  await app.see(page.getByText(/^[1-9]\d?%$/));
  await app.tap(button(app, 'Cancel'));
  await app.see('Not handed in yet');
  await app.slowDown(-1);
  const works = () => cloud.world.submissions.filter(({ file }) => file.startsWith('/store'));
  // Nothing may have reached the cloud after the cancelling, so that the one work found at the end
  // comes from the button tapped next.
  expect(works()).toEqual([]);
  await app.tap(button(app, 'Hand it in now'));
  await app.see('The file is uploaded successfully.');
  expect(works()).toHaveLength(1);
  forgive(app);
});

test('an exercise done without a network counts', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page, cloud } = app;
  await app.tap(page.getByText('Plum Explorers').first());
  await app.tap(button(app, /^1\. Frog/));
  await app.tap(button(app, 'ENGLISH'));
  await app.tap(button(app, 'Close'));
  await app.tap(button(app, 'Exercise'));
  await app.see(button(app, 'frog'));
  await page.context().setOffline(true);
  for (const [place, name] of ['frog', 'duck', 'fly', 'lotus', 'swan'].entries()) {
    // Places count from 0 and questions from 1. Waiting for the selected tab keeps an answer from
    // landing on the question before.
    await app.see(page.getByRole('tab', { name: `Question(${place + 1})`, selected: true }));
    await app.tap(button(app, name));
    await app.tap(button(app, /^(Confirm|Submit)/));
  }
  await app.tap('I Got It');
  await app.arriveAt('WayfindInfo');
  await app.see(page.getByRole('button', { name: 'Exercise, Done' }));
  expect(await page.getByRole('alert').count()).toBe(0);

  await page.context().setOffline(false);
  const scores = () =>
    cloud.seen.filter(({ path, fields }) => path === '/main/set_log' && fields.type === 'mc');
  await app.until(async () => scores().length > 0, 'the score');
  await twoMinutes(app);
  // One comparison checks two things: the five answers give a value of 4, and it was sent a single
  // time, since a second sending would make the list longer.
  expect(scores().map(({ fields }) => fields.value)).toEqual(['4']);
  forgive(app);
});

test('a browser that keeps nothing for any page hands in homework all the same', async () => {
  const app = await openApp({ language: 'english' });
  const { page, cloud } = app;
  // Such a script runs only in documents loaded after it was added, hence the reload.
  await page.addInitScript(keepNothing);
  await page.reload();
  const [name, password] = await page.getByRole('textbox').all();
  await app.see(button(app, /^登入$/));
  await name.fill('mei');
  await password.fill('plum1234');
  await app.tap(button(app, /^登入$/));
  await app.arriveAt('KidHome');
  // The sign-in page has come up in Chinese, as its button shows, so English is set again for the
  // names looked for below.
  await page.evaluate(() => globalThis.plumgrove.setState({ language: 'english' }));
  await app.tap('Frog · My task');
  await app.tap(button(app, 'Upload Homework'));
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Multiple Selection Photo Library'));
  await (await choosing).setFiles(photo);
  await app.tap(button(app, /^Submit/));
  await app.see('The file is uploaded successfully.');
  expect(cloud.world.submissions.filter(({ file }) => file.startsWith('/store'))).toHaveLength(1);
});
