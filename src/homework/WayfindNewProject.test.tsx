import { act, screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { isDialogOpen } from '../app/openDialogs';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { onStage } from '../testing/onStage';
import { uploadsReach } from '../testing/uploadsReach';
import { WayfindNewProject } from './WayfindNewProject';

afterEach(() => jest.restoreAllMocks());

const photo = workAt('/temporary/frog.jpg');
const FULL_INFO = '/main/get_full_info';
const ANSWER = '/user_record/get_by_res_id';

interface Visit {
  course?: string;
  place?: number;
  as?: string;
  fault?: Fault;
}
/** A piece of homework before somebody who always makes the same photo. */
function open({ course = '501', place = 0, as = 'mei', fault }: Visit = {}) {
  let id = '';
  const params = {
    courseId: course,
    region: 'hk',
    rsLanguage: 'english',
    resourceTitle: 'My task',
  };
  const stage = onStage(WayfindNewProject, params, {}, ({ app, cloud, signInAs }) => {
    signInAs(as);
    id = cloud.world.courses.get(course)?.rows.filter(({ resource }) => resource)[place].resource ?? '';
    Object.assign(params, { resourceId: id, resourceType: cloud.world.resources.get(id)?.type });
    if (fault) cloud.fail(fault);
    app.put({ language: 'english' });
  });
  const { cloud, alert, answer, personNamed } = stage;
  uploadsReach(cloud).stored.set(photo.path, 'the photo');
  jest.spyOn(handIn, 'makeWork').mockResolvedValue(photo);
  const asked = () => cloud.seen.map(({ path }) => path).filter((path) => [FULL_INFO, ANSWER].includes(path));
  const works = () =>
    cloud.world.submissions.filter(
      ({ person, resource }) => person === personNamed(as).id && resource === id,
    );
  const hears = async (words: string) => {
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
    alert.mock.lastCall?.[2].some(({ text }) => text === 'I Got It') && (await answer('I Got It'));
  };
  return { ...stage, asked, works, hears };
}

test('a first work is handed in, then another in its place, and none once the teacher has marked', async () => {
  const { works, hears, answer } = open();
  await press('Upload Homework');
  await hears('The file is uploaded successfully.');
  const [{ file: first }] = works();
  await press('Re-upload Homework');
  await hears('The file is uploaded successfully.');
  const [second, ...others] = works();
  expect([second.file === first, others]).toEqual([false, []]);

  const marked = Object.assign(second, { star: 4, comment: 'What a frog!' });
  await press('Re-upload Homework');
  await hears('came too late');
  expect(works()).toEqual([marked]);
  expect(marked.star).toBe(4);
  expect(await screen.findByLabelText("Teacher's Comment")).toBeTruthy();
  await press('Throw away');
  await answer('Yes');
});

test.each<[Fault, title: string, message: RegExp]>([
  [{ path: '/upload/token/user_record/add', how: 'minus' }, 'Hints', /^Data loading timed out\./],
  [{ path: '/upload/token/user_record/add', how: { result: 9 } }, 'Result', /^Fail.* file\.\(Type 4\)/],
  [{ path: /^\/store/, how: { result: 0 } }, 'Result', /^Fail.* file\.\(Type 1\)/],
])('a work that finds %j says so, and stays until it is thrown away', async (fault, title, message) => {
  const { alert, answer } = open({ fault });
  await press('Upload Homework');
  const said = [title, expect.stringMatching(message)];
  await waitFor(() => expect(alert.mock.lastCall?.slice(0, 2)).toEqual(said));
  await answer('I Got It');
  await press('Throw away');
  expect(alert.mock.lastCall?.[0]).toBe('Hints');
  await answer('Yes');
});

test('a work on which the cloud has no word of the teacher’s is there all the same', async () => {
  const data = { id: 7, file: 'https://host/frog.jpg', comment: null };
  open({ fault: { path: ANSWER, how: { result: 1, data } } });
  expect(await screen.findByLabelText('Open the Homework')).toBeOnTheScreen();
});

test('a task for the family takes one work after the other', async () => {
  const { works, asked, hears } = open({ course: '170', as: 'kit' });
  for (const _time of [1, 2]) {
    await press('Upload Homework');
    await hears('The file is uploaded successfully.');
  }
  expect(asked()).toEqual([FULL_INFO, FULL_INFO, FULL_INFO]);
  expect(works()).toHaveLength(2);
});

test.each(['https://host/frogs', 'http://host/frogs'])('a child alone doesn’t follow %s', async (url) => {
  const { app, navigation } = open();
  act(() => {
    const { asyncStorage } = app.state;
    app.setState({ isParent: false, asyncStorage: { ...asyncStorage, intranet: { useGodot: 'Y' } } });
  });
  await screen.findByText('Description:');
  const [text] = screen.root.findAll(({ type }: { type: unknown }) => type === 'WebView');
  act(() => text.props.onMessage({ nativeEvent: { url: 'about:blank', data: JSON.stringify({ url }) } }));
  expect([navigation.push.mock.calls, isDialogOpen(app, 'ParentalGate')]).toEqual([[], true]);
});

test('a marked work stays as it is, and leads to what the teacher says', async () => {
  const { navigation } = open({ place: 3 });
  await press("Teacher's Comment");
  expect(screen.queryByLabelText('Upload Homework')).toBeNull();
  expect(navigation.navigate).toHaveBeenCalledWith(
    'WayfindProjectResult',
    expect.objectContaining({
      navBarTitle: "Teacher's Comment",
      userRecordData: expect.objectContaining({ comment: [expect.objectContaining({ rank: 1 })] }),
    }),
  );
});

test('whether something was handed in before is asked until it is known', async () => {
  const { alert, answer, asked } = open({ fault: { path: ANSWER, how: 'minus', times: 1 } });
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Hints', 'Data loading timed out.']);
  expect(screen.queryByLabelText('Upload Homework')).toBeNull();
  await answer('Retry');
  expect(await screen.findByLabelText('Upload Homework')).toBeTruthy();
  expect(asked()).toEqual([FULL_INFO, ANSWER, ANSWER]);
});

test('a task for another school says so, and leads back', async () => {
  const { alert, answer, navigation } = open({ as: 'kit' });
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/permission to view.*My task/));
  await answer('Go Back');
  expect(navigation.goBack).toHaveBeenCalled();
});
