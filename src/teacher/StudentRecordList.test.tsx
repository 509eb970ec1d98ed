/*
 * Exercises the marking of one homework, from the list of a class to the marks of a single child,
 * against a simulated cloud. `open` stages the page and gives access to the works and the save
 * requests; `tools` adds recordings, drawings and uploads whose end the test decides. Typically a
 * test makes marks, lets a request fail, hang or lose its answer, and then compares the screen,
 * the requests and the work in the cloud. Unsent marks and parcels outlast the page, which is why
 * some tests empty or drop theirs at the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import type { Submission } from '../../cloud/world/types';
import type { OpenDialog } from '../app/dialogProps';
import type { NavigationHandle } from '../app/navigation';
import { topDialog } from '../app/openDialogs';
import * as picker from '../app/picker';
import { waits } from '../app/waits';
import { remarkOf } from '../capture/drawing/carried';
import * as handIn from '../capture/handIn';
import { type Work, workAt } from '../capture/work';
import { arrivals, deliver, deliveryOf } from '../outbox/deliver';
import { drop, handedIn, noteArrived, type Parcel, packParcel, unsentFor } from '../outbox/parcels';
import { files } from '../platform/files';
import { press, pressButton } from '../testing/hands';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { signal } from '../testing/signal';
import { uploadsReach } from '../testing/uploadsReach';
import { StudentRecordList } from './StudentRecordList';

afterEach(() => jest.restoreAllMocks());

const SAVE = '/user_record_comment/add';

/** The homework "Plant a seed" before its teacher. */
function open(fault?: Fault) {
  const params = { courseId: '501', resourceId: '', resourceTitle: 'Plant a seed', displayNavBar: true };
  const stage = onStage(StudentRecordList, params, {}, ({ app, cloud, signInAs }) => {
    const task = [...cloud.world.resources.values()].find(({ name }) => name.english === 'Plant a seed');
    // The id is known once the cloud exists, so it is written into the same `params` object that
    // was handed to `onStage`.
    params.resourceId = task?.id ?? '';
    signInAs('teacher@plumgrove.test');
    const staff = [{ user_id: 7, merchant_id: 'orchard' }];
    app.put({ asyncStorage: { ...app.state.asyncStorage, id: 7, staff } });
    if (fault) cloud.fail(fault);
  });
  const { cloud, personNamed } = stage;
  // Looks the work up anew at each call and returns the cloud's own object. Tests change that
  // object to play a child or a colleague who acts meanwhile.
  const workOf = (name: string) =>
    cloud.world.submissions.find(
      ({ person, resource }) => person === personNamed(name).id && resource === params.resourceId,
    );
  // Counts attempts, including those that the cloud refused or whose answer was lost.
  const sent = () => cloud.seen.filter(({ path }) => path === SAVE).map(({ fields }) => fields);
  return { ...stage, workOf, sent };
}
const write = async (text: string) =>
  fireEvent.changeText(await screen.findByLabelText('Type your comment here.'), text);
const heading = (name: string) => screen.findByRole('header', { name });

test('a class shows at a glance what has come, what is marked and what waits', async () => {
  open();
  // The numbers belong together: 8 not marked and 4 marked make 12 submitted, and with 3 not
  // submitted that is 15.
  await screen.findByLabelText('Not Marked 8');
  for (const tab of ['All 15', 'Submitted 12', 'Not Submitted 3', 'Marked 4']) screen.getByLabelText(tab);
  await press('Not Submitted 3');
  expect(screen.queryByLabelText(/^Chan Mei/)).toBeNull();
  expect(screen.getByLabelText('Mok Wai, Not Yet Submitted').props.accessibilityState).toMatchObject({
    disabled: true,
  });

  // Answers the picker with the first class whose label has a number such as "01." before
  // "K3-Peach".
  jest
    .spyOn(picker, 'openPicker')
    .mockImplementation((_app, { labels, onChoose }) =>
      onChoose(labels.findIndex((one) => /^0\d. K3-Peach/.test(one))),
    );
  await press('01. K2-Pear');
  expect(await screen.findByLabelText('All 8')).toBeTruthy();
});

test('marks go to the child they were made for, once however often one taps, and the next child comes', async () => {
  const { workOf, sent } = open();
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  await write('So sunny!');
  const save = await screen.findByLabelText('Save, next child');
  // Nothing is awaited between the two presses, so the second one falls while the first save is
  // still on its way.
  fireEvent.press(save);
  fireEvent.press(save);
  await heading('Fung Ching');
  expect(sent()).toHaveLength(1);
  const [{ publish_time, end_time }] = sent();
  // The two times are compared as texts, which gives their order in time as long as dates are
  // written from the largest unit down.
  expect(publish_time < end_time).toBe(true);
  expect(workOf('mei')).toMatchObject({ star: 3, comment: 'So sunny!', isShown: false });
  expect(workOf('ching.fung')?.comment).toBeUndefined();
  // The words written for one child must not stand in the field of the next.
  expect(screen.getByLabelText('Type your comment here.').props.value).toBe('');
});

