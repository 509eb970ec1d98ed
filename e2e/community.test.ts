import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string) => page.getByRole('button', { name, exact: true });

test('a message leads to a lesson under way, and that to the app in which it meets', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  await app.started();
  await app.tap('Message');
  await app.tap('Story time today');
  await app.tap(button(app, 'Go'));
  await app.arriveAt('ZoomList');
  await app.tap('Enter Classroom');
  // No browser here has the app itself.
  const store = app.page.context().waitForEvent('page');
  await app.tap('Get the meeting app');
  expect((await store).url()).toContain('store/meeting');
  app.errors.length = 0;
});

test('what a mother says to a work stands on the wall when she comes back', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  await app.started();
  await app.tap(button(app, 'Showcase'));
  const song = app.page.getByRole('button', { name: /^Chloe/ }).first();
  await app.tap(song);
  await app.see('No Comment');
  await app.tap(button(app, 'Add Comment'));
  await app.page.getByLabel('Add Comment').fill('Sing it again!');
  await app.tap(button(app, 'Post'));
  await app.see('Sing it again!');
  await app.tap('Back');
  await app.arriveAt('Showcase');
  await app.until(async () => (await song.innerText()).trim().endsWith('1'), 'the new comment');
});
