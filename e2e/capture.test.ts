import { readFileSync } from 'node:fs';
import path from 'node:path';
import { PDFDocument } from 'pdf-lib';
import type { Page } from 'playwright-core';
import type { AppPage, OpenOptions } from './AppPage';
import { openApp } from './browser';
import { codeOf, photoOf } from './codes';

const button = ({ page }: AppPage, name: string) => page.getByRole('button', { name, exact: true });

/** The family's task at the station, where a child can hand in whatever it makes. */
async function openTask(options: OpenOptions = { device: 'phoneAcross' }): Promise<AppPage> {
  const app = await openApp({ as: 'mei', language: 'english', ...options });
  await atTask(app);
  return app;
}
async function atTask(app: AppPage): Promise<void> {
  await app.open('GodotWebView');
  await app.tap(button(app, 'Close'));
  const station = app.page.frameLocator('iframe').first();
  await station.locator('#openEvalTask').dispatchEvent('click');
  await app.see('Upload Methods');
}
async function handIn(app: AppPage): Promise<Buffer> {
  await app.tap(button(app, 'Submit'));
  await app.see('Submission Completed!');
  const [work] = app.cloud.world.submissions;
  const { body } = await app.cloud.handle({ method: 'GET', url: work.file, headers: {} });
  return Buffer.from(body);
}
async function choose(app: AppPage, tile: string, files: Parameters<Page['setInputFiles']>[1]) {
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap(app.page.getByLabel(tile));
  await (await chooser).setFiles(files);
}

/** How much of a picture has pure blue ink on it, in percent. */
const blueOn = ({ page }: AppPage, picture: Buffer) =>
  page.evaluate(async (letters) => {
    const photo = await createImageBitmap(await (await fetch(`data:image/png;base64,${letters}`)).blob());
    const pen = new OffscreenCanvas(photo.width, photo.height).getContext('2d');
    pen?.drawImage(photo, 0, 0);
    const { data = [] } = pen?.getImageData(0, 0, photo.width, photo.height) ?? {};
    let count = 0;
    for (let place = 0; place < data.length; place += 4)
      if (data[place] === 0 && data[place + 1] === 0 && data[place + 2] === 255) count++;
    return (400 * count) / data.length;
  }, picture.toString('base64'));

type Place = [x: number, y: number];
/** Fingers on the glass, always the same one first. */
async function fingersOn({ page }: AppPage) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: Place[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map(([x, y], id) => ({ x, y, id })),
    });
  return {
    /** They come down one after the other, go their ways in ten steps, and rest a moment. */
    async drag(...ways: [from: Place, to: Place][]) {
      const at = (step: number) =>
        ways.map(([[x, y], [toX, toY]]): Place => [x + ((toX - x) * step) / 10, y + ((toY - y) * step) / 10]);
      for (const count of ways.keys()) await touch('touchStart', ...at(0).slice(0, count + 1));
      for (let step = 1; step <= 10; step++) await touch('touchMove', ...at(step));
      await page.waitForTimeout(50);
      await touch('touchMove', ...at(10));
      await touch('touchEnd');
    },
  };
}
/** A line across the middle of the page, while the hand rests on something. */
async function drawLeaningOn(app: AppPage, tool: string, length: number): Promise<void> {
  const { page } = app;
  const { x = 0, y = 0 } = (await page.getByLabel(tool, { exact: true }).boundingBox()) ?? {};
  const hand: Place = [x + 20, y + 20];
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  const { drag } = await fingersOn(app);
  await drag(
    [hand, hand],
    [
      [(width - length) / 2, height / 2],
      [(width + length) / 2, height / 2],
    ],
  );
}

/** Where the newest line lies on the display, and the paper below it. */
const drawnOn = ({ page }: AppPage) =>
  page.evaluate(() => {
    const placeOf = (part?: Element) => {
      const { left = 0, top = 0, right = 0, bottom = 0 } = part?.getBoundingClientRect() ?? {};
      return [left, top, right, bottom].map(Math.round);
    };
    const papers = [...document.querySelectorAll('svg[viewBox^="0 0 1000 "]')];
    const lines = papers.flatMap((paper) => [...paper.querySelectorAll('path')]);
    return { line: placeOf(lines.at(-1)), paper: placeOf(papers[0]) };
  });

test('a line lies under the finger, drawn closer and after a turn, too; what was drawn before stays where it was', async () => {
  const app = await openApp({ as: 'mei', device: 'tablet', language: 'english' });
  await app.open('DragAndDrop');
  await app.see(app.page.getByLabel('Ellipse'));
  await app.settle();
  const { drag } = await fingersOn(app);
  await drag([
    [300, 400],
    [500, 460],
  ]);
  const upright = await drawnOn(app);
  expect(upright.line).toEqual([300, 400, 500, 460]);

  await app.page.setViewportSize({ width: 1180, height: 820 });
  await app.settle();
  const across = await drawnOn(app);
  const partOf = ({ line, paper: [left, top, right, bottom] }: typeof across) =>
    line.map((edge, side) =>
      (side % 2 ? (edge - top) / (bottom - top) : (edge - left) / (right - left)).toFixed(2),
    );
  expect(partOf(across)).toEqual(partOf(upright));

  await drag(
    [
      [560, 400],
      [500, 400],
    ],
    [
      [620, 400],
      [680, 400],
    ],
  );
  await drag([
    [450, 300],
    [650, 360],
  ]);
  const { line, paper } = await drawnOn(app);
  expect(line).toEqual([450, 300, 650, 360]);
  expect((paper[2] - paper[0]) / (across.paper[2] - across.paper[0])).toBeGreaterThan(2);

  await drawLeaningOn(app, 'Back', 100);
  expect((await drawnOn(app)).line).toEqual([540, 410, 640, 410]);
});

