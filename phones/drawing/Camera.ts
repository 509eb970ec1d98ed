import { setTimeout as pause } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import type { Frame } from '../layOut';
import type { Phone } from '../Phone';
import type { Seen } from '../Views';
import type { View } from '../view';
import { serveFrom, showWebView } from '../webView';
import { DISK, pageOf } from './page';

/** In tenths of a second: so long what a web view shows may take. */
const LONGEST_WAIT = 50;

const sizeOf = ({ width, height }: Frame) => ({ width: Math.ceil(width), height: Math.ceil(height) });
function* webViewsIn(views: Seen[]): Iterable<Seen> {
  for (const seen of views) {
    if (seen.view.kind === 'RNCWebView') yield seen;
    yield* webViewsIn(seen.inside);
  }
}

/** Takes pictures of what a phone shows: a browser draws it, with the pages in its web views. */
export class Camera {
  private readonly pages = new Map<object, Page>();

  constructor(
    private readonly browser: Browser,
    private readonly phone: Phone,
  ) {}

  /** One whose view was let go of begins anew. */
  private pageOf({ target }: View): Page | undefined {
    const page = this.pages.get(target);
    return page?.isClosed() ? undefined : page;
  }

  async take(file: string): Promise<void> {
    const { views, window, os, sounds } = this.phone;
    await this.openPages();
    const pictures = new Map<object, string>();
    for (const { view, frame } of webViewsIn(views.seen)) {
      const page = this.pageOf(view);
      if (!page) continue;
      await page.setViewportSize(sizeOf(frame));
      pictures.set(view.target, (await page.screenshot()).toString('base64'));
    }
    const page = await this.browser.newPage({ viewport: window });
    await this.serve(page);
    const html = pageOf(views.seen, window, os, {
      pageIn: ({ target }: View) => pictures.get(target),
      filmIn: ({ props }: View) => sounds.filmOf(props.player),
    });
    await page.setContent(html, { waitUntil: 'load' });
    await page.evaluate(allDrawn);
    await page.screenshot({ path: file });
    await page.close();
  }
  async putAway(): Promise<void> {
    await Promise.all([...this.pages.values()].map((page) => page.close()));
  }

  /** Time passes for the phone as for its pages, until they are there and have told it of themselves. */
  private async openPages(): Promise<void> {
    const { phone } = this;
    let loading = 0;
    for (const { view, frame } of webViewsIn(phone.views.seen)) {
      if (this.pageOf(view) || !view.props.newSource || !frame.width || !frame.height) continue;
      const find = () => [...phone.views.all()].find(({ target }) => target === view.target) ?? view;
      const { page } = await showWebView(this.browser, phone, find, sizeOf(frame));
      this.pages.set(view.target, page);
      loading++;
      page.waitForLoadState().then(
        () => loading--,
        () => loading--,
      );
    }
    const isNew = loading > 0;
    for (let waits = 0; isNew && waits < LONGEST_WAIT && (loading > 0 || waits < 10); waits++) {
      await phone.pass(100);
      await pause(100);
    }
  }
  /** What comes from the web comes from the phone's cloud, and the app's own pictures from where it was made. */
  private async serve(page: Page): Promise<void> {
    const { cloud, bundle, disk } = this.phone;
    await serveFrom(cloud, page);
    await page.route(`${new URL(bundle.address).origin}/**`, (route) => route.continue());
    await page.route(`${DISK}/**`, async (route) =>
      route.fulfill({ body: await disk.look(route.request().url().replace(DISK, 'file://')) }),
    );
  }
}

/** Runs in the page. Films show nothing before their first picture. */
async function allDrawn(): Promise<void> {
  const films = [...document.querySelectorAll('video')].map(
    (film) =>
      new Promise((done) => {
        if (film.readyState > 1) done(0);
        film.onloadeddata = film.onerror = done;
        setTimeout(done, 3000);
      }),
  );
  await Promise.all([document.fonts.ready, ...films]);
}
