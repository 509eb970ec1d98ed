/*
 * Lets one child use two devices at once and checks that homework handed in on the phone shows on
 * the tablet too. The phone goes from the messages to the task, sends a photo and returns to the
 * home. The tablet isn't touched meanwhile, apart from being scrolled, and has to learn of it by
 * itself.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { AppPage } from './AppPage';
import { openApp } from './browser';

/**
 * Playwright heeds exact for strings only; a pattern has to bring its own anchors.
 */
const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const photo = {
  name: 'frog.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync(path.join(__dirname, '../cloud/media/photos/paper-fish.jpg')),
};
/** Hands in a photo for the task that is open. */
async function handIn(app: AppPage): Promise<void> {
  await app.tap(button(app, 'Upload Homework'));
  // Listening starts before the tap that opens the chooser, or the event could be gone.
  const choosing = app.page.waitForEvent('filechooser');
  await app.tap(button(app, 'Multiple Selection Photo Library'));
  await (await choosing).setFiles(photo);
  await app.tap(button(app, /^Submit/));
  await app.tap(button(app, 'I Got It'));
}

test('homework that was found among the messages shows as handed in on the home, and on the other device once it wakes', async () => {
  const phone = await openApp({ as: 'mei', language: 'english', clock: true });
  const tablet = await openApp({
    as: 'mei',
    device: 'tablet',
    language: 'english',
    clock: true,
    beside: phone,
  });
  for (const app of [phone, tablet]) await app.see(button(app, /Frog · My task, Not Submitted/));

  await phone.tap(button(phone, /^Message/));
  await phone.tap(button(phone, /My task: draw a frog/));
  await phone.tap(button(phone, 'Go'));
  await handIn(phone);
  await phone.tap(button(phone, 'Back'));
  await phone.tap(button(phone, 'Back'));
  // Other words may stand between, if a comma ends them. "My task, Not Submitted" doesn't fit, as
  // no comma follows "Not".
  await phone.see(button(phone, /Frog · My task, (.*, )?Submitted/));

  // Somebody has scrolled there, and goes on reading.
  const last = button(tablet, /^1\d\. /).last();
  await last.scrollIntoViewIfNeeded();
  // Measured before the wait, so that the news can't shift the list unnoticed.
  const place = await last.boundingBox();
  await tablet.sleep(61_000);
  await tablet.see(button(tablet, /Frog · My task, (.*, )?Submitted/));
  expect(await last.boundingBox()).toEqual(place);
});
