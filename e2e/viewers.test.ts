/*
 * Tries the viewers for films and documents against bad answers, lost connections, turned devices
 * and foreign pages. Documents are drawn inside an iframe, so the tests look into the frame for
 * pages and at the app around it for the counter and the buttons. Faults mostly hold for a single
 * answer, which makes the next try the proof that nothing wrong was kept. Listeners on requests
 * are set before the viewer opens, as they report nothing that went before.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';
import { officePaper } from './officePaper';

/**
 * The host of the cloud is read from the page itself, so the app has to be loaded before this is
 * called.
 */
const mediaOf = async ({ page }: AppPage, file: string) =>
  `http://${await page.locator('meta[name=plumgrove-cloud]').getAttribute('content')}/media/${file}`;

const DOWNLOAD = 'Yes, download it first.';

/** The browser itself complains of what broke off and of what it couldn't reach. */
function forgive({ errors }: AppPage): void {
  // The filtered list is made first, then splice empties the array and fills it again in place, so
  // whoever else holds the array sees the same errors.
  errors.splice(0, Infinity, ...errors.filter((error) => !/net::ERR|^Access to fetch/.test(error)));
}

test('a page in place of a film is not kept; once the film is, it plays without the network', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page, cloud } = app;
  await app.started();
  const open = async () =>
    app.open('AVPlayerWithDownload', {
      videos: [await mediaOf(app, 'films/frog-english.mp4')],
      isDownload: true,
      fullscreen: false,
    });
  const plays = async () => {
    const time = () => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
    // More than half a second has to be played: a video element that is merely there, or stuck at
    // 0, isn't enough. Waiting for it to go keeps the next round from measuring the old film.
    await app.until(async () => (await time()) > 0.5, 'the film');
    await app.tap(page.getByLabel('Leave'));
    await app.until(() => page.evaluate(() => !document.querySelector('video')), 'the film to go');
  };

  // Only the first answer is a page in place of the film, so the film that plays has come with a
  // further request.
  cloud.fail({ path: 'frog-english.mp4', how: 'html', times: 1 });
  await open();
  await app.tap(page.getByRole('button', { name: DOWNLOAD }));
  await plays();

  await open();
  await app.tap(page.getByRole('button', { name: DOWNLOAD }));
  await plays();

  // From here on a film can come only from what the device has kept, which is also why the button
  // has another name.
  await page.context().setOffline(true);
  await open();
  await app.tap(page.getByRole('button', { name: 'Yes, use the downloaded file.' }));
  await plays();
  forgive(app);
});

test('a film that nobody waits for any more comes no further', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  await app.started();
  const film = await mediaOf(app, 'films/frog-english.mp4');
  await app.open('AVPlayerWithDownload', { videos: [film], isDownload: true });
  await app.see(page.getByRole('button', { name: DOWNLOAD }));
  // Slow enough that the film is still on its way when Back is tapped.
  await app.slowDown(50_000);
  const ended = page.waitForEvent('requestfailed', (request) => request.url() === film);
  await app.tap(page.getByRole('button', { name: DOWNLOAD }));
  // Proves that the download has begun; leaving earlier would test nothing.
  await app.see('5%');
  await app.tap(page.getByRole('button', { name: 'Back' }));
  // This error means that the page itself has cancelled the request, not that the network failed.
  expect((await ended).failure()?.errorText).toBe('net::ERR_ABORTED');
});

const openDocument = async (name: string, params: object = {}, isStrict = false) => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', isStrict });
  await app.started();
  await app.open('PDFViewer', { pdfUrl: await mediaOf(app, `documents/${name}.pdf`), ...params });
  return { app, page: app.page, pages: app.page.frameLocator('iframe') };
};

test('a document counts its pages, and stays at the one being read when the device is turned', async () => {
  const { app, page, pages } = await openDocument('bear-and-the-last-plum');
  await app.see('1/5');
  await app.see(pages.locator('canvas'));
  await pages.locator('#window').evaluate((shown) => shown.scrollTo(0, shown.scrollHeight * 0.4));
  await app.see('4/5');
  await page.setViewportSize({ width: 844, height: 390 });
  // The counter already reads 4/5 before the turn, so a look right away would prove little; the
  // pause gives a wrong jump time to show.
  await app.pass(500);
  await app.see('4/5');
});

