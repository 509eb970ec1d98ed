/*
 * Checks what a parent has to agree to after signing in, and that a change of language reaches the
 * screens. The agreements are read inside an iframe, while the buttons that answer them belong to
 * the app around it. What was accepted is looked up in the cloud's record of the person and then
 * tried with a reload.
 */
import { personNamed } from '../cloud/testClient';
import { openApp } from './browser';

test('dad signs in, accepts what he has read, and is never asked again', async () => {
  const app = await openApp({ language: 'english', clock: true });
  const { page, cloud } = app;
  await app.started();
  // all() doesn't wait for fields to appear, so the start has to be over before; the first field
  // is the name and the second the password.
  const [name, password] = await page.getByRole('textbox').all();
  await name.fill('dad@plumgrove.test');
  await password.fill('plum1234');
  await app.tap(page.getByText('Login', { exact: true }));

  // Two agreements share the same button text. Waiting for the next title keeps the second tap
  // from answering the first agreement again.
  const agreement = (title: string) => app.see(page.frameLocator('iframe').getByText(title));
  await agreement('ZOA terms of service');
  await app.tap('I have read and accept');
  await agreement('Hearth Tidings terms of service');
  await app.tap('I have read and accept');
  await agreement('News from us');
  await app.tap('No, thank you');
  await app.arriveAt('ParentsHome');
  expect(personNamed(cloud, 'dad@plumgrove.test')).toMatchObject({
    hasReadAgreements: true,
    wantsNews: false,
  });

  await page.reload();
  await app.started();
  expect(await app.route()).toBe('ParentsHome');
});

test('an agreement can be accepted as soon as it can be read, however long its pictures take', async () => {
  const app = await openApp({ as: 'dad@plumgrove.test', language: 'english' });
  let come = () => {};
  // The function given to a Promise runs at once, so come already holds the real release when it
  // is called below.
  const until = new Promise<void>((done) => {
    come = done;
  });
  // These answers stay back until come() is called, after the second agreement has been seen. An
  // app that waited for its pictures would get stuck before that.
  app.cloud.fail({ path: '/made/stickers/', how: 'late', until });
  await app.see(app.page.frameLocator('iframe').getByText('ZOA terms of service'));
  await app.tap('I have read and accept');
  await app.see(app.page.frameLocator('iframe').getByText('Hearth Tidings terms of service'));
  come();
});

/**
 * With the g flag, match gives the list of Chinese runs that are left, or null if there are none,
 * so a failure names the words that were forgotten.
 */
const CHINESE = /[\u4e00-\u9fff]+/g;

test('another language takes effect at once, on the settings and on the home below', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'zh', clock: true });
  const { page } = app;
  const words = async () => {
    await app.settle();
    return page.locator('body').innerText();
  };
  await app.see('老師和我們一起學的。');
  await app.tap(page.getByRole('tab', { name: '程式設置' }));
  await app.tap(page.getByRole('button', { name: /^程式界面語言/ }));
  await app.tap('English');
  await app.tap('確定');
  await app.see('LANGUAGE');
  expect((await words()).match(CHINESE)).toBeNull();

  await app.tap(page.getByRole('tab', { name: 'Courses' }));
  await app.see('What we learn with our teachers.');
  expect((await words()).match(CHINESE)).toBeNull();
});
