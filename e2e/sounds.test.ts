import { AppPage } from './AppPage';
import { launch } from './chromium';
import { serve } from './site';

/** So long after a tap a browser has forgotten it. */
const FORGOTTEN = 6000;

test('where a browser wants a tap first, voices sound from the first tap on, and nobody waits for them before', async () => {
  const site = await serve(process.env.JOURNEYS as string);
  const browser = await launch(undefined, 'user-gesture-required');
  const app = await AppPage.open(browser, site.address, { as: 'mei', language: 'english' });
  const { page } = app;
  await app.started();
  /** For how long the word before the end of the play time is heard. */
  const remind = () =>
    page.evaluate(async (wait) => {
      await new Promise((done) => setTimeout(done, wait));
      const begun = performance.now();
      await globalThis.plumgrove.warnOfEnd();
      return (performance.now() - begun) / 1000;
    }, FORGOTTEN);
  expect(await remind()).toBeLessThan(1);
  await page.mouse.click(1, 1);
  expect(await remind()).toBeGreaterThan(3.5);
  await app.close();
  await browser.close();
  site.close();
});
