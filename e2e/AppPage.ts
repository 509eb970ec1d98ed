import { setTimeout as pause } from 'node:timers/promises';
import type { Browser, CDPSession, Locator, Page, Request } from 'playwright-core';
import { type Cloud, createCloud } from '../cloud';
import type { Route } from '../src/app/routes';
import type { AppForDevelopers } from '../src/start/developers';
import { barriersOn } from './barriers';
import { type DeviceName, deviceOptions } from './devices';
import { type EarlierVisit, keptFrom, showsScreen } from './kept';
import { misfitsOn } from './misfits';

export interface OpenOptions extends Partial<EarlierVisit> {
  device?: DeviceName;
  /** The app's waits pass as soon as nothing else holds it up. */
  clock?: boolean;
  /** The home asks for a parent first, as it does with everybody; else somebody has answered already. */
  asksFirst?: boolean;
  /** The host allows no scripts but its own files, and nobody to frame them. */
  isStrict?: boolean;
  /** Safari before 26, until the test sets `isUpdated` in the page's storage. */
  isOldSafari?: boolean;
  /** The page comes without encryption, as from another machine. */
  isUnencrypted?: boolean;
  /** How large whoever holds the device has it write, in percent of the usual. */
  letters?: number;
  /** Another device, on the same cloud. */
  beside?: AppPage;
}

const POLICY = [
  "default-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "frame-ancestors 'none'",
  ...['img', 'media', 'connect', 'frame'].map((kind) => `${kind}-src * data: blob:`),
].join(';');
/** The app finds out by trying, and the browser notes it. */
const isTrial = (line: string) => line.startsWith('Executing inline script violates');

/** Its file system can only be read. Pages without an origin have none. */
const bePutBack = () => {
  if (origin !== 'null' && !localStorage.getItem('isUpdated'))
    Reflect.deleteProperty(FileSystemFileHandle.prototype, 'createWritable');
};

/** No device here has other apps. The browser would ask its user about them, and keep every touch from the page meanwhile. */
const openNoApps = () =>
  navigation.addEventListener('navigate', (event) => {
    if (!/^(https?|blob|data|about):/.test(event.destination.url)) event.preventDefault();
  });

/** Real time: a machine that does much else at once is no fault. */
const LONGEST_WAIT = 60_000;
/** Films may take their time. */
const isAwaited = (request: Request) => request.resourceType() !== 'media';

/** Those of the style sheets keep to real time, whatever the clock says. Some never end by themselves. */
function endAnimations(): void {
  for (const animation of document.getAnimations())
    if (animation.effect?.getComputedTiming().endTime !== Infinity) animation.finish();
}

/** The browser tells of new sizes and places with a frame, whatever the clock says: all that one tells has arrived. */
const drawn = () =>
  new Promise<void>((done) => {
    const frame = new IntersectionObserver(() => {
      frame.disconnect();
      done();
    });
    frame.observe(document.documentElement);
  });

/** What is in view, by its names; nothing while a film plays, whose buttons may go at any moment. */
function placeAtRest(): string | undefined {
  if ([...document.querySelectorAll('video')].some((film) => !film.paused)) return undefined;
  const dialogs = [...document.querySelectorAll('[role=dialog]')].map((dialog) => dialog.ariaLabel);
  return [globalThis.plumgrove?.state.currentScreen, ...dialogs].join(' > ');
}
const awaitTouch = (it: Node & { isTouched?: boolean }) => {
  it.isTouched = false;
  it.addEventListener('touchstart', () => (it.isTouched = true), { capture: true, once: true });
};
const isTouched = (it: Node & { isTouched?: boolean }) => it.isTouched;

/** What is wrong while something fades in may be right a little later. */
const REST = [0, 300, 700, 2000];
const checked = new Set<string>();

/** The app on one device in a browser, with a cloud of its own. */
export class AppPage {
  readonly errors: string[] = [];
  private readonly underWay = new Set<Request>();
  /** Stands at the beginning of the document. */
  private head = '';

