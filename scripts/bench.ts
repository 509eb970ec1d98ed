/*
 * Builds the web app, serves it on this machine and drives it in Chromium, to hold times,
 * downloads and memory against fixed limits. A measure gets a newly opened page together with its
 * devtools session, brings the app to where the measuring starts, and as a rule slows the
 * processor only then, so that the preparation stays quick. What it returns goes to report, which
 * prints a line and keeps the names of what went over in one shared list. bench runs the measures
 * one after the other, since they would otherwise take the processor from each other, and names
 * the failed ones at the end.
 */
import path from 'node:path';
import { PDFDocument } from 'pdf-lib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { AppPage, type OpenOptions } from '../e2e/AppPage';
import { launch } from '../e2e/chromium';
import { serve } from '../e2e/site';
import { ensureChromium } from './chromium.mjs';
import { exportBundle } from './processes.mjs';

/** How much slower than this machine a family's tablet may be. */
const SLOWER = 4;
const BUNDLE = '.cache/bundles/web';
const TIMES = 150;
/**
 * 150 rounds in series of 30 give 5 values for growth. An odd number of series has a true middle
 * one for the median.
 */
const SERIES = 30;
/**
 * An XPath, as are the other selectors for timeUntil, because IS_THERE looks them up with
 * document.evaluate.
 */
const FIRST_COURSE = '//*[starts-with(@aria-label, "1. ")]';
const MANY_ROWS = { courseId: '150', courseName: '500', fullscreen: false };

/**
 * Filled by report and read once, at the end of bench.
 */
const failed: string[] = [];
function report(what: string, value: number, unit: string, limit: number): void {
  // A value equal to the limit is still good. NaN is not, since no comparison with it holds: a
  // measure that divides nothing by nothing shows up as failed.
  const isGood = value <= limit;
  if (!isGood) failed.push(what);
  console.log(
    `${isGood ? '✓' : '✗'} ${what.padEnd(52)} ${value.toFixed(1).padStart(8)} ${unit} (at most ${limit})`,
  );
}

/**
 * A page of the app with a devtools session of its own, through which the processor, the network
 * and the heap are reached.
 */
interface Opened {
  app: AppPage;
  page: Page;
  device: CDPSession;
}
async function open(browser: Browser, site: string, options: OpenOptions): Promise<Opened> {
  // The measures find buttons by their English words, so English is set unless the options name
  // another language.
  const app = await AppPage.open(browser, site, { language: 'english', ...options });
  return { app, page: app.page, device: await app.page.context().newCDPSession(app.page) };
}
/**
 * The rate holds until it is set again, so whatever a measure does after this call is slowed too.
 */
const slowDown = ({ device }: Opened, rate = SLOWER) =>
  device.send('Emulation.setCPUThrottlingRate', { rate });

/** 1.6 Mbit a second, and 150 ms for each question and answer. */
const SLOW_NETWORK = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 90_000,
};

/** What a user sees and could touch: it is in view with its pictures, nothing lies above it, and it has faded in. */
const IS_THERE = `(what) => {
  const found = document.evaluate(what, document).iterateNext();
  if (!found || ![found, ...found.querySelectorAll('img')].every(({ complete = true }) => complete)) return false;
  const { left, top, width, height } = found.getBoundingClientRect();
  const above = document.elementFromPoint(left + width / 2, top + height / 2);
  if (!above || !(found.contains(above) || above.contains(found))) return false;
  let opacity = 1;
  for (let one = found; one; one = one.parentElement) opacity *= getComputedStyle(one).opacity;
  return opacity > 0.8 && performance.now();
}`;