test('the next child comes, though the cloud writes its numbers now as texts, now as numbers', async () => {
  const { cloud, workOf } = open();
  await press(/^Chan Mei/);
  const { handle } = cloud;
  // Changes `"ur_id":"12"` into `"ur_id":12` in replies from here on. The list has already come
  // with texts, so the page now has to match ids of both kinds.
  cloud.handle = async (request) => {
    const reply = await handle(request);
    return { ...reply, body: `${reply.body}`.replace(/"ur_id":"(\d+)"/g, '"ur_id":$1') };
  };
  // Two rounds, because the second starts from what the page has kept after a save that was
  // answered with numbers.
  for (const [child, next] of [
    ['mei', 'Fung Ching'],
    ['ching.fung', 'Au Pui'],
  ]) {
    await press('Rating/Comment 3');
    await press('Save, next child');
    await heading(next);
    await waitFor(() => expect(workOf(child)?.star).toBe(3));
  }
});

const openKwokFai = async () => {
  await press('Close');
  await press(/^Kwok Fai/);
};
test.each([
  ['opens another work', openKwokFai, 'Kwok Fai'],
  ['writes on', () => write('And the sun!'), 'Chan Mei'],
])('a teacher who %s while the cloud takes its time stays there', async (_, goOn, name) => {
  const cloudGoesOn = signal();
  // The save hangs until the test gives the signal, so the teacher's next step surely comes before
  // the answer.
  const { workOf } = open({ path: SAVE, how: 'late', until: cloudGoesOn.given });
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  await press('Save, next child');
  await goOn();
  cloudGoesOn.give();
  await waitFor(() => expect(workOf('mei')?.star).toBe(3));
  // There is no event to wait for when nothing should happen. The pause gives a late jump to the
  // next child time to show itself.
  await act(() => new Promise((done) => setTimeout(done, 100)));
  await heading(name);
});

test.each<Fault>([
  { path: '/user_record_setting/get', how: { result: 2 } },
  { path: '/user_record_setting/get', how: 'minus' },
])('whether families see the works can be chosen where the cloud says nothing of it', async (fault) => {
  const { cloud } = open(fault);
  await screen.findByLabelText('Not Marked 8');
  const toggle = () => screen.getByLabelText('Publish to Showcase');
  expect(toggle().props.accessibilityState.checked).toBe(false);
  // Takes the number out now, since the set itself changes when the switch is pressed.
  const { size } = cloud.world.published;
  fireEvent.press(toggle());
  await waitFor(() => expect(cloud.world.published.size).toBe(size + 1));
});

test('families see the works as the teacher wished last, however late the cloud hears of it', async () => {
  const cloudGoesOn = signal();
  // Holds up the first wish alone; the second is answered without delay.
  const wish = { path: '/user_record_setting/add', how: 'late', until: cloudGoesOn.given, times: 1 } as const;
  const { cloud } = open(wish);
  const wishes = () => cloud.seen.filter(({ path }) => path === '/user_record_setting/add');
  const { size } = cloud.world.published;
  await press('Publish to Showcase');
  await press('Publish to Showcase');
  cloudGoesOn.give();
  // On and off again are two requests, and the number of published works must end where it began.
  await waitFor(() => expect(wishes()).toHaveLength(2));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(cloud.world.published.size).toBe(size);
});

test('after two quick touches that both failed, the switch shows what families really see', async () => {
  const { cloud, alert } = open();
  const toggle = () => screen.getByLabelText('Publish to Showcase');
  await screen.findByLabelText('Publish to Showcase');
  cloud.fail({ path: '/user_record_setting/add', how: { result: 0 } });
  fireEvent.press(toggle());
  fireEvent.press(toggle());
  // Two failed touches give one alert, and the switch returns to what held before the first of
  // them.
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(toggle().props.accessibilityState.checked).toBe(false);
});

test('a work hangs on the wall from the very minute that the teacher chooses', async () => {
  const { sent } = open();
  await press(/^Chan Mei/);
  await pressButton('Publish to Showcase');
  await press(/^Publish Start Date/);
  layOut();
  // Finds a day such as "March 15" in the calendar but not the tab "All 15", which the lookahead
  // shuts out.
  await press(/^(?!All)\w+ 15$/);
  await press('09');
  await press(':07');
  for (const name of ['Done', 'Done', 'Save, next child']) await pressButton(name);
  await heading('Fung Ching');
  expect(sent()).toMatchObject([{ highlight: 'Y', publish_time: expect.stringMatching(/-15 09:07$/) }]);
});

