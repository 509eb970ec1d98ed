import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { AppPage, type OpenOptions } from '../e2e/AppPage';
import { launch } from '../e2e/chromium';
import { serve } from '../e2e/site';
import { waits } from '../src/app/waits';
import { ensureChromium } from './chromium.mjs';
import { run } from './processes.mjs';

/** How much slower than this machine a family's tablet may be. */
const SLOWER = 4;
const BUNDLE = '.cache/bundles/web';
const TIMES = 50;
const MANY_ROWS = { courseId: '150', courseName: '500', fullscreen: false };
/** The way in, as far as it waits on purpose. */
const START = waits.splashToLayout + waits.routerFadeIn + waits.routerFade;

const failed: string[] = [];
function report(what: string, value: number, unit: string, limit: number): void {
  const isGood = value <= limit;
  if (!isGood) failed.push(what);
  console.log(
    `${isGood ? '✓' : '✗'} ${what.padEnd(52)} ${value.toFixed(1).padStart(8)} ${unit} (at most ${limit})`,
  );
}

interface Opened {
  app: AppPage;
  page: Page;
  device: CDPSession;
}
async function open(browser: Browser, site: string, options: OpenOptions): Promise<Opened> {
  const app = await AppPage.open(browser, site, { language: 'english', ...options });
  return { app, page: app.page, device: await app.page.context().newCDPSession(app.page) };
}
const slowDown = ({ device }: Opened, rate = SLOWER) =>
  device.send('Emulation.setCPUThrottlingRate', { rate });

/** Milliseconds from the page's first byte until something stands on it, less the waits on the way. */
async function timeUntil({ app, page, device }: Opened, selector: string): Promise<number> {
  await app.started();
  await device.send('Network.setCacheDisabled', { cacheDisabled: true });
  await slowDown({ app, page, device });
  await page.reload({ waitUntil: 'commit' });
  const seen = await page.waitForFunction(
    (what) => document.evaluate(what, document).iterateNext() && performance.now(),
    selector,
    { polling: 16 },
  );
  return Number(await seen.jsonValue()) - START;
}

/** Kilobytes that travel before the first screen stands; pictures and letters are packed already. */
async function firstDownload(browser: Browser, site: string): Promise<number> {
  const { app, page } = await open(browser, site, {});
  const files = new Set<string>();
  page.on(
    'request',
    (request) => request.url().startsWith(site) && files.add(new URL(request.url()).pathname),
  );
  await page.reload();
  await app.arriveAt('LoginMain');
  const names = [...files].map((name) => decodeURIComponent(name === '/' ? '/index.html' : name));
  await app.close();
  return names.reduce((sum, name) => sum + gzipSync(readFileSync(path.join(BUNDLE, name))).length, 0) / 1024;
}

/** Of 100 frames, how many come late while a finger pushes a long list. */
async function lateFrames(opened: Opened): Promise<number> {
  const { app, page, device } = opened;
  await app.open('KidHome2', MANY_ROWS);
  await app.settle();
  await slowDown(opened);
  await page.evaluate(() => {
    const times: number[] = [];
    const note = (time: number) => {
      times.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    Object.assign(globalThis, { times });
  });
  for (let push = 0; push < 4; push++)
    await device.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -3000, speed: 2000 });
  const times = await page.evaluate(() => (globalThis as unknown as { times: number[] }).times);
  const frames = times.slice(1).map((time, place) => time - (times[place] ?? time));
  return (100 * frames.filter((ms) => ms > 25).length) / frames.length;
}

/** Kilobytes that stay behind for each time that something is opened and closed. */
async function growth({ app, page, device }: Opened, openAndClose: () => Promise<void>): Promise<number> {
  const used = async () => {
    await device.send('HeapProfiler.collectGarbage');
    return (await device.send('Runtime.getHeapUsage')).usedSize / 1024;
  };
  for (let times = 0; times < 5; times++) await openAndClose();
  await app.settle();
  const before = await used();
  for (let times = 0; times < TIMES; times++) await openAndClose();
  await app.settle();
  const after = await used();
  await page.close();
  return (after - before) / TIMES;
}
const visit =
  ({ app, page }: Opened, route: string, params: object) =>
  async () => {
    await app.open(route, params);
    await app.pass(1000);
    await page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
    await app.pass(500);
  };

async function bench(): Promise<void> {
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', BUNDLE], {
    CI: '1',
    EXPO_OFFLINE: '1',
  });
  if (!ok) throw new Error(output);
  const site = await serve(path.resolve(BUNDLE));
  const browser = await launch(await ensureChromium());
  const as = 'mum@plumgrove.test';
  const opened = (options: OpenOptions = { as }) => open(browser, site.address, options);
  try {
    console.log(`With the processor slowed down ${SLOWER} times, less the waits that are meant:`);
    report('first download', await firstDownload(browser, site.address), 'kB', 450);
    report('sign-in screen stands', await timeUntil(await opened({}), '//input'), 'ms', 1000);
    const home = '//*[contains(text(), "What we learn with our teachers.")]';
    report('home stands', await timeUntil(await opened(), home), 'ms', 1000);
    report('late frames of 100, scrolling 500 rows', await lateFrames(await opened()), '  ', 5);
    const page = await opened({ as, clock: true });
    const course = visit(page, 'KidHome2', { ...MANY_ROWS, courseId: '110' });
    report(`left behind by each of ${TIMES} course pages`, await growth(page, course), 'kB', 5);
  } finally {
    await browser.close();
    site.close();
  }
  console.log(failed.length ? `Over the limit: ${failed.join(', ')}` : 'All within their limits.');
}

bench().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
