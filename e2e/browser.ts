import type { Browser } from 'playwright-core';
import { AppPage, type OpenOptions } from './AppPage';
import { launch } from './chromium';
import { serve } from './site';

// One hiccup of a real browser fails no whole run. `npm test` shows what went wrong the first time.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

const opened: AppPage[] = [];
let browser: Browser;
let site: Awaited<ReturnType<typeof serve>>;

beforeAll(async () => {
  site = await serve(process.env.JOURNEYS as string);
  browser = await launch();
});
afterEach(async () => {
  const apps = opened.splice(0);
  await Promise.all(apps.map((app) => app.close()));
  expect(apps.flatMap(({ errors }) => errors)).toEqual([]);
});
afterAll(async () => {
  await browser.close();
  site.close();
});

/**
 * Opens the app on a device of its own, the smallest phone unless another is named: what fits there fits everywhere. When
 * the test ends it closes, and errors that it logged fail the test.
 */
export async function openApp(options?: OpenOptions): Promise<AppPage> {
  const app = await AppPage.open(browser, site.address, { device: 'phone320', ...options });
  opened.push(app);
  return app;
}