test('no marks land on a work that the teacher has not seen', async () => {
  const { workOf, sent, alert, answer } = open();
  await press(/^Chan Mei/);
  await write('So sunny!');
  const work = workOf('mei');
  // The child's file changes in the cloud while the teacher still has the earlier one before her.
  if (work) work.file = '/photos/paper-fish.jpg';
  await press('Save, next child');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/handed in new work/));
  await answer('I Got It');
  // The save was held back altogether and her words are kept. Once she has been told, the same
  // button goes through.
  expect([sent(), screen.getByLabelText('Type your comment here.').props.value]).toEqual([[], 'So sunny!']);
  await press('Save, next child');
  await heading('Fung Ching');
  expect(work?.comment).toBe('So sunny!');
});

/** What the teacher's tools give, as soon as she opens them. */
function tools({ app, cloud }: ReturnType<typeof open>) {
  const { stored, puts } = uploadsReach(cloud);
  // Reads from the same store that recordings and drawings are put into. An unknown path gives an
  // empty file, and pieces come as base64.
  jest.spyOn(files, 'open').mockImplementation(async (path) => {
    const content = Buffer.from(stored.get(path) ?? '');
    return { size: content.length, piece: async (...part) => content.subarray(...part).toString('base64') };
  });
  const made = (path: string, content: string) => {
    stored.set(path, content);
    return workAt(path);
  };
  // Serves one recording, so it has to be called before each press that records.
  const speak = (words: string) =>
    jest.spyOn(handIn, 'makeWork').mockResolvedValueOnce(made('/temporary/voice.mp4', words));
  const draw = async () => {
    layOut();
    await press('Marking');
    // The drawing board itself is not opened. The test waits for the navigation to it, takes
    // `give` from the params and hands a picture back through it, as the board would.
    const { navigate } = app.state.navigator as jest.Mocked<NavigationHandle>;
    await waitFor(() => expect(navigate.mock.lastCall?.[0]).toBe('DragAndDrop'));
    const [, { give }] = navigate.mock.lastCall as unknown as [string, { give: (work: Work) => void }];
    // The strokes travel in the picture's own file, appended to its content, so that the page can
    // read them back and let the teacher draw on.
    await act(async () => give(made('/temporary/lines.png', `…${remarkOf({ 1: [] } as never)}`)));
  };
  /** Saves, and leaves what is on its way to itself; the store goes on when it is told. */
  const saveForLater = async (fault: Partial<Fault> = {}) => {
    const storeGoesOn = signal();
    // By default the first upload hangs until it is told to go on. A fault passed in replaces
    // `how` or `times` but keeps the signal, so a broken upload breaks at that moment too.
    cloud.fail({ path: /^\/store/, how: 'late', until: storeGoesOn.given, times: 1, ...fault });
    await press('Save, next child');
    // The upload must have begun before the teacher leaves it to itself; the dialog that offers
    // this is on top by then.
    await waitFor(() => expect(puts()).toBe(1));
    const { onLater } = (topDialog(app) as OpenDialog).props as { onLater: () => void };
    await act(async () => onLater());
    await heading('Fung Ching');
    await press('Close');
    return storeGoesOn.give;
  };
  return { puts, speak, draw, saveForLater };
}
const selected = (label: string) => screen.getByLabelText(label).props.accessibilityState.selected;
/** What has been made for the work before the teacher. */
const begun = () => ({
  star: selected('Rating/Comment 3'),
  words: screen.getByLabelText('Type your comment here.').props.value,
  voice: selected('Voice Comment'),
  file: selected('File'),
});
const all = { star: true, words: 'So sunny!', voice: true, file: true };

test('a child who hands in another work takes nothing from its teacher, who hears of it when she saves', async () => {
  const stage = open();
  const { cloud, workOf, sent, alert, answer } = stage;
  const { speak, draw } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  await press('Rating/Comment 3');
  await draw();
  // Whatever the list has to say of others meanwhile, by a save or by a voice that has arrived late.
  const work = workOf('mei') as Submission;
  // From here on the child has another file in the cloud than the one that was marked and drawn
  // on.
  work.file = '/photos/paper-fish.jpg';
  const reports = () => cloud.seen.filter(({ path }) => path.endsWith('/get_user_report')).length;
  const before = reports();
  // Reports an arrived parcel for work 1, which makes the page ask for the works again. Just the
  // id is filled in.
  await act(async () => arrivals.set({ target: { ur_id: '1' } } as unknown as Parcel));
  await write('So sunny!');
  await waitFor(() => expect(reports()).toBe(before + 1));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  // Asking again must not empty what the teacher has begun, although the work behind it is another
  // now.
  expect(begun()).toEqual(all);

  await press('Save, next child');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/handed in new work[\s\S]*What you drew/));
  // The drawing belonged to the replaced picture and goes. Star, words and voice are about the
  // child's task and stay.
  expect(begun()).toEqual({ ...all, file: false });
  await answer('I Got It');
  expect([sent(), work.comment]).toEqual([[], undefined]);
  await press('Save, next child');
  await heading('Fung Ching');
  expect(work).toMatchObject({
    star: 3,
    comment: 'So sunny!',
    commentVoice: expect.stringMatching(/^.store/),
  });
  expect(work.commentFile).toBeUndefined();
});