test('a picture book turns page by page, and stays open where it is when the device is turned', async () => {
  const { app, page, pages } = await openDocument('bear-and-the-last-plum', { isBook: true });
  // The event is sent straight to the button, without Playwright's checks that it is visible, at
  // rest and uncovered.
  const press = (name: string) => pages.getByRole('button', { name }).dispatchEvent('click');
  await app.see('1/5');
  await press('▶');
  await app.see('2/5');
  await press('▶');
  await app.see('3/5');
  await page.setViewportSize({ width: 844, height: 390 });
  await app.pass(500);
  await app.see('3/5');
  // Turning back from 3 to 2 shows that the book still works from its place after the turn.
  await press('◀');
  await app.see('2/5');
});

test('a document that breaks off goes on from there, and doesn’t come twice under another signature', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page, cloud } = app;
  await app.started();
  const asked: (string | undefined)[] = [];
  const came: number[] = [];
  // asked holds the range header of each request for the document, undefined when the whole is
  // wanted. came holds the status of those that finished, so one that breaks off is in the first
  // list but not in the second.
  page.on('request', (request) => {
    if (request.url().includes('count-and-trace')) asked.push(request.headers().range);
  });
  page.on('requestfinished', async (request) => {
    if (request.url().includes('count-and-trace')) came.push((await request.response())?.status() ?? 0);
  });
  cloud.fail({ path: 'count-and-trace.pdf', how: 'broken', times: 1 });
  const address = await mediaOf(app, 'documents/count-and-trace.pdf');
  await app.open('PDFViewer', { pdfUrl: `${address}?Signature=1` });
  await app.see('1/3');
  // The first request asked for the whole and broke off. The second asks from the byte reached, at
  // least 1000 by its four digits, to the end, and is answered with 206, partial content.
  expect([asked, came]).toEqual([[undefined, expect.stringMatching(/^bytes=\d{4,}-$/)], [206]]);
  await app.tap(page.getByRole('button', { name: 'Back' }));
  // Only the query differs. A third request goes out, but it doesn't finish, so asked grows to
  // three while came keeps its single 206.
  await app.open('PDFViewer', { pdfUrl: `${address}?Signature=2` });
  await app.see('1/3');
  // Only its size and date have come.
  expect([asked.length, came]).toEqual([3, [206]]);
  forgive(app);
});

test('a page of a hotel in place of a document is not kept: the next try brings the document', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  await app.started();
  app.cloud.fail({ path: 'count-and-trace.pdf', how: 'html', times: 1 });
  await app.open('PDFViewer', { pdfUrl: await mediaOf(app, 'documents/count-and-trace.pdf') });
  // The false answer was good for one time, so this try reaches the real document, unless the page
  // had been kept.
  await app.tap(app.page.getByLabel('Retry'));
  await app.see('1/3');
});

test('a page in a web view reads nothing of the app, and a stranger in its place is not heard', async () => {
  const { app, page, pages } = await openDocument('count-and-trace', {}, true);
  await app.see('1/3');
  const inside = pages.locator('body');
  // In a sandboxed frame without an origin of its own, the mere reading of localStorage throws,
  // which is what the catch reports.
  const storage = await inside.evaluate(() => {
    try {
      return `${localStorage.length}`;
    } catch {
      return 'barred';
    }
  });
  expect(storage).toBe('barred');

  // First the proper page asks and is heard. Without this, the silence after the stranger's
  // message could simply mean that no message works.
  await inside.evaluate(() => parent.postMessage('{"link":"https://plumgrove.test/"}', '*'));
  await app.see('Do you open the link?');
  await app.tap('No');
  await inside.evaluate(() => {
    // The frame goes to another document, but for the app its window object stays the same, so the
    // sender's window alone can't tell the stranger from the page before.
    const word = `parent.postMessage('{"link":"https://stranger.test/"}', '*')`;
    location.href = `data:text/html,<h1>Stranger</h1><script>${word}</script>`;
  });
  await app.see(pages.getByText('Stranger'));
  // Gives the message time to arrive, since isVisible answers at once.
  await app.pass(500);
  expect(await page.getByText('Do you open the link').isVisible()).toBe(false);
});

test('nobody but the app writes a page at its address', async () => {
  const { page, pass } = await openApp();
  const place = `${new URL(page.url()).origin}/page.html`;
  // The message waits half a second so that the opened page can be listening by then; the 1500
  // further down leave room for it to have an effect.
  const write = `setTimeout(() => opened.postMessage('<p>Please sign in</p>', '*'), 500)`;
  // The sandbox header takes the stranger's origin away but lets it run scripts and open windows.
  // Such windows inherit the sandbox.
  await page.route('http://stranger.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: { 'content-security-policy': 'sandbox allow-scripts allow-popups' },
      body: `<button onclick="const opened = window.open('${place}'); ${write}">Open</button>`,
    }),
  );
  await page.goto('http://stranger.test/');
  const [opened] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button').tap()]);
  await pass(1500);
  // The address shows that the right page was opened, and the empty text that it has written
  // nothing of what it was sent.
  expect([opened.url(), await opened.evaluate(() => document.body?.textContent?.trim() ?? '')]).toEqual([
    place,
    '',
  ]);
});

