import type { AppPage } from './AppPage';
import { openApp } from './browser';

const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function explore(app: AppPage): Promise<void> {
  await app.tap(button(app, /^Family Exploration/));
  await app.arriveAt('WayfindSharing');
}

test('a family photographs what it has done, and finds there what the teacher says', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true });
  await app.open('KidHome2', { courseId: '3', courseName: 'Plum Explorers' });
  await app.tap(app.page.getByRole('button', { name: /^2\. Whale/ }));
  await app.tap(button(app, 'ENGLISH'));
  await app.tap(button(app, 'Close'));
  await explore(app);
  await app.tap(button(app, 'Upload File'));
  await app.tap(button(app, 'Photo Camera'));
  await app.tap(button(app, 'TAKE'));
  await app.tap(button(app, 'Upload'));
  await app.see('The file is uploaded successfully.');
  await app.tap(button(app, 'I Got It'));
  await app.see(button(app, 'Update File'));

  await app.tap(button(app, 'Back'));
  await app.see(app.page.getByRole('button', { name: 'Family Exploration, Done' }));
  Object.assign(app.cloud.world.submissions[0], { comment: 'What a fine boat!' });
  await explore(app);
  await app.tap(button(app, 'Comment'));
  await app.arriveAt('WayfindProjectResult');
  await app.see('What a fine boat!');
});

test('a child draws in place of a worksheet’s answer, and finds that again', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true });
  // The school has a worksheet from this child.
  const file = `http://${app.address}/media/photos/paper-fish.jpg`;
  const sheet = { id: '1', section: 'WORKSHEET', section_id: '7', file };
  const data = { ...sheet, res_id: 'frog', comment: [] };
  app.cloud.fail({ path: '/user_record/get_by_res_id', how: { result: 1, data }, times: 1 });
  await app.open('KidHome2', { courseId: '132', courseName: 'Little farm' });
  await app.tap(app.page.getByRole('button', { name: /Frog · Look/ }));
  await app.tap(button(app, 'ENGLISH'));
  await app.tap(button(app, 'Close'));
  await app.tap(button(app, 'Think'));
  await app.tap(button(app, 'Go to Family Exploration'));
  await app.tap(app.page.getByRole('tab', { name: 'Q & A 3' }));
  await app.see('Draw where the frog lives. Who lives next door?');
  const openBoard = async () => {
    await app.tap(button(app, 'Update File'));
    await app.tap(button(app, 'Sketch Board'));
    await app.arriveAt('DragAndDrop');
    await app.settle();
  };
  await openBoard();
  await app.draw();
  // A child taps the green button, whatever it says.
  await app.tap(button(app, 'Back'));
  await app.tap(button(app, 'Yes'));
  await openBoard();
  await app.tap(button(app, 'Done'));
  await app.tap(button(app, 'Yes'));
  await app.see('The file is uploaded successfully.');
  await app.tap(button(app, 'I Got It'));
  expect(app.cloud.world.submissions[0]).toMatchObject({
    course: '132',
    file: expect.stringMatching(/png$/),
  });

  await app.tap(button(app, 'Back'));
  await app.tap(button(app, 'Go to Family Exploration'));
  await app.tap(button(app, 'Open the work'));
  await app.arriveAt('ImageViewerWithDownload');
});
