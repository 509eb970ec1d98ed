/*
 * Tries the ideas screen with a signed-in child in a simulated cloud, where one answer serves all
 * ideas of a unit. `open` chooses the unit, the fault and the kind of account, and puts a ready
 * drawing in place of the making. The spy on `makeWork` also shows which limits and sources the
 * screen asked for. Planted replies stand for earlier answers, so a test can say exactly what the
 * cloud reports.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCloud, type Fault } from '../../cloud';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { onStage } from '../testing/onStage';
import { uploadsReach } from '../testing/uploadsReach';
import { WayfindThinking2 } from './WayfindThinking2';

jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
afterEach(() => jest.restoreAllMocks());

const INFO = '/main/get_full_info';
const OWN = '/user_record/get_by_res_id';
const COURSE = '132';
const { courses, resources } = createCloud().world;
/**
 * Looked up among the rows of the course, so that unit and course fit together in the params. A
 * topic that isn't found gives an empty string.
 */
const [frog, whale] = ['frog', 'whale'].map((topic) => {
  const ids = courses.get(COURSE)?.rows.map(({ resource = '' }) => resource);
  return ids?.find((id) => resources.get(id)?.unit?.topic === topic) ?? '';
});

/** The ideas of a unit before a child who always makes the same drawing. */
function open(unit = frog, fault?: Fault, userAccType = 'student') {
  const lesson = { region: 'hk', rsLanguage: 'english', userAccType, courseId: COURSE };
  const params = { ...lesson, resourceId: unit };
  const stage = onStage(WayfindThinking2, params, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    // Planted in the set-up, where the other conditions of the visit are made too.
    if (fault) cloud.fail(fault);
  });
  const drawing = workAt('/documents/frog.png');
  uploadsReach(stage.cloud).stored.set(drawing.path, 'the drawing');
  const making = jest.spyOn(handIn, 'makeWork').mockResolvedValue(drawing);
  const handsIn = async (label: string) => {
    // Old alerts remain in the mock, so a second work must wait for a higher count than the first.
    const before = stage.alert.mock.calls.length;
    await press(label);
    await waitFor(() => expect(stage.alert.mock.calls.length).toBeGreaterThan(before));
    await stage.answer('I Got It');
  };
  return { ...stage, making, handsIn };
}

test('one drawing answers all ideas, and another one takes its place', async () => {
  const { making, handsIn, cloud, app, personNamed } = open();
  await press('Q & A 3');
  await handsIn('Upload File');
  await handsIn('Update File');
  const works = cloud.world.submissions.filter(
    ({ person, resource }) => person === personNamed('mei').id && resource === frog,
  );
  // A list of one pattern also demands exactly one work: the second drawing has replaced the first
  // and not joined it.
  expect(works).toMatchObject([{ course: COURSE }]);
  const asked = cloud.seen.filter(({ path }) => path === OWN);
  // The course is sent with a work but not with the question of what has been handed in.
  expect(asked.some(({ fields }) => 'course_id' in fields)).toBe(false);
  // Each unit has a paper of its own.
  expect(making.mock.lastCall?.[1]).toMatchObject({ longestFilm: 20, lesson: { resourceId: frog } });
  // The unit has no section that would be done with it.
  expect([app.state.learned, cloud.seen.some(({ path }) => path === '/main/set_log')]).toEqual([[], false]);
});

test('each visit counts', async () => {
  const { cloud } = open();
  // Checked while the screen is still open: the visit is entered with 0 minutes.
  await waitFor(() => expect(cloud.world.viewings.at(-1)).toMatchObject({ resource: frog, minutes: 0 }));
});

test('an answer that names its idea opens there', async () => {
  // The section id holds the unit's id with zeros before it and a number after it. The second tab
  // must be found from that, though the lesson has one answer for all.
  const answer = { id: 7, res_id: frog, section: 'THINK', section_id: `000${frog}7` };
  open(frog, { path: OWN, how: { result: 1, data: { ...answer, file: 'https://host/frog.png' } } });
  expect(await screen.findByRole('tab', { name: 'Q & A 2', selected: true })).toBeTruthy();
  expect(screen.getByLabelText('Open the work')).toBeTruthy();
});

// The board takes both conditions, a pupil and an earlier answer on a worksheet. The second and
// third rows each break one of them.
test.each([
  ['a pupil on a worksheet draws', 'student', 'WORKSHEET', true],
  ['on another page there is no board', 'student', 'THINK', false],
  ['nor for a teacher', 'staff', 'WORKSHEET', false],
])('%s', async (_what, userAccType, section, draws) => {
  const answer = { id: 7, res_id: frog, section, section_id: '7', file: 'https://host/frog.png' };
  const { making } = open(frog, { path: OWN, how: { result: 1, data: answer } }, userAccType);
  // This label appears once the earlier answer is known, so the sources are chosen with that
  // answer in hand.
  await press('Update File');
  await waitFor(() => expect(making).toHaveBeenCalled());
  expect(making.mock.lastCall?.[1].from?.includes('sketchBoard')).toBe(draws);
});

// A readable reply with null in it counts as a failure, just like one that can't be read; neither
// may pass for a unit without ideas.
test.each<[string, Fault['how']]>([
  ['can’t be read', 'html'],
  ['holds nothing', { result: 1, data: null }],
])('ideas whose reply %s are asked for again', async (_what, how) => {
  const { cloud } = open(frog, { path: INFO, how });
  const retry = await screen.findByRole('button', { name: 'Retry' });
  // The fault has no `times` and would also meet the second request, so it is lifted before Retry
  // is pressed.
  cloud.heal();
  fireEvent.press(retry);
  await waitFor(async () => expect(await screen.findAllByRole('tab')).toHaveLength(3));
});

test('until it is known what has been handed in, nothing takes its place', async () => {
  // Null is no proof that nothing was handed in, so no upload is offered. The fault lasts for one
  // request; Retry then finds the whale's earlier answer, and the button speaks of an update.
  open(whale, { path: OWN, how: { result: 1, data: null }, times: 1 });
  await screen.findAllByRole('tab');
  expect(screen.queryByLabelText('Upload File')).toBeNull();
  await press('Retry');
  expect(await screen.findByLabelText('Update File')).toBeTruthy();
});
