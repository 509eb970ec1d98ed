import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCloud, type Fault } from '../../cloud';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { onStage } from '../testing/onStage';
import { WayfindThinking2 } from './WayfindThinking2';

jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
afterEach(() => jest.restoreAllMocks());

const INFO = '/main/get_full_info';
const OWN = '/user_record/get_by_res_id';
const COURSE = '132';
const { courses, resources } = createCloud().world;
const [frog, whale] = ['frog', 'whale'].map((topic) => {
  const ids = courses.get(COURSE)?.rows.map(({ resource = '' }) => resource);
  return ids?.find((id) => resources.get(id)?.unit?.topic === topic) ?? '';
});

/** The ideas of a unit before a child whose drawing always arrives. */
function open(unit = frog, fault?: Fault) {
  const lesson = { region: 'hk', rsLanguage: 'english', userAccType: 'student', courseId: COURSE };
  const params = { ...lesson, resourceId: unit };
  const stage = onStage(WayfindThinking2, params, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    if (fault) cloud.fail(fault);
  });
  const common = { person: stage.personNamed('mei').id, resource: unit, course: COURSE };
  const { submissions } = stage.cloud.world;
  const making = jest.spyOn(handIn, 'makeWork').mockResolvedValue(workAt('/documents/frog.png'));
  const filed = jest.spyOn(handIn, 'sendWork').mockImplementation(async () => {
    submissions.unshift({ id: '8', ...common, section: '', sectionId: '', file: '/store/frog.png' });
    return true;
  });
  const targets = () => filed.mock.calls.map(([, , target]) => target);
  return { ...stage, making, targets };
}

test('a drawing answers the ideas, and another one takes its place', async () => {
  const { making, targets, cloud, app } = open();
  await press('Think 3');
  await press('Hand in your work');
  await press('Hand in another');
  const task = { res_id: frog, course_id: COURSE };
  expect(targets()).toEqual([
    { kind: 'user_record/add', ...task },
    { kind: 'user_record/update', id: '8', ...task },
  ]);
  expect(making.mock.lastCall?.[1].from).toContain('sketchBoard');
  // The unit has no section that would be done with it.
  expect([app.state.learned, cloud.seen.some(({ path }) => path === '/main/set_log')]).toEqual([[], false]);
});

test('an answer that names its idea opens there', async () => {
  const answer = { id: 7, res_id: frog, section: 'THINK', section_id: `000${frog}7` };
  open(frog, { path: OWN, how: { result: 1, data: { ...answer, file: 'https://host/frog.png' } } });
  expect(await screen.findByRole('tab', { name: 'Think 2', selected: true })).toBeTruthy();
  expect(screen.getByLabelText('Open the work')).toBeTruthy();
});

test.each<[string, Fault['how']]>([
  ['can’t be read', 'html'],
  ['holds nothing', { result: 1, data: null }],
])('ideas whose reply %s are asked for again', async (_what, how) => {
  const { cloud } = open(frog, { path: INFO, how });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  cloud.heal();
  fireEvent.press(retry);
  await waitFor(async () => expect(await screen.findAllByRole('tab')).toHaveLength(3));
});

test('until it is known what has been handed in, nothing takes its place', async () => {
  open(whale, { path: OWN, how: { result: 1, data: null }, times: 1 });
  await screen.findAllByRole('tab');
  expect(screen.queryByLabelText('Hand in your work')).toBeNull();
  await press('Try again');
  expect(await screen.findByLabelText('Hand in another')).toBeTruthy();
});