test('what waits for a work that the child has replaced meanwhile comes along, and its teacher is told', async () => {
  // Without `times` the fault lasts until `heal`, so no save gets through before that.
  const stage = open({ path: SAVE, how: 'broken' });
  const { cloud, workOf, alert, answer } = stage;
  const { speak } = tools(stage);
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  await write('So sunny!');
  speak('Well done');
  await press('Voice Comment');
  await press('Save, next child');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  await answer('I Got It');
  // She has meant it: leaving asks nothing, and loses nothing.
  await press('Close');
  expect(alert).toHaveBeenCalledTimes(1);
  const work = workOf('mei') as Submission;
  // The marks still wait on the device when the child hands in something else.
  work.file = '/photos/paper-fish.jpg';
  cloud.heal();
  await press('All 15');
  await screen.findByText('Not saved yet');
  await act(() => new Promise((done) => setTimeout(done, 100)));

  await press(/^Chan Mei/);
  // This time she is told on opening the work, not when she saves.
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/handed in new work/));
  await answer('I Got It');
  expect(begun()).toEqual({ ...all, file: false });
  await press('Save, next child');
  await heading('Fung Ching');
  // Two alerts in all: the failed save and the new work. Saving after that asks nothing more.
  expect([alert.mock.calls.length, work.comment]).toEqual([2, 'So sunny!']);
});

test.each([
  ['another star', async () => press('Rating/Comment 2')],
  [
    'another voice',
    async () => {
      await press('Voice Comment');
      await pressButton('Change');
      // The page waits a while after a modal has closed before it goes on, so the test waits twice
      // as long.
      await act(() => new Promise((done) => setTimeout(done, 2 * waits.afterModal)));
    },
  ],
])('a saved voice that is still on its way arrives, though its teacher throws away %s', async (_, change) => {
  const stage = open();
  const { workOf, answer } = stage;
  const { speak, puts, saveForLater } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  // "Well done" is saved and held at the store. What follows concerns newer marks that the teacher
  // has not saved.
  const storeGoesOn = await saveForLater();

  await press(/^Chan Mei/);
  speak('Oh');
  await change();
  await press('Close');
  // Agrees to throw away what is unsaved. That must not reach the parcel under way.
  await answer('Yes');
  storeGoesOn();
  await waitFor(() => expect(workOf('mei')?.commentVoice).toMatch(/^.store/));
  await waitFor(() => expect(screen.queryByText('Not saved yet')).toBeNull());
  // One upload shows that the saved voice was neither stopped nor sent a second time.
  expect(puts()).toBe(1);
});

test('a voice that is saved before the cloud has the marks stays before its teacher until it is sent', async () => {
  const cloudGoesOn = signal();
  const stage = open({ path: SAVE, how: 'late', until: cloudGoesOn.given, times: 1 });
  const { workOf } = stage;
  const { speak } = tools(stage);
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  await press('Save, next child');
  speak('Well done');
  await press('Voice Comment');
  await waitFor(() => expect(selected('Voice Comment')).toBe(true));
  // Pressed while the first save still hangs. That save began without the voice, so its end must
  // not carry the teacher past it.
  await press('Save, next child');
  cloudGoesOn.give();
  await waitFor(() => expect(workOf('mei')?.star).toBe(3));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  // The star has arrived but the voice has not been sent, hence the page stays until she saves
  // again.
  await heading('Chan Mei');
  await press('Save, next child');
  await heading('Fung Ching');
  expect(workOf('mei')?.commentVoice).toMatch(/^.store/);
});

