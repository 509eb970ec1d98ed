import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string) => page.getByRole('button', { name, exact: true });

test('what a teacher writes says what to do; nothing in it runs, and it leads elsewhere only by a tap', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, isStrict: true });
  const { page, cloud } = app;
  await app.started();
  const elsewhere = new URL(
    await page
      .locator('meta[name=plumgrove-cloud]')
      .evaluate((tag) => `http://${tag.getAttribute('content')}/pages/book/frog`),
  );
  const call = `new Image().src='${elsewhere}?ran'`;
  const english = `
    <script>${call}</script><img src="data:," onerror="${call}"><iframe srcdoc="<script>${call}</script>"></iframe>
    <meta http-equiv="refresh" content="0;url=${elsewhere}?ran"><form action="${elsewhere}?ran"><button>Draw</button></form>
    <a href="${elsewhere}?tapped">Read more</a></main></body>`;
  const task = [...cloud.world.resources.values()].find(({ type }) => type === 'project');
  Object.assign(task ?? {}, { guidelines: { zh: '', cn: '', english } });
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));

  await app.tap('Frog · My task');
  const text = page.frameLocator('iframe');
  await app.see(text.getByText('Read more'));
  await text.getByText('Draw').dispatchEvent('click');
  await app.pass(3000);
  expect([asked.filter((url) => url.includes('?ran')), await app.route()]).toEqual([[], 'WayfindNewProject']);
  app.errors.length = 0;

  await text.getByText('Read more').dispatchEvent('click');
  await app.until(async () => page.context().pages().length > 1, 'the page');
});

test('five photos arrive as one document', async () => {
  const app = await openApp({ as: 'mei', device: 'phone360', language: 'english', clock: true });
  const { page, cloud } = app;
  await app.tap('Five steps to clean hands');
  await app.tap(button(app, 'Hand in homework'));
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Choose photos'));
  const [photo] = cloud.world.works;
  const { body } = await cloud.handle({ method: 'GET', url: photo.file, headers: {} });
  const file = { name: 'hands.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(body) };
  await (await choosing).setFiles(Array(5).fill(file));
  await app.tap(button(app, 'Done(5/20)'));
  await app.see('Handed in!');
  await app.tap(button(app, 'I Got It'));
  await app.tap(button(app, 'Open the work'));
  await app.see('1/5');
});
