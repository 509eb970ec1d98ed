import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { AppPage, type OpenOptions } from '../e2e/AppPage';
import { launch } from '../e2e/chromium';
import { serve } from '../e2e/site';
import { waits } from '../src/app/waits';
import { ensureChromium } from './chromium.mjs';
import { exportBundle } from './processes.mjs';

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
    (what) => {
      const [{ responseStart }] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
      return document.evaluate(what, document).iterateNext() && performance.now() - responseStart;
    },
    selector,
    { polling: 40 },
  );
  const time = Number(await seen.jsonValue()) - START;
  await app.close();
  return time;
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
  await app.settle();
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
  await page.evaluate(`
    times = [];
    requestAnimationFrame(function note(time) { times.push(time); requestAnimationFrame(note); });
  `);
  for (let push = 0; push < 4; push++)
    await device.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -3000, speed: 2000 });
  const times = await page.evaluate<number[]>('times');
  await app.close();
  const frames = times.slice(1).map((time, place) => time - (times[place] ?? time));
  return (100 * frames.filter((ms) => ms > 25).length) / frames.length;
}

/** Kinds of memory that the app's own code fills; translated code and the browser's own notes are not among them. */
const OWN = ['array', 'string', 'object', 'closure', 'regexp', 'number', 'symbol', 'concatenated string'];

/** Kilobytes that the app holds on to. */
async function held(device: CDPSession): Promise<number> {
  const parts: string[] = [];
  const take = ({ chunk }: { chunk: string }) => parts.push(chunk);
  device.on('HeapProfiler.addHeapSnapshotChunk', take);
  await device.send('HeapProfiler.collectGarbage');
  await device.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  device.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { nodes, snapshot } = JSON.parse(parts.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [kind, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let sum = 0;
  for (let node = 0; node < nodes.length; node += fields.length)
    if (OWN.includes(types[kind][nodes[node + kind]])) sum += nodes[node + size];
  return sum / 1024;
}

/** Kilobytes that stay behind for each time that something is opened and closed. */
async function growth({ app, device }: Opened, openAndClose: () => Promise<void>): Promise<number> {
  const times = async (count: number) => {
    for (let time = 0; time < count; time++) await openAndClose();
    await app.settle();
    return held(device);
  };
  const before = await times(10);
  return ((await times(TIMES)) - before) / TIMES;
}

const FILM = 'films/frog-english.mp4';
const openFilm = async ({ app, page }: Opened) => {
  const cloud = await page.locator('meta[name=plumgrove-cloud]').getAttribute('content');
  await app.open('AVPlayerWithDownload', { videos: [`http://${cloud}/media/${FILM}`], isDownload: true });
};
const firstPicture = 'document.querySelector("video")?.readyState >= 2 && performance.now()';

/** Milliseconds from the tap on a film that lies on the device to its first picture. */
async function timeToFilm(opened: Opened): Promise<number> {
  const { app, page } = opened;
  await app.started();
  await openFilm(opened);
  await app.tap('Yes, download it first.');
  await page.waitForFunction(firstPicture);
  await app.tap(page.getByLabel('Leave'));
  await app.arriveAt('KidHome');
  await openFilm(opened);
  const answer = await app.see('Yes, use the downloaded file.');
  await slowDown(opened);
  await page.evaluate('addEventListener("pointerup", () => (tapped = performance.now()), true)');
  await answer.tap();
  const seen = Number(
    await (await page.waitForFunction(firstPicture, undefined, { polling: 20 })).jsonValue(),
  );
  const time = seen - (await page.evaluate<number>('tapped'));
  await app.close();
  return time;
}

async function bench(): Promise<void> {
  const { ok, output } = await exportBundle('web', BUNDLE);
  if (!ok) throw new Error(output);
  const site = await serve(path.resolve(BUNDLE));
  const browser = await launch(await ensureChromium());
  const as = 'mum@plumgrove.test';
  const opened = (options: OpenOptions = { as }) => open(browser, site.address, options);
  try {
    console.log(`With the processor slowed down ${SLOWER} times, less the waits that are meant:`);
    report('first download', await firstDownload(browser, site.address), 'kB', 450);
    report('sign-in screen stands', await timeUntil(await opened({}), '//input'), 'ms', 1000);
    const home = '//*[contains(text(), "Rabbit")]';
    report('home stands with its courses', await timeUntil(await opened(), home), 'ms', 1000);
    report('late frames of 100, scrolling 500 rows', await lateFrames(await opened()), '  ', 5);
    const visited = await opened({ as, clock: true });
    const course = async () => {
      await visited.app.open('KidHome2', { ...MANY_ROWS, courseId: '110' });
      await visited.app.pass(1000);
      await visited.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
      await visited.app.pass(500);
    };
    report(`left behind by each of ${TIMES} course pages`, await growth(visited, course), 'kB', 1);
    report('stored film: from the tap to its first picture', await timeToFilm(await opened()), 'ms', 1000);
    const cinema = await opened();
    const player = async () => {
      await openFilm(cinema);
      await cinema.app.tap('No, play by streaming.');
      await cinema.page.waitForFunction(firstPicture);
      await cinema.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
      await cinema.app.arriveAt('KidHome');
    };
    report(`left behind by each of ${TIMES} films`, await growth(cinema, player), 'kB', 1);
  } finally {
    await browser.close();
    site.close();
  }
  console.log(failed.length ? `Over the limit: ${failed.join(', ')}` : 'All within their limits.');
}

bench()
  .catch((error) => {
    console.error(error);
    process.exitCode = 1;
  })
  .finally(() => process.exit());