test('a voice that is thrown away while the marks are on their way doesn’t hold up its teacher', async () => {
  const cloudGoesOn = signal();
  const stage = open({ path: SAVE, how: 'late', until: cloudGoesOn.given, times: 1 });
  const { workOf, answer, alert } = stage;
  const { speak, puts } = tools(stage);
  await press(/^Chan Mei/);
  speak('Oh');
  await press('Voice Comment');
  await press('Save, next child');
  await press('Voice Comment');
  await pressButton('Delete');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await answer('Yes');
  cloudGoesOn.give();
  await heading('Fung Ching');
  // The recording was deleted before its upload began: nothing was put into the store, and the
  // next child comes without it.
  expect([puts(), workOf('mei')?.commentVoice]).toEqual([0, undefined]);
});

test('what a teacher leaves to itself goes on without her, and the child’s card says so until it is there', async () => {
  const stage = open();
  const { workOf } = stage;
  const { speak, draw, saveForLater } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  await draw();
  const storeGoesOn = await saveForLater();
  await screen.findByText('Not saved yet');
  storeGoesOn();
  await waitFor(() => expect(screen.queryByText('Not saved yet')).toBeNull());
  // Voice and drawing both have to arrive, though the teacher has long gone on to the list.
  expect([workOf('mei')?.commentVoice, workOf('mei')?.commentFile]).toEqual([
    expect.stringMatching(/^\/store/),
    expect.stringMatching(/^\/store/),
  ]);
});

// The second value is what happens to the work in the cloud before the voice is tried again, the
// third is the voice expected there afterwards.
test.each<[string, Partial<Submission>, string | undefined]>([
  ['arrives by itself later', {}, expect.stringMatching(/^.store/)],
  ['takes no newer one’s place', { commentVoice: '/photos/newer.mp3' }, '/photos/newer.mp3'],
  ['doesn’t go to another work of the child', { file: '/photos/paper-fish.jpg' }, undefined],
])('a voice that breaks off once its teacher has gone on %s', async (_, since, voice) => {
  const stage = open();
  const { app, workOf } = stage;
  const { speak, puts, saveForLater } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  // Breaks two uploads, so that the retry fails as well and the parcel is left waiting.
  const storeBreaks = await saveForLater({ how: 'broken', times: 2 });
  storeBreaks();
  await waitFor(() => expect(puts()).toBe(2));
  // Changed between the failed uploads and the next try, so the delivery has to look at the work
  // as it is now.
  Object.assign(workOf('mei') ?? {}, since);
  const [parcel] = handedIn(app);
  await act(async () => void (await deliver(app, parcel)));
  expect(workOf('mei')?.commentVoice).toEqual(voice);
  // What can't go waits for its teacher.
  expect(handedIn(app)).toEqual([]);
  // Takes the parcel off the device, so that it does not turn up in a later test.
  await act(() => drop(parcel));
});

test('a voice that waited takes the place of a colleague’s only when its teacher says so', async () => {
  const stage = open();
  const { app, workOf, alert, answer } = stage;
  const { speak, saveForLater } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  const storeBreaks = await saveForLater({ how: 'broken', times: 2 });
  storeBreaks();
  // Waits until no delivery is under way, so that the one started below is a new attempt.
  await waitFor(() => expect(deliveryOf(handedIn(app)[0])).toBeUndefined());
  const work = workOf('mei') as Submission;
  work.commentVoice = '/photos/newer.mp3';
  // They share a tablet.
  await act(() => noteArrived({ path: '/hers.mp4', storedAs: 'newer.mp3' } as Parcel));
  await act(async () => void (await deliver(app, handedIn(app)[0])));
  // A delivery without the teacher leaves the other voice alone; the question comes when she
  // saves.
  expect(work.commentVoice).toBe('/photos/newer.mp3');

  await press('All 15');
  await act(() => new Promise((done) => setTimeout(done, 100)));
  await press(/^Chan Mei/);
  await press('Save, next child');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/^Voice Comment/));
  expect(work.commentVoice).toBe('/photos/newer.mp3');
  await answer('Yes');
  await heading('Fung Ching');
  expect(work.commentVoice).toMatch(/^.store/);
});

test('a voice that arrives by itself while its teacher reads why it didn’t holds her up no longer', async () => {
  const stage = open();
  const { app, cloud, workOf, alert } = stage;
  const { speak } = tools(stage);
  await press(/^Chan Mei/);
  speak('Well done');
  await press('Voice Comment');
  cloud.fail({ path: /^\/store/, how: 'broken', times: 1 });
  await press('Save, next child');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // The alert is still open and unanswered when the parcel gets through, and the page moves on by
  // itself.
  await act(async () => void (await deliver(app, handedIn(app)[0])));
  await heading('Fung Ching');
  expect(workOf('mei')?.commentVoice).toMatch(/^.store/);
});