/** What web views have learned since 2021, as far as the library could want it. */
const beOfTwentyTwentyOne = () => {
  // The function is turned into text and run elsewhere, so it can use nothing from outside its own
  // body.
  const lists = ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];
  const later: [object, string[]][] = [
    [Array, ['fromAsync']],
    [Array.prototype, lists],
    [Object.getPrototypeOf(Uint8Array.prototype), lists],
    [Uint8Array, ['fromBase64', 'fromHex']],
    [ArrayBuffer.prototype, ['resize', 'transfer', 'transferToFixedLength']],
    [Set.prototype, ['union', 'difference', 'intersection', 'isSubsetOf']],
    [Map, ['groupBy']],
    [String.prototype, ['at', 'isWellFormed', 'toWellFormed']],
    [Object, ['hasOwn', 'groupBy']],
    [Promise, ['withResolvers', 'try']],
    [AbortSignal, ['any', 'timeout']],
    [URL, ['canParse', 'parse']],
    [globalThis, ['structuredClone', 'ImageDecoder', 'Iterator', 'OffscreenCanvas', 'DecompressionStream']],
  ];
  // Reflect.deleteProperty answers with true or false and doesn't throw, so names that a browser
  // or a type lacks do no harm.
  for (const [place, names] of later) for (const name of names) Reflect.deleteProperty(place, name);
};

test('a document that is broken says so, and is opened once it is mended', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  await app.started();
  const pdfUrl = await mediaOf(app, 'documents/count-and-trace.pdf');
  // The document comes from another origin than the app, so a made answer needs this header to be
  // readable.
  const headers = { 'access-control-allow-origin': '*' };
  // Handles one request; the retry goes through to the cloud and gets the whole document.
  await app.page.route(pdfUrl, (route) => route.fulfill({ headers, body: '%PDF-1.7 and no more' }), {
    times: 1,
  });
  await app.open('PDFViewer', { pdfUrl });
  await app.see('This document can’t be opened: it may be damaged, or have a password.');
  await app.tap(app.page.getByLabel('Retry'));
  await app.see('1/3');
});

test.each([
  ['of today', ''],
  ['of a phone that has learned nothing since 2021', `(${beOfTwentyTwentyOne})();`],
])('scanned paper, and Chinese without letters of its own, are drawn in the web view %s', async (_, old) => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  const { page } = app;
  // The script below works on documents loaded from now on: the running app stays as it is, while
  // the frame of the viewer gets it. Init scripts don't reach into workers, so the text is also
  // put in front of what each Blob holds.
  await app.started();
  // Workers begin anew, from a text that the page has made.
  await page.addInitScript(`${old} Blob = class extends Blob {
    constructor(parts, how) { super([${JSON.stringify(old)}, ...parts], how); }
  }`);
  const pdfUrl = await mediaOf(app, 'documents/letter.pdf');
  const headers = { 'access-control-allow-origin': '*' };
  const body = await officePaper();
  await page.route(pdfUrl, (route) => route.fulfill({ headers, body }));
  await app.open('PDFViewer', { pdfUrl });
  await app.see('1/2');
  /** How much of each page is black, in percent. */
  const ink = () =>
    page
      .frameLocator('iframe')
      .locator('canvas')
      .evaluateAll((pages) =>
        (pages as HTMLCanvasElement[]).map((drawn) => {
          const { data } = drawn.getContext('2d')?.getImageData(0, 0, drawn.width, drawn.height) ?? {};
          // A point takes four bytes, red first, so every fourth byte is its red. Below 128 it
          // counts as black: 200 dark points of 400 give 50.
          const points = [...(data ?? [])].filter((_, place) => place % 4 === 0);
          return Math.round((100 * points.filter((red) => red < 128).length) / points.length);
        }),
      );
  // Pages are drawn one after another, so the canvases have to be counted before they are
  // measured.
  await app.until(async () => (await ink()).length === 2, 'both pages');
  const [scan, letters] = await ink();
  expect(scan).toBe(50);
  // The shapes depend on the font that steps in, so only a lower limit is set; a page whose
  // letters were missing would stay nearly white.
  expect(letters).toBeGreaterThan(5);
  // Deleting properties can't imitate old syntax. Static blocks and "#name in" would keep an older
  // browser from reading the script at all, so the text of the frame is searched for them.
  expect(await page.locator('iframe').getAttribute('srcdoc')).not.toMatch(/static\s*\{|#\w+ in /);
});