  private constructor(
    readonly page: Page,
    readonly cloud: Cloud,
    readonly address: string,
    private readonly hasClock: boolean,
    private readonly isSmall: boolean,
  ) {
    page.on('pageerror', (error) => this.errors.push(String(error.stack ?? error)));
    page.on(
      'console',
      (line) => line.type() === 'error' && !isTrial(line.text()) && this.errors.push(line.text()),
    );
    page.on('request', (request) => isAwaited(request) && this.underWay.add(request));
    for (const end of ['requestfinished', 'requestfailed'] as const)
      page.on(end as 'requestfinished', (request) => this.underWay.delete(request));
  }

  static async open(browser: Browser, site: string, options: OpenOptions = {}): Promise<AppPage> {
    const { device = 'phone', os = 'ios', clock = false, asksFirst = false, letters = 100 } = options;
    const { cloud = createCloud() } = options.beside ?? {};
    // Before the cloud listens, which nobody would end then: the account may be unknown.
    const localStorage = keptFrom({ ...options, os }, cloud);
    const { address } = options.beside ?? (await cloud.listen());
    const context = await browser.newContext({
      ...deviceOptions(device, os),
      permissions: ['local-network-access'],
      storageState: { cookies: [], origins: [{ origin: site, localStorage }] },
    });
    const company = asksFirst ? '' : 'with a grown-up';
    const page = await context.newPage();
    const app = new AppPage(page, cloud, address, clock, device.startsWith('phone3'));
    app.head = `<meta name="plumgrove-cloud" content="${address}"><meta name="plumgrove-test" content="${company}"><style>html { font-size: ${letters}% }</style>`;
    await context.route(`${site}/`, async (route) => {
      const document = await route.fetch();
      await route.fulfill({
        response: document,
        headers: { ...document.headers(), ...(options.isStrict && { 'content-security-policy': POLICY }) },
        body: (await document.text()).replace('<head>', `$&${app.head}`),
      });
    });
    // A development server would load the page anew whenever somebody changes the code.
    await context.routeWebSocket(/\/(hot|message)$/, () => {});
    if (clock) await page.clock.install();
    await page.addInitScript(openNoApps);
    if (options.isOldSafari) await page.addInitScript(bePutBack);
    if (options.isUnencrypted)
      await page.addInitScript('Object.defineProperty(window, "isSecureContext", { value: false })');
    await page.goto(site);
    return app;
  }

  /** The host gets a new release, without that file of the one before. */
  async release(gone: string): Promise<void> {
    this.head += '<script src="data:text/javascript,"></script>';
    await this.page.route(`**/${gone}-*.js`, (route) => route.fulfill({ status: 404 }), { times: 2 });
  }

  /** Somebody else takes the device, and the app starts anew. */
  async handTo(visit: EarlierVisit): Promise<void> {
    await this.page.evaluate(
      (kept) => {
        for (const { name, value } of kept) localStorage.setItem(name, value);
      },
      keptFrom(visit, this.cloud),
    );
    await this.page.reload();
    await this.started();
  }

  async close(): Promise<void> {
    const context = this.page.context();
    // What is still on its way isn't wanted any more.
    await context.unrouteAll({ behavior: 'ignoreErrors' });
    await context.close();
    await this.cloud.close();
  }

  /** Lets so many milliseconds of the app's time pass, and the browser draw what comes of them. */
  pass = async (ms: number): Promise<void> => {
    if (!this.hasClock) return this.page.waitForTimeout(ms);
    await this.page.clock.runFor(ms);
    // A page that is left meanwhile draws nothing more.
    await this.page.evaluate(drawn).catch(() => undefined);
  };