test('what was before a teacher overnight can be drawn on in the morning, when its address is another', async () => {
  const { app, cloud } = open();
  await press(/^Chan Mei/);
  layOut();
  const { handle } = cloud;
  // Gives pictures another address from now on: `fish.jpg` comes as `fish.jpg?signature=2`, though
  // the child has handed in nothing new.
  cloud.handle = async (request) => {
    const reply = await handle(request);
    return { ...reply, body: `${reply.body}`.replace(/\.jpg"/g, '.jpg?signature=2"') };
  };
  const reports = () => cloud.seen.filter(({ path }) => path.endsWith('/get_user_report')).length;
  const before = reports();
  await act(async () => app.setState({ appState: 'background' }));
  // Coming back from the background makes the page ask for the works once more, and so learn the
  // new address.
  await act(async () => app.setState({ appState: 'active' }));
  await waitFor(() => expect(reports()).toBe(before + 1));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  await press('Marking');
  const { navigate } = app.state.navigator as jest.Mocked<NavigationHandle>;
  await waitFor(() =>
    expect(navigate.mock.lastCall?.[1]).toMatchObject({
      background: { address: expect.stringMatching(/signature=2$/) },
    }),
  );
});

test('a teacher finds her own unsaved marks on a shared tablet, never those of another', async () => {
  const { app } = open();
  const signInAs = (id: number) =>
    act(async () => {
      // Both the id and the entry in `staff` change, as they would with another person signed in.
      const staff = [{ user_id: id, merchant_id: 'orchard' }];
      app.setState({ asyncStorage: { ...app.state.asyncStorage, id, staff } });
    });
  const written = () => screen.getByLabelText('Type your comment here.').props.value;
  await press(/^Chan Mei/);
  await write('So sunny!');
  await signInAs(8);
  expect(written()).toBe('');
  await signInAs(7);
  expect(written()).toBe('So sunny!');
  // Empties her words so that no unsaved marks are left behind for later tests.
  await write('');
});

test('what could not be saved is never taken for done, and waits on the device until it gets through', async () => {
  const { cloud, alert, answer, workOf, unmount } = open({ path: SAVE, how: 'broken' });
  await press(/^Chan Mei/);
  await write('So sunny!');
  await press('Save, next child');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await answer('I Got It');
  await heading('Chan Mei');
  // The teacher has meant it: leaving asks nothing, and loses nothing.
  await press('Close');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('Not saved yet')).toBeTruthy();
  // The cloud has nothing, so the words that the second visit finds must come from the device.
  expect(workOf('mei')?.comment).toBeUndefined();
  unmount();
  cloud.heal();

  const later = open();
  await press(/^Chan Mei/);
  expect(screen.getByLabelText('Type your comment here.').props.value).toBe('So sunny!');
  await press('Save, next child');
  await heading('Fung Ching');
  expect(later.workOf('mei')?.comment).toBe('So sunny!');
});

test('words that were saved without a network stay, though their teacher throws away what she has said since', async () => {
  const stage = open({ path: SAVE, how: 'broken' });
  const { cloud, alert, answer, workOf } = stage;
  const { speak } = tools(stage);
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  await write('So sunny!');
  await press('Save, next child');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await answer('I Got It');
  speak('Oh');
  await press('Voice Comment');
  await waitFor(() => expect(selected('Voice Comment')).toBe(true));
  await press('Close');
  // Agrees to throw away the voice made since the failed save. The star and the words were meant
  // to be saved and have to survive this.
  await answer('Yes');
  await press(/^Chan Mei/);
  expect(begun()).toEqual({ ...all, voice: false, file: false });
  cloud.heal();
  await press('Save, next child');
  await waitFor(() => expect(workOf('mei')?.comment).toBe('So sunny!'));
});

test('a colleague’s marks stay; what she would replace of them a teacher is shown first', async () => {
  const { workOf, sent, alert, answer } = open();
  await press(/^Chan Mei/);
  await press('Rating/Comment 3');
  // Marks that a colleague gives meanwhile. None of them clashes with the star, so the save goes
  // through without a question and leaves them in place.
  const theirs = { comment: 'Lovely!', reward: 'Little artist', rank: 1, isShown: true } as const;
  Object.assign(workOf('mei') ?? {}, theirs);
  await press('Save, next child');
  await heading('Fung Ching');
  expect(workOf('mei')).toMatchObject({ star: 3, ...theirs });

  await write('So sunny!');
  const work = workOf('ching.fung');
  // Here both have written a comment, and the teacher gets to read the other one before hers
  // replaces it.
  if (work) work.comment = 'Well done!';
  await press('Save, next child');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/^Well done!\n/));
  await answer('No');
  // The one request is the save for Chan Mei; after "No" nothing was sent, and her words are kept.
  expect([sent().length, screen.getByLabelText('Type your comment here.').props.value]).toEqual([
    1,
    'So sunny!',
  ]);
  await press('Save, next child');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
  await answer('Yes');
  await waitFor(() => expect(work?.comment).toBe('So sunny!'));
});

