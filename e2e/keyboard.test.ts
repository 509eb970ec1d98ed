/*
 * Uses the app without a pointer and follows which element has the focus. goTo presses Tab until
 * the wanted name is reached, and the tests then press a key there and check what opened, what was
 * chosen, or where the focus went. The last test is about the keyboard of a phone instead, and
 * about the room it leaves on the page.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';

/** What has the keyboard, as a screen reader names it. */
const held = ({ page }: AppPage): Promise<string> =>
  page.evaluate(() => document.activeElement?.getAttribute('aria-label') ?? '');

/** Goes on from one thing to the next until it comes to one whose name begins so. */
async function goTo(app: AppPage, name: string): Promise<void> {
  // Looks before it presses, so a goal that already has the focus costs no step. The beginning of
  // a name is enough: "1. Frog" also finds a longer label. After 81 presses without success it
  // gives up, which keeps a trapped focus from looping forever.
  for (let steps = 0; !(await held(app)).startsWith(name); steps++) {
    if (steps > 80) throw new Error(`No way to "${name}" by keyboard.`);
    await app.page.keyboard.press('Tab');
  }
}

test('the home can be walked by keyboard, and a screen that closes gives it back', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  const press = (key: string) => page.keyboard.press(key);
  // There can be a chosen tab in more than one row, so all their texts are taken and the test asks
  // whether one is among them.
  const chosen = () => page.getByRole('tab', { selected: true }).allTextContents();
  await app.see('What we learn with our teachers.');

  await goTo(app, 'Story forest');
  await press('Space');
  await app.see('Sit under a tree and hear a story.');
  expect(await chosen()).toContain('Story forest');

  await goTo(app, 'About this course');
  await press('Enter');
  await app.arriveAt('CourseIntroduction');
  await goTo(app, 'No, play by streaming.');
  await press('Enter');
  await app.see(page.getByRole('button', { name: 'Leave' }));
  await goTo(app, 'Leave');
  await press('Enter');
  await app.arriveAt('KidHome');
  // Right after a screen has closed a press counts as a hasty second one.
  await app.settle();
  // The focus is back on the button that opened the closed screen, not at the start of the page.
  expect(await held(app)).toBe('About this course');

  const bookmark = page.getByRole('checkbox', { name: /^Bookmark: 1\./ });
  await goTo(app, (await bookmark.getAttribute('aria-label')) ?? '');
  const wasSet = await bookmark.isChecked();
  await press('Space');
  // Compared with the state before and not with true, because the resource may have been
  // bookmarked already.
  await app.until(async () => (await bookmark.isChecked()) !== wasSet, 'the bookmark');
});

test('what lies over a screen keeps the keyboard until the Escape key, and gives it back', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test', language: 'english', clock: true });
  const { page } = app;
  // The name of the dialog around the focus, or undefined when the focus lies outside any dialog.
  const place = () => page.evaluate(() => document.activeElement?.closest('[role=dialog]')?.ariaLabel);
  await app.see('What we learn with our teachers.');
  for (const [opener, name] of [
    ['Menu', 'Menu'],
    ['Change family member', 'Who is watching?'],
    ['News 4', 'News'],
  ]) {
    await goTo(app, opener);
    await page.keyboard.press('Enter');
    await app.until(async () => (await place()) === name, name);
    await app.settle();
    // Checked after each Tab, since the focus could leave the dialog and come back within the four
    // steps.
    for (let steps = 0; steps < 4; steps++) {
      await page.keyboard.press('Tab');
      expect(await place()).toBe(name);
    }
    await page.keyboard.press('Escape');
    // Focus on the opener again is what the test demands, and also where the next round starts
    // walking from.
    await app.until(async () => (await held(app)) === opener, opener);
  }
});

test('a child does an exercise without touching the screen', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page } = app;
  const press = async (name: string) => {
    await goTo(app, name);
    await page.keyboard.press(name === 'Plum Explorers' ? 'Space' : 'Enter');
  };
  await app.see('Plum Explorers');
  for (const name of ['Plum Explorers', '1. Frog', 'ENGLISH', 'Close', 'Exercise']) {
    await press(name);
    await app.settle();
  }
  // Places count from 0 and the tabs from 1, so 'frog' belongs to Question(1). Places 0 to 3 go on
  // to the next question; place 4 submits. Four correct of five means that one answer in this list
  // is wrong.
  for (const [place, answer] of ['frog', 'duck', 'fly', 'lotus', 'swan'].entries()) {
    await app.see(page.getByRole('tab', { name: `Question(${place + 1})`, selected: true }));
    await press(answer);
    await press(place < 4 ? 'Confirm. Go Next.' : 'Submit Answer(s)');
  }
  await app.see("You've got 4 answer(s) correct.");
});

test('a phone lays its own keyboard over the page, and the field and the way on stay above it', async () => {
  const app = await openApp({ language: 'english', device: 'phone' });
  const { page } = app;
  await app.open('PasswordNavigator', { initialView: 'Password1', emailPhone: '' });
  await (await app.see(page.getByRole('textbox', { name: /^Email Address/ }))).focus();
  // Gives visualViewport a height of its own that hides the built-in one. Defining it tells
  // nobody, so the resize event has to be sent by hand.
  await page.evaluate(
    'Object.defineProperty(visualViewport, "height", { value: 420 }); visualViewport.dispatchEvent(new Event("resize"))',
  );
  const lowest = async () => {
    const { y = 0, height = 0 } = (await page.getByRole('button', { name: 'Continue' }).boundingBox()) ?? {};
    return y + height;
  };
  // The lower edge counts: a button at 370 with a height of 50 ends at 420 and just fits.
  await app.until(async () => (await lowest()) <= 420, 'the way on');
  expect((await page.locator(':focus').boundingBox())?.y).toBeGreaterThan(0);
});
