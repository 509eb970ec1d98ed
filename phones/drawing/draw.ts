import type { Browser, Page } from 'playwright-core';
import type { Cloud } from '../../cloud';
import type { Phone } from '../Phone';
import { pageOf } from './page';

/** What comes from the web comes from the phone's cloud. */
export const serveFrom = (cloud: Cloud, page: Page): Promise<unknown> =>
  page.route(/^http/, async (route) => {
    const request = route.request();
    const { status, headers, body } = await cloud.handle({
      url: request.url(),
      method: request.method(),
      headers: request.headers(),
      body: request.postData() ?? '',
    });
    await route.fulfill({
      status,
      headers: headers as Record<string, string>,
      body: Buffer.from(body as Buffer),
    });
  });

/** Has a browser draw what a phone shows. */
export async function drawPhone(browser: Browser, phone: Phone, file: string): Promise<void> {
  const { width, height } = phone.window;
  const page = await browser.newPage({ viewport: { width, height } });
  await serveFrom(phone.cloud, page);
  const { origin } = new URL(phone.bundle.address);
  await page.route(`${origin}/**`, (route) => route.continue());
  await page.setContent(pageOf(phone.views.seen, phone.window, phone.os), { waitUntil: 'load' });
  await page.evaluate('document.fonts.ready');
  await page.screenshot({ path: file });
  await page.close();
}