test('"nothing to change" counts as saved only where the cloud has the marks', async () => {
  // The cloud claims that nothing changes although it has no marks, so the page has to report a
  // failure.
  const { cloud, alert, answer, sent } = open({ path: SAVE, how: { result: 106 }, times: 1 });
  await press(/^Chan Mei/);
  await write('So sunny!');
  await press('Save, next child');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Fail to evaluate homework.'));
  // Now the save takes effect but its answer is lost. The page finds the marks in the cloud and
  // goes on: two requests, one alert.
  cloud.fail({ path: SAVE, how: 'lost', times: 1 });
  await answer('Retry');
  await heading('Fung Ching');
  expect([alert.mock.calls.length, sent().length]).toEqual([1, 2]);
});

test('an answer that gets lost undoes nothing, and reminds no family twice', async () => {
  const { cloud, alert, answer, workOf } = open();
  Object.assign(workOf('mei') ?? {}, { commentVoice: '/store/praise.mp3' });
  for (const path of ['/user_record_setting/add', '/delete_file', '/send_notification'])
    cloud.fail({ path, how: 'lost', times: 1 });
  await press('Publish to Showcase');
  // After the lost answer the page asks for the setting instead of assuming that the change
  // failed.
  await waitFor(() => expect(cloud.seen.at(-1)?.path).toBe('/user_record_setting/get'));
  expect(screen.getByLabelText('Publish to Showcase').props.accessibilityState.checked).toBe(true);

  await press('Send Remind Message');
  await answer('Continue');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/may have been reminded/));
  // The third argument holds the buttons. There is a single one, so nothing here offers to send
  // the reminder again.
  expect(alert.mock.lastCall?.[2]).toHaveLength(1);

  await press(/^Chan Mei/);
  await press('Voice Comment');
  await press('Delete');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(3));
  await answer('Yes');
  const voice = () => screen.getByLabelText('Voice Comment').props.accessibilityState.selected;
  await waitFor(() => expect(voice()).toBe(false));
  // The three are the question before the reminder, its unclear outcome and the question before
  // deleting. The lost answer to the deletion adds none.
  expect(alert).toHaveBeenCalledTimes(3);
});

test('leaving asks while something is unsaved; the back button leaves the work alone', async () => {
  const { alert, answer, opened, navigation } = open();
  await press(/^Chan Mei/);
  await press('Rating/Comment 2');
  // A true result tells React Native that the press has been dealt with, so it does not leave the
  // page by itself.
  expect((opened.current as unknown as { onBackPress: () => boolean }).onBackPress()).toBe(true);
  expect(navigation.goBack).not.toHaveBeenCalled();
  await press('Close');
  expect(alert.mock.lastCall?.[1]).toMatch(/has not been saved/);
  await answer('No');
  await heading('Chan Mei');
  await press('Close');
  await answer('Yes');
  await press(/^Chan Mei/);
  // Marks that were thrown away do not come back when the work is opened again.
  expect(screen.getByLabelText('Rating/Comment 2').props.accessibilityState).toMatchObject({
    selected: false,
  });
});

test('a teacher goes on with what she has drawn; before a drawing takes a photo’s place she is asked', async () => {
  const { app, cloud, alert, answer, workOf } = open();
  const { stored } = uploadsReach(cloud);
  jest.spyOn(files, 'open').mockImplementation(async (path) => {
    const content = Buffer.from(stored.get(path) ?? '');
    return { size: content.length, piece: async (...part) => content.subarray(...part).toString('base64') };
  });
  const navigate = jest.mocked(app.state.navigator as NavigationHandle).navigate as jest.Mock;
  const lines = { 1: [{ action: 'line', ink: {}, path: [{ x: 1, y: 1 }] }] } as never;
  // A file in the cloud that carries no strokes, so a new drawing would replace it instead of
  // going on from it.
  Object.assign(workOf('mei') ?? {}, { commentFile: '/store/sticker.png' });
  await press(/^Chan Mei/);
  layOut();
  await press('Marking');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/takes its place/));
  await answer('No');
  expect(navigate).not.toHaveBeenCalled();

  // Places a picture with strokes on the device, which is then packed as an unsent file for this
  // work.
  stored.set('/temporary/drawing.png', `…${remarkOf(lines)}`);
  const { id = '', resource = '' } = workOf('mei') ?? {};
  const target = {
    kind: 'user_record_comment/file',
    merchant_id: 'orchard',
    ur_id: id,
    course_id: '501',
    res_id: resource,
  } as const;
  await act(async () => void (await packParcel(app, workAt('/temporary/drawing.png'), target)));
  await press('Marking');
  // The strokes come back from the packed picture. As it is her own drawing, the question about
  // replacing is not asked again.
  await waitFor(() => expect(navigate.mock.lastCall?.[1]).toMatchObject({ earlier: lines }));
  expect(alert).toHaveBeenCalledTimes(1);
  await press('Close');
  await answer('Yes');
});

