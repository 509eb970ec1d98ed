/*
 * Goes through the whole registration in one run: terms, the parent's details, a year of birth,
 * the code, the children, and the choice of who is watching. Almost every step ends in a button
 * with the same name, so goOn lets the screen come to rest before the next one is touched. The way
 * back in the middle checks that the form outlasts leaving it.
 */
import { openApp } from './browser';

test('a mother registers, adds two children, and one of them arrives at home', async () => {
  const app = await openApp({ language: 'english', clock: true });
  const { page } = app;
  const press = (name: string) => app.tap(page.getByRole('button', { name, exact: true }));
  /** The next step has come to rest: until then the button of the one before is still in view. */
  const goOn = async (name = 'Continue') => {
    await press(name);
    await app.settle();
  };
  const write = async (hint: RegExp, text: string) =>
    (await app.see(page.getByRole('textbox', { name: hint }))).fill(text);

  await app.tap('Guest Sign-up');
  await app.tap(page.getByRole('checkbox', { name: /terms of service of ZOA/ }));
  await app.tap(page.getByRole('checkbox', { name: /terms of service of Hearth/ }));
  await goOn();

  await write(/^Email/, 'ann@plumgrove.test');
  await write(/^Set Your Own Password/, 'a plum a day');
  await write(/^Name of parent/, 'Ann');
  // The system's way back leads to the terms, and keeps what is written.
  await app.settle();
  await page.goBack();
  await goOn();
  await app.tap(page.getByRole('checkbox', { name: /^I am 18/ }));
  // The year is entered on buttons, digit by digit; the box counts as checked only after that.
  for (const digit of '1985') await press(digit);
  await app.see(page.getByRole('checkbox', { name: /^I am 18/, checked: true }));
  await goOn();

  await write(/^Enter Verification Code/, '123456');
  await goOn();
  for (const [child, animal] of [
    ['Lily', 'Cat'],
    ['Tom', 'Dog'],
  ]) {
    await press('Add a new child');
    await app.tap(page.getByRole('radio', { name: animal }));
    await write(/^Name/, child);
    await goOn();
    await app.see(child);
  }

  await press('Add a new child');
  await write(/^Name/, 'Ivy');
  await app.settle();
  const { x = 0, y = 0 } =
    (await (await app.see(page.getByRole('button', { name: 'Continue' }))).boundingBox()) ?? {};
  // Both taps go to one place measured beforehand, 20 pixels inside the button's corner. The
  // second doesn't wait for the first to take effect, as with a hasty finger.
  for (const _tap of [1, 2]) await page.touchscreen.tap(x + 20, y + 20);
  await app.see('Ivy');
  await app.settle();
  await goOn('Done');
  await press('Tom');
  await app.arriveAt('KidHome');
  // Tom was neither the first child added nor the last, so this name can only come from the
  // choice.
  expect(await page.evaluate(() => globalThis.plumgrove.state.asyncStorage.first_name)).toBe('Tom');
});
