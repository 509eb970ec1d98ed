/*
 * Puts the sharing screen before a simulated cloud and works it as a family does, by labels, tabs
 * and the answers to alerts. `open` signs somebody in, plants an earlier answer or a fault, and
 * waits until the tabs are there. Making a photo is replaced by a ready one, so each test is about
 * where a work goes and what the screen shows next. What went up is read from the upload requests
 * that the cloud has seen, through `filed`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCloud, type Fault } from '../../cloud';
import { personNamed } from '../../cloud/testClient';
import * as handIn from '../capture/handIn';
import { workAt } from '../capture/work';
import { press } from '../testing/hands';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { uploadsReach } from '../testing/uploadsReach';
import { WayfindSharing } from './WayfindSharing';

// This promise stays pending, so a worksheet that is opened keeps loading and no test depends on a
// real PDF.
jest.mock('../media/viewers/fetchPdf', () => ({ fetchPdf: () => new Promise(() => undefined) }));
jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
// Takes back the spy on `makeWork` that each `open` sets up.
afterEach(() => jest.restoreAllMocks());

const OWN = '/trek/get_user_record';
const { resources } = createCloud().world;
/**
 * The first match counts. A topic without a trekway gives an empty string instead of an error.
 */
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
/** The exploration of a unit before a family that always makes the same photo. */
async function open({ resourceId = whale, userAccType = 'student', fault, answer }: Visit = {}) {
  const lesson = { region: 'hk', rsLanguage: 'english', gradeType: 'k2' };
  const common = { resource: resourceId, course: '', file: '/store/boat.jpg' };
  const stage = onStage(WayfindSharing, { ...lesson, resourceId, userAccType }, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    const person = personNamed(cloud, 'mei').id;
    // Goes to the front of the list, where the first test also looks for the newest work. Its id
    // '7' is the one that a later "update 7" must carry.
    if (answer) cloud.world.submissions.unshift({ id: '7', person, ...common, ...answer });
    if (fault) cloud.fail(fault);
  });
  const { cloud, alert } = stage;
  const photo = workAt('/temporary/boat.jpg');
  uploadsReach(cloud).stored.set(photo.path, 'the photo');
  jest.spyOn(handIn, 'makeWork').mockResolvedValue(photo);
  // A token request for '/upload/token/trek_user_record/add' loses its first 14 characters and
  // becomes 'trek_user_record/add'. A request without an id reads as "new", so a first work and a
  // replacement can be told apart.
  const filed = () =>
    cloud.seen.flatMap(({ path, fields: { id = 'new', section, section_id } }) =>
      path.startsWith('/upload/token/') ? [[path.slice(14), id, section, section_id].join(' ')] : [],
    );
  // Earlier alerts stay in the mock's calls, so the wait is for one more than before the press.
  // Waiting for any alert would end too early at a second work.
  const handsIn = async (label: string) => {
    const before = alert.mock.calls.length;
    await press(label);
    await waitFor(() => expect(alert.mock.calls.length).toBeGreaterThan(before));
    await stage.answer('I Got It');
  };
  // More than one tab means that the activities have arrived. Laying out sooner would find no
  // pages.
  await waitFor(() => expect(screen.getAllByRole('tab').length).toBeGreaterThan(1));
  layOut();
  return { ...stage, filed, handsIn };
}
/**
 * Accepts either way of marking a selected tab, and gives -1 when none is marked.
 */
const shownTab = () =>
  screen
    .getAllByRole('tab')
    .findIndex(({ props }) => props['aria-selected'] || props.accessibilityState?.selected);

test('a first picture belongs to the activity in view, and another one takes its place', async () => {
  const { filed, handsIn, app, cloud } = await open();
  fireEvent.press(screen.getByLabelText('THINK 2'));
  await handsIn('Upload File');
  await handsIn('Update File');
  // Read after both works: the second request must name the id under which the first was kept.
  const { id } = cloud.world.submissions[0];
  expect(filed()).toEqual([
    `trek_user_record/add new EXTEND ${whale}2`,
    `trek_user_record/update ${id} EXTEND ${whale}2`,
  ]);
  expect(app.state.learned).toContainEqual(expect.stringContaining('WayfindSharing'));
});

// Section id 99 matches no activity, so the screen opens on page 0, and the new work takes that
// page's own place, THINK, while still updating answer 7.
test.each([
  ['its own activity', 'EXTEND', `${whale}3`, 4, `EXTEND ${whale}3`],
  ['the first one, where its own has gone', 'EXTEND', '99', 0, 'THINK'],
])(
  'an answer is found with %s, and another one goes there',
  async (_where, section, sectionId, page, place) => {
    const { filed, handsIn } = await open({ answer: { section, sectionId } });
    expect(shownTab()).toBe(page);
    await handsIn('Update File');
    expect(filed()).toEqual([expect.stringContaining(`update 7 ${place}`)]);
  },
);

test('until it is known whether there is an answer, none can be given', async () => {
  // The fault holds for one request, so the first reading fails and the one after Retry gets a
  // true reply.
  await open({ fault: { path: OWN, how: { result: 5 }, times: 1 } });
  expect(screen.queryByLabelText('Upload File')).toBeNull();
  await press('Retry');
  expect(await screen.findByLabelText('Upload File')).toBeTruthy();
});

test('when nobody hears of a picture that has arrived, it is asked for, and not sent again', async () => {
  const { cloud, filed, answer, alert } = await open();
  await press('Upload File');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // Set between the arrival and the closing of the alert, so that it hits the reading that follows
  // the upload and not the upload itself.
  cloud.fail({ path: OWN, how: 'minus', times: 1 });
  await answer('I Got It');
  expect(screen.getByLabelText('Open the work')).toBeTruthy();
  await press('Retry');
  expect(await screen.findByLabelText('Update File')).toBeTruthy();
  // Still one upload request: Retry has read the answer again without sending the picture.
  expect(filed()).toHaveLength(1);
});

test('teachers choose among the worksheets of all grades; a pupil has one', async () => {
  const { filed, answer, handsIn } = await open({ userAccType: 'staff' });
  fireEvent.press(screen.getByLabelText('WORKSHEET'));
  layOut();
  await press('K1');
  // "No" declines to open the worksheet, yet K1 stays chosen: the work goes to the section id that
  // ends in 2.
  await answer('No');
  await handsIn('Upload File');
  expect(filed()).toEqual([`trek_user_record/add new WORKSHEET ${whale}2`]);
  screen.unmount();

  await open();
  fireEvent.press(screen.getByLabelText('WORKSHEET'));
  layOut();
  // The lesson's grade is k2, so of the four grades a pupil sees that one.
  expect(['PN', 'K1', 'K2', 'K3'].filter((grade) => screen.queryByLabelText(grade))).toEqual(['K2']);
});

test('a marked answer stays as it is, and leads to what the teacher says', async () => {
  const { navigation } = await open({ resourceId: idOf('frog') });
  expect(screen.queryByLabelText(/^(Upload|Update) File/)).toBeNull();
  await press('Comment');
  expect(navigation.navigate).toHaveBeenCalledWith(
    'WayfindProjectResult',
    expect.objectContaining({
      navBarTitle: "Teacher's Comment",
      userRecordData: expect.objectContaining({ comment: [expect.objectContaining({ star: 4 })] }),
    }),
  );
});
