/*
 * Follows homework from the side of the one who does it: texts shown in an iframe, and photos
 * handed in. The tests prepare texts or faults through the cloud object, then watch the frame from
 * outside by the requests sent, the route, the pages open and the position of a title. Clicks
 * inside a text are dispatched to its elements directly instead of going through app.tap.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string) => page.getByRole('button', { name, exact: true });

test('what a teacher writes says what to do; nothing in it runs, and it leads elsewhere only by a tap', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, isStrict: true });
  const { page, cloud } = app;
  await app.started();
  // A page of the local cloud stands for the world outside. The query tells the cases apart: ?ran
  // for what the text does by itself or through its form, ?tapped for the link.
  const elsewhere = new URL(
    await page
      .locator('meta[name=plumgrove-cloud]')
      .evaluate((tag) => `http://${tag.getAttribute('content')}/pages/book/frog`),
  );
  const call = `new Image().src='${elsewhere}?ran'`;
  // Tries several ways to act without a tap on the link: a script, a picture that fails, a frame
  // within the frame, a refresh and a form. The closing tags at the end have no opening ones, and
  // could cut short the page that the text is put into.
  const english = `
    <script>${call}</script><img src="data:," onerror="${call}"><iframe srcdoc="<script>${call}</script>"></iframe>
    <meta http-equiv="refresh" content="0;url=${elsewhere}?ran"><form action="${elsewhere}?ran"><button>Draw</button></form>
    <a href="${elsewhere}?tapped">Read more</a></main></body>`;
  const task = [...cloud.world.resources.values()].find(({ type }) => type === 'project');
  // Without a project in the cloud the text would go into an object nobody reads, and the wait for
  // the link would fail.
  Object.assign(task ?? {}, { guidelines: { zh: '', cn: '', english } });
  // Listening starts before the task is opened, so requests made while the text is first drawn are
  // caught too.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));

  await app.tap('Frog · My task');
  const text = page.frameLocator('iframe');
  await app.see(text.getByText('Read more'));
  await text.getByText('Draw').dispatchEvent('click');
  // Nothing signals that something did not happen, so time is let pass before the list is read.
  await app.pass(3000);
  expect([asked.filter((url) => url.includes('?ran')), await app.route()]).toEqual([[], 'WayfindNewProject']);
  app.errors.length = 0;

  await text.getByText('Read more').dispatchEvent('click');
  await app.until(async () => page.context().pages().length > 1, 'the page');
});

test('a text jumps to its own places, calls whom it names, and its pictures come back with the network', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true });
  const { page, cloud } = app;
  // The screen on top is drawn last.
  const text = page.frameLocator('iframe').last();
  const click = (words: string) => text.getByText(words).dispatchEvent('click');
  // The cloud holds it back: a text has a process of its own, whose first requests no route catches.
  cloud.fail({ path: '/stickers/', how: 'broken' });
  await app.tap('Five steps to clean hands');
  const picture = text.locator('img').first();
  // The complete flag used below is also true for a picture that has failed; only the width tells
  // whether there is one.
  const isThere = () => picture.evaluate((img: HTMLImageElement) => img.naturalWidth > 0);
  await app.see(text.getByText('Wash your hands'));
  await app.until(() => picture.evaluate((img: HTMLImageElement) => img.complete), 'its failure');
  expect(await isThere()).toBe(false);
  cloud.heal();
  // Going offline and back gives the page a change of network to notice. The cloud has been healed
  // before, so a new request can succeed.
  for (const isOffline of [true, false]) await page.context().setOffline(isOffline);
  await app.until(isThere, 'the picture');

  const letter = [...cloud.world.resources.values()].find(({ name }) => name.english === 'Sing for the moon');
  const task = { courseId: '501', resourceId: letter?.id, resourceType: 'project', resourceTitle: 'Songs' };
  await app.open('WayfindNewProject', { ...task, region: 'hk', rsLanguage: 'english' });
  const title = await app.see('Description:');
  // Measured from the top of the window, so the value falls as the text scrolls down and rises on
  // the way back: 300 may become -500, and the jump must then give more than -500.
  const top = async () => (await title.boundingBox())?.y ?? 0;
  await app.see(text.getByText('Back to the top'));
  const first = await top();
  await text.getByText('Back to the top').scrollIntoViewIfNeeded();
  await app.until(async () => (await top()) < first, 'the foot');
  const before = await top();
  await click('Back to the top');
  await app.until(async () => (await top()) > before, 'the top');
  await page.evaluate(() => {
    // Puts the address into the title, where the test can read it, instead of opening anything.
    window.open = (url) => {
      document.title = `${url}`;
      return null;
    };
  });
  await click('Call');
  await app.until(async () => (await page.title()) === 'tel:+85221234567', 'the call');
  // The browser says of each picture that it didn't come.
  app.errors.length = 0;
});

test('five photos arrive as one document', async () => {
  const app = await openApp({ as: 'mei', device: 'phone360', language: 'english', clock: true });
  const { page, cloud } = app;
  await app.tap('Five steps to clean hands');
  await app.tap(button(app, 'Upload Homework'));
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Multiple Selection Photo Library'));
  const [photo] = cloud.world.works;
  // Borrows the bytes of a work that the cloud already holds. The same file is then chosen five
  // times, so equal names and contents must still count as five pages.
  const { body } = await cloud.handle({ method: 'GET', url: photo.file, headers: {} });
  const file = { name: 'hands.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(body) };
  await (await choosing).setFiles(Array(5).fill(file));
  await app.tap(button(app, 'Submit(5/20)'));
  await app.see('The file is uploaded successfully.');
  await app.tap(button(app, 'I Got It'));
  await app.tap(button(app, 'Open the Homework'));
  await app.see('1/5');
});