/** Milliseconds from the call of the page until something stands on it, each as a user would wait for it. */
async function timeUntil(
  { app, page, device }: Opened,
  selectors: string[],
  network?: typeof SLOW_NETWORK,
): Promise<number[]> {
  // The app starts once at full speed, and only the reload below is measured. Without this wait
  // the slowed processor would also draw out the first start.
  await app.started();
  // Otherwise the reload would find its files in the cache and need hardly any network.
  await device.send('Network.setCacheDisabled', { cacheDisabled: true });
  if (network) await device.send('Network.emulateNetworkConditions', network);
  await slowDown({ app, page, device });
  // Returns as soon as the new page begins, so that the waiting below starts before anything is
  // drawn. The clock of performance.now() starts anew with that page, so its values are already
  // the milliseconds since the reload.
  await page.reload({ waitUntil: 'commit' });
  // All selectors are watched at the same time, so a late one doesn't hold up the time of an early
  // one. IS_THERE gives false or the time of its look, which ends the wait and is its result; with
  // a look each 40 ms, a time can be about that much too long.
  const seen = selectors.map((what) =>
    page.waitForFunction(`(${IS_THERE})(${JSON.stringify(what)})`, undefined, { polling: 40 }),
  );
  const times = await Promise.all(seen.map(async (time) => Number(await (await time).jsonValue())));
  await app.close();
  return times;
}

/** Kilobytes that travel before the first screen stands, as the browser counts them. */
async function firstDownload(browser: Browser, site: string): Promise<number> {
  // Without "as" in the options nobody is signed in, so the first screen is the sign-in.
  const { app, page, device } = await open(browser, site, {});
  await app.started();
  await app.settle();
  // The browser reports loadingFinished only once this is enabled. It comes after the first load
  // has settled, so that only the reload is counted.
  await device.send('Network.enable');
  await device.send('Network.setCacheDisabled', { cacheDisabled: true });
  let sum = 0;
  // The length is in bytes as they came over the wire, so compressed files count by their
  // compressed size.
  device.on('Network.loadingFinished', ({ encodedDataLength }) => {
    sum += encodedDataLength;
  });
  await page.reload();
  await app.arriveAt('LoginMain');
  await app.settle();
  await app.close();
  return sum / 1024;
}

/** What the browser notes of each frame, among other things. */
interface FrameEvent {
  name: string;
  ph: string;
  args: { frame_reporter?: { state: string; scroll_state: string; checkerboarded_needs_raster: boolean } };
}
/**
 * Of 100 frames in which a long list moves, how many a user sees come late or with cards missing. The display moves a
 * list by itself, so the page's own thread may be late unseen, as long as the cards are there.
 */
async function lateFrames(opened: Opened): Promise<number> {
  const { app, page, device } = opened;
  await app.open('KidHome2', MANY_ROWS);
  await app.see('3. ');
  // The list has to be at rest before the tracing starts, or frames of its arrival would be
  // counted.
  await app.settle();
  await slowDown(opened);
  // Adds up, from one scroll event to the next, how long the list moved and how long its lower
  // edge had no card. With steps of 16, 16 and 40 ms, of which the last one found a gap, moving is
  // 72 and missing 40. Both are kept in a global of the page, where they are read after the
  // gestures.
  await page.evaluate(`
    time = { moving: 0, missing: 0 };
    let before = performance.now();
    addEventListener('scroll', ({ target }) => {
      const passed = performance.now() - before;
      before += passed;
      time.moving += passed;
      // What lies there was drawn for the place before: without a cell it is the list itself, which is far higher.
      const { left, bottom } = target.getBoundingClientRect();
      const lowest = document.elementFromPoint(left + 60, bottom - 1);
      if (lowest.clientHeight > innerHeight) time.missing += passed;
    }, true);
  `);
  const browser = page.context().browser() as Browser;
  // "-*" turns off the usual categories, so that the trace holds little besides the notes on
  // frames and costs little itself.
  await browser.startTracing(page, { categories: ['-*', 'benchmark'] });
  // Four pushes of 3000 pixels at 2000 pixels a second: about 6 seconds of movement.
  for (let push = 0; push < 4; push++)
    await device.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -3000, speed: 2000 });
  const { traceEvents } = JSON.parse(`${await browser.stopTracing()}`);
  const { moving, missing } = await page.evaluate<{ moving: number; missing: number }>('time');
  await app.close();
  // Takes only the beginning ("b") of each frame's note, as its end would count it twice. Notes
  // without a frame_reporter fall out through the empty list, then frames in which nothing
  // scrolled or nothing was to be drawn.
  const frames = (traceEvents as FrameEvent[])
    .filter(({ name, ph }) => name === 'PipelineReporter' && ph === 'b')
    .flatMap(({ args }) => args.frame_reporter ?? [])
    .filter((frame) => frame.scroll_state !== 'SCROLL_NONE' && frame.state !== 'STATE_NO_UPDATE_DESIRED');
  const late = frames.filter((frame) => frame.state === 'STATE_DROPPED' || frame.checkerboarded_needs_raster);
  // Two shares are added: 4 late frames of 400 and 60 ms with gaps of 6000 give 100 * (0.01 +
  // 0.01) = 2. If nothing moved, this is NaN, which report counts as failed.
  return 100 * (late.length / frames.length + missing / moving);
}

