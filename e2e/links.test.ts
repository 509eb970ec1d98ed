/*
 * Hands links to the running app as the system would, and follows what becomes of them. The first
 * link carries a child's token and starts a registration; the second comes in the middle of it and
 * has to wait. Its course screen is expected only at the very end, once the family is set up and
 * the child has been chosen.
 */
import { tokenFor } from '../cloud/testClient';
import type { AppPage } from './AppPage';
import { openApp } from './browser';

const takeLink = ({ page }: AppPage, url: string) =>
  page.evaluate((link) => globalThis.plumgrove.takeLink(link), url);

test('a family begins with the child it was sent a link for; another link waits until it has registered', async () => {
  const app = await openApp({ language: 'english', clock: true });
  /** The next step has come to rest: until then the button of the one before is still in view. */
  const press = async (name: string) => {
    await app.tap(app.page.getByRole('button', { name, exact: true }));
    await app.settle();
  };
  await app.arriveAt('LoginMain');
  // The token is made for one device, so the app has to be running and to have its id before the
  // link can be built.
  const deviceId = await app.page.evaluate(() => globalThis.plumgrove.state.deviceId);
  await takeLink(app, `zoakids://kidtoken/${tokenFor(app.cloud, 'bo', deviceId)}`);
  await app.see('Do you want to use this ZOA Account to register a new family?');
  await press('Yes');
  await app.arriveAt('BindNavigator');

  const fields = await app.page.getByRole('textbox').all();
  // Filled by their order on the page: name, mail address, password.
  for (const [place, text] of ['Ann', 'ann@grove.test', 'plum1234'].entries()) await fields[place].fill(text);
  await takeLink(app, 'https://plumgrove.test/course/301');
  await app.see('The link opens when you have finished here.');
  for (const box of await app.page.getByRole('checkbox').all()) await app.tap(box);
  await press('Continue');
  await app.see('Please check the email of (ann@grove.test)');
  await app.page.getByRole('textbox', { name: 'Enter Verification Code' }).fill('123456');
  await press('Continue');
  await app.see('Bo');
  await press('Done');
  await app.see('Setup Completed');
  await app.tap('Bo');
  // The other link was taken while the form was open. Arriving here and not at KidHome shows that
  // it was kept.
  await app.arriveAt('KidHome2');
});
