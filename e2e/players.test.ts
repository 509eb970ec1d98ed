/*
 * Leads a child from the home through a mixed lesson and back. The word is looked for after the
 * film has been skipped to its end, and the game only after its tab is tapped. Full screen is
 * judged by the tabs, which must be gone meanwhile.
 */
import { openApp } from './browser';
import { plays, skipToEnd } from './film';

test('a lesson that a school has put together: its film leads to a word, and its game stays in its frame', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true });
  const { page } = app;
  await app.tap(page.getByText('Nature').first());
  await app.tap(page.getByRole('button', { name: /The moon · Mix and match/ }));
  await app.tap(page.getByRole('button', { name: 'ENGLISH', exact: true }));
  await app.arriveAt('MixContentPlayer');
  await plays(app);
  await skipToEnd(app);
  await app.see('rocket');

  await app.tap(page.getByRole('tab', { name: 'Interaction' }));
  const game = await app.see(page.locator('iframe'));
  // An iframe without the attribute gives null, which toMatch refuses even behind not, so a
  // missing sandbox fails here too.
  expect(await game.getAttribute('sandbox')).not.toMatch(/popups|top-navigation/);
  await app.tap(page.getByRole('button', { name: 'Full screen' }));
  expect(await page.getByRole('tab').count()).toBe(0);
  await app.tap(page.getByRole('button', { name: 'Full screen' }));
  await app.tap(page.getByRole('button', { name: 'Back', exact: true }));
  await app.arriveAt('KidHome');
});