/** Kinds of memory that the app's own code fills; translated code and the browser's own notes are not among them. */
const OWN = ['array', 'string', 'object', 'closure', 'regexp', 'number', 'symbol', 'concatenated string'];

/** Kilobytes that the app holds on to. */
async function held(device: CDPSession): Promise<number> {
  // The snapshot arrives as pieces of one JSON text, which can be read only when all are joined in
  // their order.
  const parts: string[] = [];
  const take = ({ chunk }: { chunk: string }) => parts.push(chunk);
  device.on('HeapProfiler.addHeapSnapshotChunk', take);
  // For whoever looks at the log the browser keeps all that was ever written there.
  await device.send('Runtime.discardConsoleEntries');
  // What nobody holds any more must go first, or it would count as kept.
  await device.send('HeapProfiler.collectGarbage');
  await device.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  // growth calls this again and again on one session: a listener left behind would go on
  // collecting later snapshots.
  device.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { nodes, snapshot } = JSON.parse(parts.join(''));
  // All nodes lie in one flat list of numbers, and the meta data tells which field stands where.
  // With 7 fields to a node, the third node begins at 14 and its type is at 14 + kind. That type
  // is itself a number, an index into the names in types[kind].
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [kind, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let sum = 0;
  for (let node = 0; node < nodes.length; node += fields.length)
    if (OWN.includes(types[kind][nodes[node + kind]])) sum += nodes[node + size];
  return sum / 1024;
}

/**
 * Sorts the given array itself. Of an even count it takes the upper of the two middle values: 3 of
 * 1, 2, 3 and 4.
 */
const median = (values: number[]): number =>
  values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** Kilobytes that stay behind for each time that something is opened and closed. */
async function growth({ app, device }: Opened, openAndClose: () => Promise<void>): Promise<number> {
  // Repeats the round, lets the app come to rest and then weighs the memory.
  const times = async (count: number) => {
    for (let time = 0; time < count; time++) await openAndClose();
    await app.settle();
    return held(device);
  };
  // What the home fetches anew meanwhile comes once: only what grows each time is left behind.
  const grown: number[] = [];
  // The first series is not counted: it fills caches and whatever else is made only once, and
  // gives the value to start from.
  let before = await times(SERIES);
  while (grown.length < TIMES / SERIES) {
    const now = await times(SERIES);
    // From 4000 kB to 4060 kB in a series of 30 is 2 kB for each round.
    grown.push((now - before) / SERIES);
    before = now;
  }
  // The middle value, unlike the mean, isn't moved by one series in which something was fetched or
  // cleared away.
  return median(grown);
}

const FILM = 'films/frog-english.mp4';
const openFilm = async ({ app, page }: Opened) => {
  // The page itself names the host of its cloud, so the film's address fits whichever cloud the
  // served app uses.
  const cloud = await page.locator('meta[name=plumgrove-cloud]').getAttribute('content');
  await app.open('AVPlayerWithDownload', { videos: [`http://${cloud}/media/${FILM}`], isDownload: true });
};
/**
 * From readyState 2 on, a video has the picture for its present place. While there is no video,
 * undefined >= 2 is false and the wait goes on.
 */
const firstPicture = 'document.querySelector("video")?.readyState >= 2 && performance.now()';

/** Milliseconds from when a film that lies on the device is chosen to its first picture. */
async function timeToFilm(opened: Opened): Promise<number> {
  const { app, page } = opened;
  // The first round, at full speed, only brings the film onto the device. The second one is slowed
  // and measured.
  await app.started();
  await openFilm(opened);
  await app.tap('Yes, download it first.');
  await page.waitForFunction(firstPicture);
  await app.tap(page.getByLabel('Leave'));
  await app.arriveAt('KidHome');
  await slowDown(opened);
  await openFilm(opened);
  const use = await app.see('Yes, use the downloaded file.');
  // A tap takes its time to get here.
  await page.evaluate("addEventListener('touchend', (end) => { tapped = end.timeStamp; }, true)");
  await use.tap();
  const seen = Number(
    await (await page.waitForFunction(firstPicture, undefined, { polling: 20 })).jsonValue(),
  );
  const time = seen - (await page.evaluate<number>('tapped'));
  await app.close();
  return time;
}

/**
 * Draws one short stroke, from the given point 12 pixels to the right and 8 down.
 */
async function drawAt({ page }: Opened, x: number, y: number): Promise<void> {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 12, y + 8);
  await page.mouse.up();
}
const MARKS = 500;
/** Milliseconds from a move of the finger to the line under it, on a board that is full already. */
async function timeToLine(opened: Opened): Promise<number> {
  const { app, page } = opened;
  await app.open('DragAndDrop');
  await app.see(page.getByLabel('Ellipse'));
  await app.settle();
  // Sets the strokes in rows of 25: number 26 starts at 40 + 12 * 1 = 52 and 150 + 16 * 1 = 166.
  // The last of the 20 rows ends at 462, above the line that is measured, which swings between 490
  // and 550.
  for (let mark = 0; mark < MARKS; mark++)
    await drawAt(opened, 40 + 12 * (mark % 25), 150 + 16 * Math.floor(mark / 25));
  await slowDown(opened);
  // The callback for the next frame runs before that frame is drawn. The message it sends to
  // itself arrives as a task of its own afterwards, so the time takes in the work of drawing.
  await page.evaluate(`
    times = [];
    addEventListener('mousemove', ({ timeStamp }) => requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => times.push(performance.now() - timeStamp);
      port2.postMessage('');
    }), true);
  `);
  await page.mouse.move(60, 520);
  await page.mouse.down();
  for (let step = 0; step < 100; step++) {
    await page.mouse.move(60 + 2 * step, 520 + 30 * Math.sin(step / 5));
    // About one move for each frame of a display with 60 a second.
    await page.waitForTimeout(16);
  }
  const times = await page.evaluate<number[]>('times');
  await app.close();
  return median(times);
}

