/*
 * Exercises the sheet of a family task against a simulated cloud. `open` signs a family in,
 * replaces the maker of works and the upload, renders the sheet and returns handles on both sides,
 * the screen and the cloud. The tests press buttons by their English labels, then compare what is
 * shown with what the cloud was asked and now holds. The mocks are restored after each test, so
 * `open` has to set them up anew.
 */
import { act, fireEvent, render, screen as view, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../../cloud';
import * as handIn from '../../capture/handIn';
import { workAt } from '../../capture/work';
import { files } from '../../platform/files';
import { familyInCloud } from '../../testing/appInCloud';
import { memoryFiles } from '../../testing/memoryFiles';
import { EvalTask } from './EvalTask';

afterEach(() => jest.restoreAllMocks());

/** The task at that place of the list, open before a child who has filmed something. */
async function open(place: number, fault?: Fault) {
  const { app, cloud } = await familyInCloud('mei');
  app.put({ language: 'english' });
  const { stored } = memoryFiles();
  const film = workAt('/temporary/frog.mov');
  stored.set(film.path, 'the film');
  jest.spyOn(handIn, 'makeWork').mockResolvedValue(film);
  // The upload goes straight to the simulated cloud as a PUT. Of the headers just the callback is
  // passed on, and the template strings turn it and the reply's body into text.
  jest.spyOn(files, 'upload').mockImplementation(async ({ url, headers }) => {
    const sent = { 'x-oss-callback': `${headers['x-oss-callback']}` };
    const reply = await cloud.handle({ method: 'PUT', url, headers: sent, body: 'the film' });
    return { status: reply.status, body: `${reply.body}` };
  });
  if (fault) cloud.fail(fault);
  // `place` counts from 0 in the rows of course 503. Without that course the id is empty; a place
  // beyond the last row throws.
  const resourceId = cloud.world.courses.get('503')?.rows[place].resource ?? '';
  const onHandedIn = jest.fn();
  const navigation = { isOnTop: () => true } as never;
  const sheet = (
    <EvalTask {...{ app, navigation, resourceId, onHandedIn }} courseId="503" onClose={jest.fn()} />
  );
  const { unmount } = render(sheet);
  // The first sheet is gone before the second is rendered, so state held in the component alone is
  // lost. What the second sheet finds must have been kept elsewhere.
  const openAgain = () => {
    unmount();
    render(sheet);
  };
  const press = async (label: string) => {
    fireEvent.press(await view.findByLabelText(label));
    // Lets promises that are already pending settle inside `act` before the test goes on.
    await act(() => new Promise(setImmediate));
  };
  const asked = (path: string) => cloud.seen.filter((one) => one.path === path);
  return { cloud, press, asked, onHandedIn, resourceId, openAgain };
}
const ADD = '/upload/token/user_record/add';
const UPDATE = '/upload/token/user_record/update';

test('a work is handed in from the sheet of its task', async () => {
  const { press, asked, onHandedIn, cloud, resourceId } = await open(0);
  await view.findByText('Paint a rainbow');
  expect(view.queryByLabelText('Submit')).toBeNull();
  await press('Video Capture');
  await press('Submit');
  await waitFor(() => expect(onHandedIn).toHaveBeenCalledTimes(1));
  expect(asked(ADD)[0].fields).toMatchObject({
    course_id: '503',
    'meta[type]': 'video/quicktime',
    'meta[name]': expect.stringMatching(/^\d{13}\.mov$/),
  });
  expect(cloud.world.submissions[0]).toMatchObject({ resource: resourceId, course: '503' });
});

test('what was made is still there when the sheet was closed before it was handed in', async () => {
  const { press, onHandedIn, openAgain, cloud, resourceId } = await open(0);
  await press('Video Capture');
  openAgain();
  await press('Submit');
  await waitFor(() => expect(onHandedIn).toHaveBeenCalledTimes(1));
  expect(cloud.world.submissions[0]).toMatchObject({ resource: resourceId });
});

test('what was handed in before is replaced, not joined by another', async () => {
  const { press, asked, onHandedIn } = await open(2);
  await press('Video Capture');
  await press('Change');
  await waitFor(() => expect(onHandedIn).toHaveBeenCalledTimes(1));
  // No request to add, and an update that names the earlier work 5030: together they show a
  // replacement.
  expect([asked(ADD), asked(UPDATE)[0].fields.id]).toEqual([[], '5030']);
});

test('while it isn’t known whether there is a work, none can be handed in', async () => {
  // The fault holds for one request, so that Retry gets a real answer.
  const { press } = await open(2, { path: '/user_record/get_by_res_id', how: 'minus', times: 1 });
  await view.findByText('Fail to get task information.');
  expect(view.queryByLabelText('Video Capture')).toBeNull();
  await press('Retry');
  expect(await view.findByLabelText('Video Capture')).toBeTruthy();
});

test('a marked work shows what the teacher says, and stays as it is', async () => {
  await open(3);
  expect(await view.findByLabelText('Result: 4 of 4')).toBeTruthy();
  expect(view.queryByLabelText('Video Capture')).toBeNull();
});