test('a drawing on the task’s own picture outlives a closed app and a turn, and arrives', async () => {
  const app = await openTask({ device: 'tablet', isOldSafari: true });
  const openBoard = async () => {
    await app.tap(app.page.getByLabel('Sketchboard'));
    await app.tap(app.page.getByLabel(/^1\/\d$/));
    await app.see(app.page.getByLabel('Ellipse'));
    await app.settle();
  };
  await openBoard();
  await app.tap(app.page.getByLabel('Blue', { exact: true }));
  await drawLeaningOn(app, 'Blue', 200);
  await app.pass(500);
  // The next day the cloud signs the picture's address anew.
  const items = [...app.cloud.world.resources.values()].flatMap((resource) => resource.items);
  for (const item of items.filter(({ type }) => type === 'image')) item.file += '?Signature=new';
  await app.page.reload();
  await app.started();
  await atTask(app);
  await openBoard();
  await app.page.setViewportSize({ width: 1180, height: 820 });
  await app.settle();
  await app.tap(button(app, 'Done'));
  await app.see('Ready for Change');
  const blue = await blueOn(app, await handIn(app));
  expect([blue > 0.1, blue < 2]).toEqual([true, true]);
});

test('a voice is recorded, heard and handed in as a file that phones play', async () => {
  const app = await openTask();
  await app.tap(app.page.getByLabel('Voice Recording'));
  await app.tap(button(app, 'Start'));
  await app.pass(1500);
  await app.tap(button(app, 'Stop'));
  await app.tap(button(app, 'Play'));
  await app.see(button(app, 'Pause'));
  await app.tap(button(app, 'Done'));
  await app.see('Ready for Change');
  expect((await handIn(app)).subarray(4, 8).toString()).toBe('ftyp');
});

/** What a phone notes in a photo when it was held upright: the picture itself lies on its side. */
function heldUpright(photo: Buffer): Buffer {
  const mark = Buffer.from(
    'ffe1002245786966000049492a00080000000100120103000100000006000000000000000000',
    'hex',
  );
  return Buffer.concat([photo.subarray(0, 2), mark.subarray(0, 36), photo.subarray(2)]);
}
test('photos become one document of upright pages; what broke off arrives by itself, once, though browser and app are newer by then', async () => {
  const app = await openTask({ device: 'phoneAcross', isOldSafari: true });
  const photo = readFileSync(path.join(__dirname, '../cloud/media/photos/paper-fish.jpg'));
  const photos = [photo, heldUpright(photo)].map((buffer, place) => ({
    name: `${place}.jpg`,
    mimeType: 'image/jpeg',
    buffer,
  }));
  await choose(app, 'Photo(s) Selection', photos);
  await app.tap(button(app, 'Submit(2/20)'));
  await app.see('Ready for Change');
  const before = app.cloud.world.submissions.length;
  app.cloud.fail({ path: /^\/store/, how: 'broken' });
  await app.tap(button(app, 'Submit'));
  await app.tap(button(app, 'I Got It'));
  app.cloud.heal();
  await app.page.evaluate(() => localStorage.setItem('isUpdated', 'yes'));
  await app.release('waysIn');
  // Somebody who may open it has come.
  await app.page.evaluate(() => globalThis.plumgrove.put({ isParent: true }));
  await Promise.all([app.page.waitForEvent('load'), app.open('RegNavigator')]);
  await app.until(async () => app.cloud.world.submissions.length > before, 'the work');
  await app.settle();
  expect(app.cloud.world.submissions.length).toBe(before + 1);
  const [{ file }] = app.cloud.world.submissions;
  const { body } = await app.cloud.handle({ method: 'GET', url: file, headers: {} });
  const pages = (await PDFDocument.load(Buffer.from(body))).getPages();
  expect(pages.map((page) => page.getWidth() > page.getHeight())).toEqual([true, false]);
  // The browser notes the break, what has gone, and what the page before was about to send.
  app.errors.splice(0, Infinity, ...app.errors.filter((error) => !/net::ERR|404|^Access to XML/.test(error)));
});

test('for a page that comes without encryption the device itself takes the photo', async () => {
  const app = await openTask({ device: 'phoneAcross', isUnencrypted: true });
  const buffer = readFileSync(path.join(__dirname, '../cloud/media/photos/paper-fish.jpg'));
  await choose(app, 'Photo Capture', { name: 'image.jpg', mimeType: 'image/jpeg', buffer });
  await app.see('Ready for Change');
  expect((await handIn(app)).equals(buffer)).toBe(true);
});

test('a code opens its course from the camera; one that leads elsewhere, here from a photo, opens nothing', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english' });
  await app.arriveAt('KidHome');
  await app.tap(button(app, 'Scan a QR code'));
  await choose(app, 'Read from a photo', photoOf(await codeOf(app, 'https://somewhere.test/')));
  await app.see('The QRCode is invalid.');
  await app.tap(button(app, 'I Got It'));

  await app.tap(button(app, 'Close'));
  const course = await codeOf(app, 'https://plumgrove.test/hk/course/511?from=print');
  await app.page.evaluate(async (address) => {
    const code = await createImageBitmap(await (await fetch(address)).blob());
    const canvas = Object.assign(document.createElement('canvas'), {
      width: code.width,
      height: code.height,
    });
    const pen = canvas.getContext('2d');
    setInterval(() => pen?.drawImage(code, 0, 0), 50);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
  }, course);
  await app.tap(button(app, 'Scan a QR code'));
  await app.arriveAt('KidHome2');
  await app.see('Rabbit');
});