const PAGES = 10;
/** Milliseconds from the tap on "Done" until a document with drawings on every page is handed over. */
async function timeToHandOver(opened: Opened): Promise<number> {
  const { app, page } = opened;
  // Each page bears its number in large figures, so that there is something to draw behind the
  // strokes.
  const document = await PDFDocument.create();
  for (let sheet = 1; sheet <= PAGES; sheet++) document.addPage().drawText(`${sheet}`, { y: 300, size: 200 });
  const letters = await document.saveAsBase64({ dataUri: true });
  await app.started();
  // The document travels as a data address within the script and becomes a blob in the page.
  // "give" is called with the finished work and notes the time in a global, which the wait below
  // looks for.
  await page.evaluate(`(async () => {
    const file = await (await fetch('${letters}')).blob();
    const background = { address: URL.createObjectURL(file), isPdf: true };
    plumgrove.open('DragAndDrop', { background, give: () => (given = performance.now()) });
  })()`);
  // Waits for each page to stand before drawing on it, so that the stroke lands on the right one.
  // After the last there is no next page to tap for.
  for (let sheet = 1; sheet <= PAGES; sheet++) {
    await app.see(`${sheet}/${PAGES}`);
    await app.settle();
    await drawAt(opened, 190, 350);
    if (sheet < PAGES) await app.tap(page.getByLabel('Next page'));
  }
  await slowDown(opened);
  // Taken before the tap, so the way of the tap to the page is part of the time.
  const begun = await page.evaluate<number>('performance.now()');
  await app.tap(page.getByLabel('Done'));
  const given = await page.waitForFunction('globalThis.given', undefined, { timeout: 60_000 });
  const time = Number(await given.jsonValue()) - begun;
  await app.close();
  return time;
}

