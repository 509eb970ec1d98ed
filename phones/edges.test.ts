import type { Os } from '../e2e/devices';
import type { Route } from '../src/app/routes';
import { Phone } from './Phone';

const NO_BARS = { left: 0, top: 0, right: 0, bottom: 0 };

async function open(os: Os, route: Route, params = {}) {
  const phone = new Phone({ os, as: 'mei', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.open(route, params);
  await phone.pass(2000);
  const boxesOf = (kind: RegExp) =>
    phone.views.inPlace.filter(({ view }) => kind.test(view.kind)).map(({ box }) => box);
  return { phone, boxesOf };
}

test.each([
  ['ios', 'ChildHome'],
  ['ios', 'ChildWonderNook'],
  ['android', 'ChildHome'],
  ['android', 'GodotWebView'],
] as const)('on %s the land behind a child’s %s goes on below the system’s bars', async (os, route) => {
  const { phone, boxesOf } = await open(os, route);
  const { width, height } = phone.window;
  const land = boxesOf(/Image/).filter((box) => box.right - box.left >= width);
  expect(land.map(({ bottom }) => bottom)).toContain(height);
});

test('a game that takes the whole display of an Android phone has the place of the system’s bars', async () => {
  const { phone, boxesOf } = await open('android', 'WayfindWebView', { url: 'https://plumgrove.test/game' });
  await phone.tap('Full screen');
  await phone.pass(1000);
  const { height, insets } = phone.window;
  expect(insets).toEqual(NO_BARS);
  expect(boxesOf(/WebView/)).toMatchObject([{ top: 0, bottom: height }]);
});

test('on an Android phone that is held across no bar of the system comes back after a game in full display', async () => {
  const { phone } = await open('android', 'WayfindWebView', { url: 'https://plumgrove.test/game' });
  const upright = phone.window.insets;
  phone.turn('across');
  for (const _ of ['in', 'out']) await phone.tap('Full screen');
  await phone.pass(1000);
  expect(phone.window.insets).toEqual(NO_BARS);
  phone.turn('upright');
  await phone.pass(1000);
  expect(phone.window.insets).toEqual(upright);
});
