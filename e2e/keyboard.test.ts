import type { AppPage } from './AppPage';
import { openApp } from './browser';

/** What has the keyboard, as a screen reader names it. */
const held = ({ page }: AppPage): Promise<string> =>
  page.evaluate(() => document.activeElement?.getAttribute('aria-label') ?? '');

/** Goes on from one thing to the next until it comes to this. */
async function goTo(app: AppPage, name: string): Promise<void> {
  for (let steps = 0; (await held(app)) !== name; steps++) {
    if (steps > 80) throw new Error(`No way to "${name}" by keyboard.`);
    await app.page.keyboard.press('Tab');
  }
}

test('the home can be walked by keyboard, and a screen that closes gives it back', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  const press = (key: string) => page.keyboard.press(key);
  const chosen = () => page.getByRole('tab', { selected: true }).allTextContents();
  await app.see('What we learn with our teachers.');

  await goTo(app, 'Story forest');
  await press('Space');
  await app.see('Sit under a tree and hear a story.');
  expect(await chosen()).toContain('Story forest');

  await goTo(app, 'About this course');
  await press('Enter');
  await app.arriveAt('CourseIntroduction');
  await goTo(app, 'No, play by streaming.');
  await press('Enter');
  await app.see(page.getByRole('button', { name: 'Leave' }));
  await goTo(app, 'Leave');
  await press('Enter');
  await app.arriveAt('KidHome');
  // Right after a screen has closed a press counts as a hasty second one.
  await app.settle();
  expect(await held(app)).toBe('About this course');

  const bookmark = page.getByRole('checkbox', { name: /^Bookmark: 1\./ });
  await goTo(app, (await bookmark.getAttribute('aria-label')) ?? '');
  const wasSet = await bookmark.isChecked();
  await press('Space');
  await app.until(async () => (await bookmark.isChecked()) !== wasSet, 'the bookmark');
});