async function bench(): Promise<void> {
  const { ok, output } = await exportBundle('web', BUNDLE);
  if (!ok) throw new Error(output);
  const site = await serve(path.resolve(BUNDLE));
  const browser = await launch(await ensureChromium());
  const as = 'mum@plumgrove.test';
  // By default somebody is signed in. Passing {} replaces the whole default, and so leads to the
  // sign-in.
  const opened = (options: OpenOptions = { as }) => open(browser, site.address, options);
  try {
    console.log(`With the processor slowed down ${SLOWER} times:`);
    report('first download', await firstDownload(browser, site.address), 'kB', 440);
    const [signIn] = await timeUntil(await opened({}), ['//input']);
    report('the sign-in can be typed in', signIn, 'ms', 1800);
    const [home] = await timeUntil(await opened(), [FIRST_COURSE]);
    report('the home stands with its courses', home, 'ms', 2200);
    const [logo, slowSignIn] = await timeUntil(await opened({}), ['//img', '//input'], SLOW_NETWORK);
    report('on a slow network: the logo', logo, 'ms', 1000);
    report('on a slow network: the sign-in', slowSignIn, 'ms', 3500);
    const [slowHome] = await timeUntil(await opened(), [FIRST_COURSE], SLOW_NETWORK);
    report('on a slow network: the home', slowHome, 'ms', 4800);
    // Each device gets a page of its own, which lateFrames closes again.
    for (const device of ['phone', 'tablet'] as const)
      report(
        `of 100 frames late or with gaps: 500 rows, ${device}`,
        await lateFrames(await opened({ as, device })),
        '  ',
        5,
      );
    report(`from the finger to its line, among ${MARKS} others`, await timeToLine(await opened()), 'ms', 80);
    report(`${PAGES} drawn pages are handed over`, await timeToHandOver(await opened()), 'ms', 6000);
    // This page stays open through all rounds, since only then can what one round leaves behind
    // add up.
    const visited = await opened({ as, clock: true });
    const course = async () => {
      await visited.app.open('KidHome2', { ...MANY_ROWS, courseId: '110' });
      await visited.app.pass(1000);
      await visited.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
      await visited.app.pass(500);
    };
    report(`left behind by each of ${TIMES} course pages`, await growth(visited, course), 'kB', 1);
    report(
      'stored film: from its opening to its first picture',
      await timeToFilm(await opened()),
      'ms',
      1000,
    );
    const cinema = await opened();
    // A round must end where it began, at the home: otherwise the next film would be opened on top
    // of the last.
    const player = async () => {
      await openFilm(cinema);
      await cinema.app.tap('No, play by streaming.');
      await cinema.page.waitForFunction(firstPicture);
      await cinema.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
      await cinema.app.arriveAt('KidHome');
    };
    report(`left behind by each of ${TIMES} films`, await growth(cinema, player), 'kB', 1);
  } finally {
    // Also reached when a measure throws, so neither the browser nor the server outlives the run.
    // Pages that are still open go with the browser.
    await browser.close();
    site.close();
  }
  console.log(failed.length ? `Over the limit: ${failed.join(', ')}` : 'All within their limits.');
}

const USAGE = 'npm run bench: measures what a slow tablet would feel. It takes some minutes, and no options.';

// Any argument at all only prints the usage. The exit at the end doesn't wait for handles that are
// still open, and keeps the exit code that a failure has set.
(process.argv.length > 2 ? Promise.resolve(console.log(USAGE)) : bench())
  .catch((error) => {
    console.error(error);
    process.exitCode = 1;
  })
  .finally(() => process.exit());
