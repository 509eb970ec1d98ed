/*
 * Walks one parent through renaming a child, changing the grade and replacing the photo, then
 * reloads the page and looks for the name and the picture again. The test drives the page and also
 * reads the same person from the local cloud, so it sees a change from both sides. Each step
 * relies on the screen that the step before it arrived at.
 */
import path from 'node:path';
import { personNamed } from '../cloud/testClient';
import { openApp } from './browser';

const photo = path.resolve('cloud/media/photos/my-family.jpg');

test('a mother gives her child another name, grade and photo, and finds them again the next day', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page, cloud } = app;
  const press = (name: string) => app.tap(page.getByRole('button', { name, exact: true }));
  const openMenu = () => page.evaluate(() => globalThis.plumgrove._drawer?.open());
  const openFamily = async () => {
    await openMenu();
    await app.tap(page.getByRole('menuitem', { name: 'Accounts' }));
    await app.arriveAt('AccountList');
  };
  await app.arriveAt('KidHome');
  await openFamily();
  await press('Lok');
  await app.arriveAt('KidHome');

  await openFamily();
  await press('Edit Info');
  await (await app.see(page.getByRole('textbox'))).fill('Little Lok');
  await app.tap(page.getByRole('radio', { name: 'K1' }));
  await press('Save');
  await app.see('Little Lok (K1)');

  const lok = personNamed(cloud, 'lok');
  // Remembered before the upload, because the poll below reads lok.picture anew each time, and
  // only a value that differs from this one shows that the photo came through.
  const before = lok.picture;
  await press('Change Avatar');
  // The wait begins before the tap that opens the chooser; begun afterwards, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await press('Choose from Library');
  await (await chooser).setFiles(photo);
  await app.arriveAt('ImageCropper');
  await press('Done');
  await press('Yes');
  await app.until(async () => lok.picture !== before, 'the photo');
  const face = page.locator(`img[src*="${lok.picture}"]`);
  await app.see(face);

  await page.reload();
  await app.started();
  await openMenu();
  await app.see('Little Lok');
  await app.see(face);
});
