/*
 * Follows the marking of homework from the teacher's side, and for one work on to the account that
 * receives it. The helpers open the homework, pick a child's work by the stage in its label, and
 * add one line to the drawing. Because the label and the number of lines are checked on each
 * visit, the tests notice work that was lost between a reload, a save and a new visit.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function openHomework(app: AppPage): Promise<void> {
  await app.tap('Plant a seed');
  await app.tap(button(app, 'ENGLISH'));
  await app.arriveAt('WayfindNewProject');
}
async function openWork(app: AppPage, stage: string): Promise<void> {
  await openHomework(app);
  await app.tap(button(app, 'Marking'));
  // The stage is part of the button's name, so opening a work also checks how far its marking has
  // come.
  await app.tap(button(app, new RegExp(`^Chan Mei, ${stage}`)));
}

/** Adds a line to so many that are there. */
async function drawOn(app: AppPage, before: number): Promise<void> {
  await app.tap(button(app, 'Marking'));
  // The sheet is there once it has been fetched and laid out.
  await app.see(app.page.locator('[style*="data:image/jpeg"]'));
  await app.settle();
  expect(await app.page.locator('path[stroke=black]').count()).toBe(before);
  // Gives 120, 80 and 40 for 0, 1 and 2 earlier lines, so no line repeats another.
  await app.draw(120 - 40 * before);
  await app.tap(button(app, 'Done'));
}

test('a teacher draws on a work, speaks, gives stars and a word; all outlives a closed app, and reaches the family', async () => {
  const app = await openApp({
    as: 'teacher@plumgrove.test',
    language: 'english',
    device: 'tablet',
    clock: true,
    isStrict: true,
  });
  const { page } = app;
  await app.started();
  await openWork(app, 'Not Marked');
  await drawOn(app, 0);
  // It goes on with what it has drawn.
  await drawOn(app, 1);

  await app.tap(button(app, 'Voice Comment'));
  await app.tap(button(app, 'Start'));
  await app.pass(1500);
  await app.tap(button(app, 'Stop'));
  await app.tap(button(app, 'Play'));
  await app.tap(button(app, 'Done'));

  await app.tap(button(app, 'Rating/Comment 4'));
  await (await app.see(page.getByLabel('Type your comment here.'))).fill('What a sunny house!');
  // The reload must find the comment again, so some time is let pass after typing before the page
  // goes away.
  await app.pass(500);

  await page.reload();
  await app.started();
  // The reload has emptied the page's memory. This stage shows that the unsaved marking was kept
  // elsewhere.
  await openWork(app, 'Not saved yet');
  await app.tap(button(app, 'Save, next child'));
  await app.see(page.getByRole('heading', { name: 'Fung Ching' }));
  // Also after saving, and on any device.
  await app.tap(button(app, 'Close'));
  await app.tap(button(app, /^Chan Mei, Marked/));
  // Expects both lines drawn before the save, then adds a third to a work that is already marked.
  await drawOn(app, 2);

  // Changes the system as well as the account, so what is seen next can't come from the teacher's
  // own session.
  await app.handTo({ os: 'ios', as: 'mei', language: 'english' });
  await openHomework(app);
  await app.tap(button(app, "Teacher's Comment"));
  await app.see('What a sunny house!');
  await app.see(app.page.getByText(/^Teacher's .?Voice Message:$/));
  await app.see("Teacher's Appended File:");
});

test('a teacher sees what waits in her class, opens it, marks, and comes back to a smaller count', async () => {
  const app = await openApp({
    as: 'teacher@plumgrove.test',
    device: 'phone',
    language: 'english',
    clock: true,
  });
  await app.started();
  await app.tap(button(app, 'Menu'));
  await app.tap(app.page.getByRole('menuitem', { name: 'Marking' }));
  await app.arriveAt('StudentRecord');
  // Of all classes together.
  await app.see(button(app, /Plant a seed, Not Marked 14,/));
  await app.tap(button(app, 'All Classes'));
  await app.tap(button(app, /K3 Peach$/));
  await app.tap(button(app, 'Confirm'));
  // The count follows the chosen class: 14 for all classes together, 4 for this one. Marking one
  // work must then bring it to 3, both beside the open work and, after going back, in the
  // overview.
  await app.tap(button(app, /Plant a seed, Not Marked 4,/));
  await app.arriveAt('StudentRecordList');
  await app.tap(button(app, /, Not Marked$/));
  await app.tap(button(app, 'Rating/Comment 4'));
  await app.tap(button(app, 'Save, next child'));
  await app.see('Not Marked 3');
  await app.tap(button(app, 'Close'));
  await app.tap(button(app, 'Back'));
  await app.see(button(app, /Plant a seed, Not Marked 3,/));
});
