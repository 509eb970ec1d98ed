import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCloud, type Fault } from '../../cloud';
import { personNamed } from '../../cloud/testClient';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindSharing } from './WayfindSharing';

jest.mock('../media/viewers/fetchPdf', () => ({ fetchPdf: () => new Promise(() => undefined) }));
jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
afterEach(() => jest.restoreAllMocks());

const OWN = '/trek/get_user_record';
const { resources } = createCloud().world;
const idOf = (topic: string): string =>
  [...resources.values()].find(({ type, unit }) => type === 'trekway' && unit?.topic === topic)?.id ?? '';
const whale = idOf('whale');

interface Visit {
  resourceId?: string;
  userAccType?: string;
  fault?: Fault;
  /** What has been handed in before. */
  answer?: { section: string; sectionId: string };
}
/** The exploration of a unit before a family whose photo always arrives. */
async function open({ resourceId = whale, userAccType = 'student', fault, answer }: Visit = {}) {
  const lesson = { region: 'hk', rsLanguage: 'english', gradeType: 'k2' };
  const common = { resource: resourceId, course: '', file: '/store/boat.jpg' };
  const stage = onStage(WayfindSharing, { ...lesson, resourceId, userAccType }, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    const person = personNamed(cloud, 'mei').id;
    if (answer) cloud.world.submissions.unshift({ id: '7', person, ...common, ...answer });
    if (fault) cloud.fail(fault);
  });
  const person = stage.personNamed('mei').id;
  const filed: string[] = [];
  jest.spyOn(handIn, 'makeWork').mockResolvedValue(workAt('/temporary/boat.jpg'));
  jest.spyOn(handIn, 'sendWork').mockImplementation(async (_app, _work, target) => {
    if (!('section' in target)) throw new Error('It belongs to no activity.');
    const { section, section_id } = target;
    filed.push([target.kind, 'id' in target ? target.id : 'new', section, section_id].join(' '));
    const { submissions } = stage.cloud.world;
    if (!('id' in target))
      submissions.unshift({ id: '8', person, ...common, section, sectionId: `${section_id}` });
    return true;
  });
  await waitFor(() => expect(screen.getAllByRole('tab').length).toBeGreaterThan(1));
  layOut();
  return { ...stage, filed };
}
const shownTab = () =>
  screen
    .getAllByRole('tab')
    .findIndex(({ props }) => props['aria-selected'] || props.accessibilityState?.selected);

test('a first picture belongs to the activity in view, and another one takes its place', async () => {
  const { filed, app } = await open();
  fireEvent.press(screen.getAllByLabelText('Try it out')[1]);
  await press('Hand in your work');
  await press('Hand in another');
  expect(filed).toEqual([
    `trek_user_record/add new EXTEND ${whale}2`,
    `trek_user_record/update 8 EXTEND ${whale}2`,
  ]);
  expect(app.state.learned).toContainEqual(expect.stringContaining('WayfindSharing'));
});

test.each([
  ['its own activity', 'EXTEND', `${whale}3`, 4, `EXTEND ${whale}3`],
  ['the first one, where its own has gone', 'EXTEND', '99', 0, 'THINK'],
])(
  'an answer is found with %s, and another one goes there',
  async (_where, section, sectionId, page, place) => {
    const { filed } = await open({ answer: { section, sectionId } });
    expect(shownTab()).toBe(page);
    await press('Hand in another');
    expect(filed).toEqual([expect.stringContaining(`update 7 ${place}`)]);
  },
);

test('until it is known whether there is an answer, none can be given', async () => {
  await open({ fault: { path: OWN, how: { result: 5 }, times: 1 } });
  expect(screen.queryByLabelText('Hand in your work')).toBeNull();
  await press('Try again');
  expect(await screen.findByLabelText('Hand in your work')).toBeTruthy();
});

test('when nobody hears of a picture that has arrived, it is asked for, and not sent again', async () => {
  const { cloud, filed } = await open();
  cloud.fail({ path: OWN, how: 'minus', times: 1 });
  await press('Hand in your work');
  expect(screen.getByLabelText('Open the work')).toBeTruthy();
  await press('Try again');
  expect(await screen.findByLabelText('Hand in another')).toBeTruthy();
  expect(filed).toHaveLength(1);
});

test('teachers choose among the worksheets of all grades; a pupil has one', async () => {
  const { filed, answer } = await open({ userAccType: 'staff' });
  fireEvent.press(screen.getByLabelText('Worksheet'));
  layOut();
  await press('K1');
  await answer('No');
  await press('Hand in your work');
  expect(filed).toEqual([`trek_user_record/add new WORKSHEET ${whale}2`]);
  screen.unmount();

  await open();
  fireEvent.press(screen.getByLabelText('Worksheet'));
  layOut();
  expect(['PN', 'K1', 'K2', 'K3'].filter((grade) => screen.queryByLabelText(grade))).toEqual(['K2']);
});

test('a marked answer stays as it is, and leads to what the teacher says', async () => {
  const { navigation } = await open({ resourceId: idOf('frog') });
  expect(screen.queryByLabelText('Hand in another')).toBeNull();
  await press('What the teacher says');
  expect(navigation.navigate).toHaveBeenCalledWith(
    'WayfindProjectResult',
    expect.objectContaining({
      navBarTitle: 'What the teacher says',
      userRecordData: expect.objectContaining({ comment: [expect.objectContaining({ star: 4 })] }),
    }),
  );
});
