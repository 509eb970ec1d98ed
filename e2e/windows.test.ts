import type { AppPage } from './AppPage';
import { openApp } from './browser';
import { misfitsOn } from './misfits';

/** The least phones held both ways, and half of a laptop's display. */
const WINDOWS = [
  [360, 800],
  [800, 360],
  [568, 320],
  [683, 650],
  [320, 568],
];
const button = ({ page }: AppPage, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Walks through the app, and notes on each screen what doesn't fit. It goes on in the smallest window. */
async function walk(as: string) {
  const app = await openApp({ as, language: 'english', clock: true });
  const misfits: string[] = [];
  return {
    app,
    misfits,
    tap: (name: string | RegExp) => app.tap(button(app, name).last()),
    async look(screen: string): Promise<void> {
      for (const [width, height] of WINDOWS) {
        await app.page.setViewportSize({ width, height });
        await app.settle();
        const found = await misfitsOn(app.page);
        misfits.push(...found.map((misfit) => `${screen}, ${width}×${height}: ${misfit}`));
      }
    },
  };
}

test('what parents see fits the least windows', async () => {
  const { app, misfits, tap, look } = await walk('mum@plumgrove.test');
  await app.see('Our lessons');
  await look('the home');
  for (const route of ['Setting', 'AccountList', 'Showcase'] as const) {
    await app.open(route);
    await app.arriveAt(route);
    await look(route);
  }
  await app.open('KidHome2', { courseId: '3', courseName: 'Plum Explorers' });
  await tap(/^1\. Frog/);
  await tap('ENGLISH');
  await tap('Close');
  await look('a unit');
  await tap(/^Think/);
  await look('a question to talk over');
  expect(misfits).toEqual([]);
});

test('what teachers see fits the least windows', async () => {
  const { app, misfits, tap, look } = await walk('teacher@plumgrove.test');
  await tap('Menu');
  await app.tap(app.page.getByRole('menuitem', { name: 'Marking' }));
  await tap(/^1\. Frog.*Not Marked/);
  await app.arriveAt('StudentRecordList');
  await look('the works of a class');
  await tap(/, Not Marked$/);
  await tap('Rating/Comment 4');
  await look('a work');
  expect(misfits).toEqual([]);
});
