/*
 * Turns the phone at awkward moments and checks that the cards of the home still fit the window.
 * Turning means swapping the sides of the viewport and letting the app settle. Places are compared
 * as parts of the window, so the same limits hold both ways.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';

async function turn(app: AppPage): Promise<void> {
  const { width = 0, height = 0 } = app.page.viewportSize() ?? {};
  await app.page.setViewportSize({ width: height, height: width });
  await app.settle();
}
/**
 * The dot and the space close the number: 1 finds "1. " but not "10. ".
 */
const card = ({ page }: AppPage, number: number) =>
  page.getByRole('button', { name: new RegExp(`^${number}\\. `) }).first();
/** Where it is in the window, as parts of its sides. */
async function placeOf(app: AppPage, number: number) {
  const { x, y, width, height } = (await card(app, number).boundingBox()) ?? {
    x: -1,
    y: -1,
    width: 0,
    height: 0,
  };
  const window = app.page.viewportSize() ?? { width: 1, height: 1 };
  // A card at x 200 and 150 wide in a window of 390 gives a right of 350 / 390, about 0.9; below 1
  // it ends inside the window.
  return { right: (x + width) / window.width, top: y / window.height, bottom: (y + height) / window.height };
}

test('a device that is turned while its password is typed shows the home as it is held then', async () => {
  const app = await openApp({ device: 'phone', language: 'english', clock: true });
  await app.arriveAt('LoginMain');
  const [name, password] = await app.page.getByRole('textbox').all();
  await name.fill('mum@plumgrove.test');
  await password.fill('plum1234');
  await turn(app);
  await app.tap(app.page.getByText('Login', { exact: true }));
  await app.see(card(app, 4));
  expect((await placeOf(app, 4)).right).toBeLessThan(1);

  // A field that closes with its screen says nothing any more.
  await app.open('Showcase');
  await (await app.see(app.page.getByRole('textbox').last())).focus();
  // Going back from within the page leaves the focus in the field until its screen closes, where a
  // tap could have moved it first.
  await app.page.evaluate(() => globalThis.plumgrove.state.navigator?.goBack());
  await app.arriveAt('KidHome');
  await turn(app);
  expect((await placeOf(app, 2)).right).toBeLessThan(1);
});

test('what somebody has scrolled to stays in view, whichever way the device is held', async () => {
  const app = await openApp({ device: 'phone', as: 'mum@plumgrove.test', language: 'english', clock: true });
  for (const number of [5, 7]) {
    await (await app.see(card(app, number))).evaluate((lesson) => lesson.scrollIntoView());
    await app.settle();
  }
  for (const _ of ['across', 'upright']) {
    await turn(app);
    const { top, bottom } = await placeOf(app, 7);
    // A tenth of the height is allowed at either edge: about 84 pixels in a window 844 high.
    expect(top).toBeGreaterThan(-0.1);
    expect(bottom).toBeLessThan(1.1);
  }
});
