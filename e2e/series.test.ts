/*
 * Follows a child through the units of a series, and checks what the app shows after a film, a
 * game, an exercise or a book. The tests get into a unit through enterUnit, which leaves them on
 * its menu. From there the state of the app carries over from step to step: a section has to be
 * finished and left before its button can be found with Done in its name.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';
import { filmOf, plays, skipToEnd } from './film';

/** Opens a unit from its card, as a child does who chooses English and closes what is for the parents. */
async function enterUnit(app: AppPage, card: RegExp): Promise<void> {
  const { page } = app;
  await app.tap(page.getByRole('button', { name: card }));
  await app.tap(page.getByRole('button', { name: 'ENGLISH' }));
  await app.arriveAt('WayfindInfo');
  await app.tap(page.getByRole('button', { name: 'Close' }));
}
test('a child finds a unit at home, watches, plays, and sees on the menu what is done', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page } = app;
  await app.tap(page.getByText('Plum Explorers').first());
  await enterUnit(app, /^1\. Frog/);

  // With exact, this name fits only while the section is not done; afterwards the button is called
  // "Frog, Animation, Done".
  await app.tap(page.getByRole('button', { name: 'Frog, Animation', exact: true }));
  await plays(app);
  await skipToEnd(app);
  await app.see(page.getByRole('tab', { name: 'Interaction', selected: true }));
  await app.see(page.locator('iframe'));
  await app.tap(page.getByRole('button', { name: 'Back', exact: true }));
  await app.arriveAt('WayfindInfo');
  await app.see(page.getByRole('button', { name: 'Frog, Animation, Done' }));
  expect(await filmOf(app)).toBeNull();
});

test('the game of an experiment comes after its film, and the next film after the game', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  await app.open('KidHome2', { courseId: '131', courseName: 'Animal friends' });
  await enterUnit(app, /Frog · Little lab/);
  await app.tap(app.page.getByRole('button', { name: /Animation$/ }));
  await plays(app);
  // Kept before the film ends, so that the film after the game can be told from this one.
  const first = (await filmOf(app))?.address;
  await skipToEnd(app);
  await app.arriveAt('WayfindWebView');
  // toMatchObject fails on null, so the film must still be there behind the game, and paused.
  expect(await filmOf(app)).toMatchObject({ isPlaying: false });
  // More than one Back may match while a screen lies over another, and a tap needs a single match;
  // last() takes the latest in the page.
  await app.tap(app.page.getByRole('button', { name: 'Back', exact: true }).last());
  await plays(app);
  expect((await filmOf(app))?.address).not.toBe(first);
});

test('a child answers the questions of a unit, looks into its book, and finds both marked', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page } = app;
  await app.tap(page.getByText('Plum Explorers').first());
  await enterUnit(app, /^1\. Frog/);
  const seeDone = (section: string) => app.see(page.getByRole('button', { name: `${section}, Done` }));

  await app.tap(page.getByRole('button', { name: 'Exercise', exact: true }));
  // The places count from 0, so 'frog' is given to Question(1) and 'swan', at place 4, to
  // Question(5). Waiting for the selected tab keeps a tap from landing on the question before.
  for (const [place, name] of ['frog', 'duck', 'fly', 'lotus', 'swan'].entries()) {
    await app.see(page.getByRole('tab', { name: `Question(${place + 1})`, selected: true }));
    await app.tap(page.getByRole('button', { name, exact: true }));
    await app.tap(page.getByRole('button', { name: /^(Confirm|Submit)/ }));
  }
  // Five answers are given and four count, so a unit with a mistake in it is marked as done all
  // the same.
  await app.see("You've got 4 answer(s) correct.");
  await app.tap('I Got It');
  await seeDone('Exercise');

  await app.tap(page.getByRole('button', { name: 'Storybook', exact: true }));
  await plays(app);
  await app.tap(page.getByRole('button', { name: 'Document' }));
  await app.see('1/7');
  await app.tap(page.getByRole('button', { name: 'Back', exact: true }).last());
  await app.tap(page.getByRole('button', { name: 'Back', exact: true }).last());
  await seeDone('Storybook');
});
