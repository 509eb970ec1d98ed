import type { Browser } from 'playwright-core';
import { launch } from '../e2e/chromium';
import { Phone } from './Phone';
import type { View } from './view';
import { showWebView } from './webView';

let browser: Browser;
beforeAll(async () => {
  browser = await launch();
});
afterAll(() => browser.close());

test.each(['android', 'ios'] as const)(
  'on %s a teacher’s text is as high as it is, and its links lead on',
  async (os) => {
    const phone = new Phone({ os, as: 'mei', language: 'english', hasGrownUp: true });
    await phone.see('Our lessons');
    const task = [...phone.cloud.world.resources.values()].find(
      ({ name }) => name.english === 'Sing for the moon',
    );
    const params = { courseId: '501', resourceId: task?.id, resourceType: 'project', resourceTitle: 'Sing' };
    phone.app.open('WayfindNewProject', { ...params, region: 'hk', rsLanguage: 'english' });
    await phone.see('Description:');

    const find = () => phone.views.inPlace.find(({ view }) => view.kind === 'RNCWebView');
    const { left = 0, right = 0 } = find()?.box ?? {};
    const { page } = await showWebView(browser, phone, () => find()?.view as View);
    await page.setViewportSize({ width: right - left, height: 50 });
    await phone.pass(1000);
    const { top = 0, bottom = 0 } = find()?.box ?? {};
    const height = await page.evaluate(() => document.documentElement.scrollHeight);
    expect(height).toBeGreaterThan(300);
    expect(bottom - top).toBe(height);

    await page.getByText('write to').click();
    await phone.pass(1000);
    expect(phone.links).toEqual(['mailto:office@orchard.test']);

    if (os === 'ios') return;
    // A film has taken the whole screen, which only the app's button can give back.
    const text = find()?.view as View;
    expect(text.props.allowsFullscreenVideo).toBe(true);
    phone.hear(text, 'a film fills the screen', 'null');
    await phone.pass(100);
    const screens = [];
    for (let press = 0; press < 2; press++) {
      phone.tell('hardwareBackPress', {});
      await phone.pass(1000);
      screens.push(phone.app.state.currentScreen);
    }
    expect(screens).toEqual(['WayfindNewProject', 'KidHome']);
  },
);

test('on Android the page of a notice that doesn’t come can be tried again', async () => {
  const phone = new Phone({ os: 'android', as: 'mum@plumgrove.test', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.setState({ skipParentalIdentification: true });
  phone.cloud.world.news.shift();
  await phone.tap(/^News/);
  await phone.see('Happy eyes');
  const page = () => phone.views.inPlace.find(({ view }) => view.kind === 'RNCWebView')?.view;
  await phone.pass(1000);
  phone.views.send(page() as View, 'topLoadingError', {
    code: -2,
    description: 'net::ERR_INTERNET_DISCONNECTED',
  });
  await phone.see('The page didn’t load.');
  const words = [...phone.views.all()].map(({ props }) => props.text);
  expect(words.join()).not.toContain('Error');
  await phone.tap('Retry');
  expect(page()).toBeTruthy();
});
