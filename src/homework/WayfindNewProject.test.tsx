import { screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { onStage } from '../testing/onStage';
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
/** A piece of homework before somebody who always makes the same photo, which arrives. */
function open({ course = '501', place = 0, as = 'mei', fault }: Visit = {}) {
  const prepared: { id: string; type: string }[] = [];
  const params = {
    courseId: course,
    region: 'hk',
    rsLanguage: 'english',
    resourceTitle: 'My task',
  };
  const stage = onStage(WayfindNewProject, params, {}, ({ app, cloud, signInAs }) => {
    signInAs(as);
    const row = cloud.world.courses.get(course)?.rows.filter(({ resource }) => resource)[place];
    const { id, type } = cloud.world.resources.get(row?.resource ?? '') ?? { id: '', type: '' };
    Object.assign(params, { resourceId: id, resourceType: type });
    prepared.push({ id, type });
    if (fault) cloud.fail(fault);
    app.put({ language: 'english' });
  });
  const { cloud, personNamed } = stage;
  jest.spyOn(handIn, 'makeWork').mockResolvedValue(photo);
  const send = jest.spyOn(handIn, 'sendWork').mockImplementation(async () => {
    const common = { course, section: '', sectionId: '', file: '/store/frog.jpg' };
    cloud.world.submissions.unshift({
      id: '7',
      person: personNamed(as).id,
      resource: prepared[0].id,
      ...common,
    });
    return true;
  });
  const asked = () => cloud.seen.map(({ path }) => path).filter((path) => [FULL_INFO, ANSWER].includes(path));
  const targets = () => send.mock.calls.map(([, , target]) => target);
  return { ...stage, asked, targets, id: prepared[0].id };
}

test('a first work is handed in, and then another in its place', async () => {
  const { targets, id } = open();
  await press('Hand in homework');
  expect(await screen.findByLabelText('Open the work')).toBeTruthy();
  await press('Hand in another');
  await waitFor(() => expect(targets()).toHaveLength(2));
  const task = { res_id: id, course_id: '501' };
  expect(targets()).toEqual([
    { kind: 'user_record/add', ...task },
    { kind: 'user_record/update', id: '7', ...task },
  ]);
});

test('a task for the family takes one work after the other', async () => {
  const { targets, asked } = open({ course: '170', as: 'kit' });
  for (const _time of [1, 2]) await press('Hand in homework');
  expect(asked()).toEqual([FULL_INFO, FULL_INFO, FULL_INFO]);
  expect(targets().map(({ kind }) => kind)).toEqual(['user_record/add', 'user_record/add']);
});

test('a marked work stays as it is, and leads to what the teacher says', async () => {
  const { navigation } = open({ place: 3 });
  await press('What the teacher says');
  expect(screen.queryByLabelText('Hand in another')).toBeNull();
  expect(navigation.navigate).toHaveBeenCalledWith(
    'WayfindProjectResult',
    expect.objectContaining({
      navBarTitle: 'What the teacher says',
      userRecordData: expect.objectContaining({ comment: [expect.objectContaining({ rank: 1 })] }),
    }),
  );
});

test('whether something was handed in before is asked until it is known', async () => {
  const { alert, answer, asked } = open({ fault: { path: ANSWER, how: 'minus', times: 1 } });
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(screen.queryByLabelText('Hand in homework')).toBeNull();
  await answer('Try again');
  expect(await screen.findByLabelText('Hand in homework')).toBeTruthy();
  expect(asked()).toEqual([FULL_INFO, ANSWER, ANSWER]);
});

test('a task for another school says so, and leads back', async () => {
  const { alert, answer, navigation } = open({ as: 'kit' });
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/My task.*only for/));
  await answer('Back');
  expect(navigation.goBack).toHaveBeenCalled();
});