test.each([
  ['did not arrive', 'broken'],
  ['has arrived without anybody saying so', 'lost'],
] as const)('a voice that %s stays with its work, and the next try brings it there', async (_, how) => {
  const { app, cloud, alert, answer, workOf } = open();
  const { stored, puts } = uploadsReach(cloud);
  stored.set('/temporary/praise.mp4', 'Well done');
  await press(/^Chan Mei/);
  const target = {
    kind: 'user_record_comment/voice',
    merchant_id: 'orchard',
    ur_id: workOf('mei')?.id ?? '',
    course_id: '501',
    res_id: workOf('mei')?.resource ?? '',
  } as const;
  // Packs the recording for this work directly, without going through the recorder.
  await act(async () => void (await packParcel(app, workAt('/temporary/praise.mp4'), target)));
  const storeGoesOn = signal();
  cloud.fail({ path: /^\/store/, how, until: storeGoesOn.given, times: 1 });
  await press('Save, next child');
  await waitFor(() => expect(puts()).toBe(1));
  // Nor does it say so when it is asked.
  cloud.fail({ path: '/get_user_report', how: 'minus', times: 1 });
  storeGoesOn.give();
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/goes by itself later/));
  // The marks were saved, with empty words as none were written. The voice is in the cloud just in
  // the case where its answer got lost.
  expect([workOf('mei')?.comment, Boolean(workOf('mei')?.commentVoice)]).toEqual(['', how === 'lost']);
  await answer('I Got It');
  // The parcel is kept in both cases, because the page has had no word that it arrived.
  expect((unsentFor(app, target) as Parcel).name).toBe('praise.mp4');
  await press('Save, next child');
  await heading('Fung Ching');
  // The recording is an mp4 file on the device but ends as mp3 in the store.
  expect(workOf('mei')?.commentVoice).toMatch(/^\/store.*\.mp3$/);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a voice is taken from the cloud only once the cloud has said so', async () => {
  const { cloud, alert, answer, workOf } = open({ path: '/delete_file', how: { result: 0 }, times: 1 });
  Object.assign(workOf('mei') ?? {}, { star: 3, commentVoice: '/store/praise.mp3' });
  await press(/^Chan Mei/);
  const voice = () => screen.getByLabelText('Voice Comment').props.accessibilityState.selected;
  await press('Voice Comment');
  await press('Delete');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/want to delete/));
  await answer('Yes');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/^Fail to put data/));
  // The refused deletion must leave the voice both on the screen and in the cloud.
  expect([voice(), workOf('mei')?.commentVoice]).toEqual([true, '/store/praise.mp3']);
  await answer('Retry');
  await waitFor(() => expect(voice()).toBe(false));
  expect(workOf('mei')?.commentVoice).toBeUndefined();
  // Deleting goes by a request of its own; no marks are saved along with it.
  expect(cloud.seen.filter(({ path }) => path === SAVE)).toEqual([]);
});

test('what a colleague has said instead meanwhile is not deleted', async () => {
  const { cloud, alert, answer, workOf } = open();
  Object.assign(workOf('mei') ?? {}, { commentVoice: '/store/praise.mp3' });
  await press(/^Chan Mei/);
  await press('Voice Comment');
  // Replaced after the teacher has opened the voice, so what she agrees to delete is no longer
  // what the cloud has.
  Object.assign(workOf('mei') ?? {}, { commentVoice: '/store/newer.mp3' });
  await press('Delete');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await answer('Yes');
  const reports = () => cloud.seen.filter(({ path }) => path.endsWith('/get_user_report')).length;
  // The first report filled the list. A further one shows that the page looked at the work again
  // after her "Yes".
  await waitFor(() => expect(reports()).toBeGreaterThan(1));
  await act(() => new Promise(setImmediate));
  expect(workOf('mei')?.commentVoice).toBe('/store/newer.mp3');
});

test('works that did not come are no empty class: they can be asked for again', async () => {
  // The text about the failure and a way to retry have to appear here, not a list with zero
  // children.
  const { cloud } = open({ path: '/get_user_report', how: 'minus' });
  await screen.findByText('The work didn’t load.');
  cloud.heal();
  await press('Retry');
  expect(await screen.findByLabelText('All 15')).toBeTruthy();
});