  /** The device lies in a pocket for so many milliseconds. */
  async sleep(ms: number): Promise<void> {
    const show = (state: string) =>
      this.page.evaluate((visibilityState) => {
        Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    await show('hidden');
    if (this.hasClock) await this.page.clock.fastForward(ms);
    else await this.page.waitForTimeout(ms);
    await show('visible');
  }

  /** Waits until something holds. With a clock the app's time runs on whenever it waits for nothing but time. */
  async until(holds: () => Promise<boolean>, what = 'it'): Promise<void> {
    const last = Date.now() + LONGEST_WAIT;
    while (!(await holds())) {
      if (Date.now() > last) throw new Error(`Waited in vain for ${what}: see ${await this.picture()}`);
      if (this.hasClock && !this.underWay.size) await this.pass(100);
      else await pause(20);
    }
  }

  private async picture(): Promise<string> {
    const path = `.cache/journeys/${Date.now()}.png`;
    await this.page.screenshot({ path });
    return path;
  }

  /** Every screen and dialog that a journey comes to must be there for everybody and fit a small phone, once it has come to rest. */
  private async check(): Promise<void> {
    const place = await this.page.evaluate(placeAtRest);
    if (!place || checked.has(place)) return;
    checked.add(place);
    for (const wait of REST) {
      await pause(wait);
      const found = [...(await barriersOn(this.page)), ...(this.isSmall ? await misfitsOn(this.page) : [])];
      if (!found.length || (await this.page.evaluate(placeAtRest)) !== place) return;
      if (wait === REST.at(-1)) this.errors.push(...found.map((fault) => `${place}: ${fault}`));
    }
  }

  /** Waits until the cloud has answered and movements have come to rest. */
  async settle(): Promise<void> {
    for (const ms of [500, 1500]) {
      await this.pass(ms);
      await this.until(async () => !this.underWay.size, 'the cloud');
      await this.page.evaluate(endAnimations);
    }
  }

  /** Waits for a text, or for whatever a locator finds. */
  async see(what: string | Locator): Promise<Locator> {
    const found = (typeof what === 'string' ? this.page.getByText(what) : what).filter({ visible: true });
    await this.until(async () => (await found.count()) > 0, String(what));
    return found.first();
  }

  async tap(what: string | Locator): Promise<void> {
    const found = await this.see(what);
    await this.check();
    if (!this.hasClock) return found.tap();
    await found.tap({ trial: true });
    // Time stands still under the finger: else the app could be busy between the look and the touch, and miss it.
    const { clock } = this.page;
    const target = await found.elementHandle();
    await target?.evaluate(awaitTouch);
    await this.holdTime();
    // A slow machine taps, and says too late that it has.
    const isTapped = await found.tap({ timeout: 1000 }).then(
      () => true,
      () => target?.evaluate(isTouched).catch(() => true),
    );
    await clock.resume();
    if (!isTapped) await this.tap(what);
  }

  /** A slow machine comes too late for a moment that is near. */
  private async holdTime(ahead = 1000): Promise<void> {
    const now = await this.page.evaluate(() => Date.now());
    await this.page.clock.pauseAt(now + ahead).catch(() => this.holdTime(2 * ahead));
  }

  /** Draws a line across the middle of the page. */
  async draw(length = 120): Promise<void> {
    const { mouse } = this.page;
    const { width = 0, height = 0 } = this.page.viewportSize() ?? {};
    await mouse.move((width - length) / 2, height / 2);
    await mouse.down();
    await mouse.move((width + length) / 2, height / 2, { steps: 12 });
    await mouse.up();
  }

  route = (): Promise<string | undefined> =>
    this.page.evaluate(() => globalThis.plumgrove?.state.currentScreen);

  /** Waits until the screen of that route is on top. */
  arriveAt = (route: string): Promise<void> => this.until(async () => (await this.route()) === route, route);

  /** Waits until the app has started and shows the first screen of whoever is signed in. */
  started = (): Promise<void> => this.until(async () => showsScreen(await this.route()), 'the first screen');

  private device?: Promise<CDPSession>;
  /** From now on no more than so many bytes a second go either way; -1 for as many as there are. */
  async slowDown(rate: number): Promise<void> {
    this.device ??= this.page.context().newCDPSession(this.page);
    const device = await this.device;
    const conditions = { offline: false, latency: 50, downloadThroughput: rate, uploadThroughput: rate };
    await device.send('Network.enable');
    await device.send('Network.emulateNetworkConditions', conditions);
  }

  /** Opens a screen by its route, as the app itself would. */
  async open(route: Route, params: object = {}): Promise<void> {
    await this.started();
    await this.page.evaluate(([name, its]) => globalThis.plumgrove.open(name, its), [route, params] as const);
  }
}

declare global {
  var plumgrove: AppForDevelopers;
}
