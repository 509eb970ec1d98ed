/*
 * Runs the whole way of a parcel, from handing in without a network to its place in the cloud,
 * against an imitated cloud and a faked clock. `withoutNetwork` signs Mei in, starts the sending
 * and gives the tests their tools: `handIn` leaves a work waiting, `online` connects and lets time
 * pass, `works` and `seen` read what the cloud got. Trouble is set with `cloud.fail` before the
 * time that it should hit. Each test stops the sending with `end`, and most check both that a work
 * arrives and that it doesn't arrive twice.
 */
import { createCloud } from '../../cloud';
import { sendWork } from '../capture/handIn';
import { workAt } from '../capture/work';
import { storage } from '../platform/storage';
import { familyInCloud } from '../testing/appInCloud';
import { signal } from '../testing/signal';
import { uploadsReach } from '../testing/uploadsReach';
import { arrivals } from './deliver';
import { drop, loadParcels, note, type Packing, type Parcel, packParcel, unsentFor } from './parcels';
import { setReadLog } from './readLogs';
import { startSending } from './send';

const { resources, courses } = createCloud().world;
const homework = courses.get('501')?.rows.flatMap(({ resource }) => resource ?? [])[0] ?? '';
const target = { kind: 'user_record/add', res_id: homework, course_id: '501' } as const;
/**
 * The first two resources of this type; `flatMap` drops the rest, as an empty list adds nothing.
 */
const [unit, otherUnit] = [...resources.values()].flatMap(({ type, id }) => (type === 'trekway' ? id : []));
const explored = { kind: 'trek_user_record/add', res_id: unit, section: 'EXTEND', section_id: 1 } as const;
const film = workAt('/temporary/plums.mov');

// Retries and waiting times run on the faked clock, so an hour costs nothing. The three left real
// let pending promises go on while that clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Mei at home without a network; whatever the app says is written down. */
async function withoutNetwork() {
  const world = await familyInCloud('mei');
  const { app, cloud, alerts } = world;
  const { stored } = uploadsReach(cloud);
  stored.set(film.path, 'the film');
  // Emptied so that `works` counts nothing but what the test itself brings there.
  cloud.world.submissions.length = 0;
  // The language is fixed because the tests find alerts and buttons by their English words.
  app.setState({ language: 'english', isNetworkConnected: false });
  const end = startSending(app);
  const me = world.personNamed('mei').id;
  // Counts by person as well as by task: a work that went in another member's name would be
  // missing here.
  const worksFor = (task: string) =>
    cloud.world.submissions.filter(
      ({ person, resource, file }) => person === me && resource === task && file.startsWith('/store'),
    );
  const works = () => worksFor(homework);
  /** The network is there for so long. */
  const online = async (ms = 5000) => {
    // Nothing disconnects afterwards: a second call just lets more time pass with the network
    // still there.
    app.setState({ isNetworkConnected: true });
    await jest.advanceTimersByTimeAsync(ms);
  };
  /** What is handed in now has to wait. */
  const handIn = async (packing?: Packing) => {
    // Not awaited at once, as it stays pending until the alert about the missing network is
    // answered. The 100 ms give that alert time to appear.
    const sending = sendWork(app, film, target, packing);
    await jest.advanceTimersByTimeAsync(100);
    // Taken off the list as well as pressed, so that a test can later expect `alerts` to be empty.
    alerts
      .pop()
      ?.buttons.find(({ text }) => text === 'I Got It')
      ?.onPress?.();
    // False means that it hasn't arrived; the parcel stays and is left to the sending in the
    // background.
    expect(await sending).toBe(false);
  };
  const seen = (path: string) => cloud.seen.filter((one) => one.path === path);
  return { ...world, stored, me, works, worksFor, online, handIn, seen, end };
}

test('homework that had no network goes by itself, once and without a word', async () => {
  const { works, online, handIn, alerts, end } = await withoutNetwork();
  await handIn();
  expect(works()).toEqual([]);
  await online();
  // Ten more minutes in which a second delivery of the same work would show.
  await online(600_000);
  expect([works().length, alerts]).toEqual([1, []]);
  end();
});

test('what broke off on the way is tried again, in longer and longer steps', async () => {
  const { cloud, works, online, handIn, seen, end } = await withoutNetwork();
  await handIn();
  // `aimOf` looks at what the cloud has before it uploads a single work, so a failing lookup keeps
  // the film from leaving at all.
  cloud.fail({ path: '/get_by_res_id', how: 'minus' });
  await online(3_600_000);
  expect(seen('/user_record/get_by_res_id').length).toBeLessThan(10);
  cloud.heal();
  // A whole hour again, since the pause before the next try may have grown long by now.
  await online(3_600_000);
  expect(works()).toHaveLength(1);
  end();
});

test('it goes in the name of whoever made it, also when somebody else takes the device', async () => {
  const { app, cloud, works, worksFor, online, handIn, signIn, end } = await withoutNetwork();
  await handIn();
  // Kept so that Mei can be put back further down without a new sign-in.
  const mei = app.state.asyncStorage;
  app.put({ isNetworkConnected: true });
  await signIn('lok');
  await online();
  expect(works()).toEqual([]);

  // Holds the first work in the middle of its delivery, at the lookup, while the member changes.
  const cloudGoesOn = signal();
  cloud.fail({ path: '/get_by_res_id', how: 'late', until: cloudGoesOn.given });
  app.setState({ asyncStorage: mei });
  await packParcel(app, film, { ...target, res_id: unit }, { isHandedIn: true });
  await online();
  await signIn('lok');
  cloudGoesOn.give();
  await online();
  // `bring` settles the sender before it looks, so the work that was held still goes in Mei's
  // name. The second is checked with `isMine` when its own turn comes; Lok is there by then, and
  // it stays until Mei is back.
  expect(works()).toHaveLength(1);
  expect(worksFor(unit)).toEqual([]);
  app.setState({ asyncStorage: mei });
  await online();
  expect(worksFor(unit)).toHaveLength(1);
  end();
});

test('a sign-in that has ended leads to a new one, and then the work goes', async () => {
  const { app, cloud, works, online, alerts, press, signIn, end } = await withoutNetwork();
  await online();
  // Just the first request for a token is refused, so nothing but the missing sign-in holds the
  // work up afterwards.
  cloud.fail({ path: '/upload/token/user_record/add', how: { result: 24 }, times: 1 });
  const sending = sendWork(app, film, target);
  await online(100);
  expect(alerts).toMatchObject([{ message: expect.stringContaining('login again') }]);
  press('Login Again');
  await online(100);
  // The empty token shows that Mei is signed out, and false that the work is still here.
  expect([await sending, app.state.asyncStorage.familyToken]).toEqual([false, '']);
  await signIn('mei');
  await online();
  expect(works()).toHaveLength(1);
  end();
});

/**
 * A work in Mei's name that didn't come from this device. Its file lies under `/store`, or
 * `worksFor` would pass over it.
 */
const workOf = (person: string, star?: 3) => ({
  ...{ id: '7', person, resource: homework, course: '501', section: '', sectionId: '', star },
  file: '/store/other.jpg',
});
/**
 * The same file as in `workOf`, but as a full address with a signature: the two can be matched by
 * the file's name alone.
 */
const seenThere = { id: 7, file: 'https://host/store/other.jpg?signature=1' };
// The first work is unknown here, which `inPlaceOf` answers with 'taken'. In the last case the
// child did know of it, but `aimOf` asks `standingOf` before `inPlaceOf`, so the teacher's marks
// come before the leave to replace.
test.each<[string, Packing, 3 | undefined]>([
  ['another device has brought a work', {}, undefined],
  ['the teacher has marked one that nobody knew of', {}, 3],
  ['the teacher has marked the one whose place it was to take', { earlier: seenThere }, 3],
])('when %s, that stays as it is, and the new one here', async (_what, packing, star) => {
  const { app, cloud, me, works, online, handIn, end } = await withoutNetwork();
  await handIn(packing);
  cloud.world.submissions.unshift(workOf(me, star));
  await online(600_000);
  expect(works()).toEqual([workOf(me, star)]);
  expect(unsentFor(app, target)).toBeDefined();
  end();
});

test('a work takes the place of the one that the child has seen there', async () => {
  const { cloud, me, works, online, handIn, end } = await withoutNetwork();
  cloud.world.submissions.unshift(workOf(me));
  await handIn({ earlier: seenThere });
  await online();
  // The id stays 7 while the file changes: `inPlaceOf` turns 'user_record/add' into
  // 'user_record/update' and sends the found id along, so no second record appears.
  expect(works()).toMatchObject([{ id: '7', file: expect.not.stringMatching('other') }]);
  end();
});

test('of a task that takes several works none is lost, and none comes twice', async () => {
  const { app, cloud, works, online, handIn, end } = await withoutNetwork();
  // Four for one task: three that may lie beside each other and one that would have to be the only
  // one.
  for (const takesSeveral of [true, false, true, true]) await handIn({ takesSeveral });
  // One trouble at the store and one at the lookup; neither may cost a work or lead to a second
  // copy.
  cloud.fail({ path: /^\/store/, how: 'lost', times: 1 });
  cloud.fail({ path: '/get_by_res_id', how: 'minus', times: 1 });
  await online(600_000);
  expect(works()).toHaveLength(3);
  // The one from where only one is taken waits for somebody who says which.
  expect(unsentFor(app, target)?.takesSeveral).toBe(false);
  end();
});

// The time waited is shorter than `within` in both cases, 6 of 15 seconds and 500 of 600, so the
// work must still be held back when it turns up.
test.each([
  ['had just left when the page closed', 15_000, 6000],
  ['an iPhone sends on, hours after it has ended the app', 600_000, 500_000],
])('a work that %s is waited for, and doesn’t go again', async (_what, within, waited) => {
  const { app, cloud, me, works, online, handIn, end } = await withoutNetwork();
  await handIn();
  const parcel = unsentFor(app, target) as Parcel;
  // As if an earlier delivery had been granted this name and then ended. `since` is left out, so
  // `mayArrive` starts counting at its first look and not while there is no network.
  await note(parcel, { storedAs: 'left.mov', mayArrive: { within } });
  await online(waited);
  const arrived = { ...workOf(me), file: '/store/left.mov' };
  cloud.world.submissions.unshift(arrived);
  await online(60_000);
  // `standingOf` knows it by the name 'left.mov', which the cloud's '/store/left.mov' ends in; the
  // parcel is then dropped without another upload.
  expect([works(), unsentFor(app, target)]).toEqual([[arrived], undefined]);
  end();
});

test('a film that was swiped away with the app goes anew in the end, and holds up no other work', async () => {
  const { app, works, online, worksFor, end } = await withoutNetwork();
  const several = { isHandedIn: true, takesSeveral: true };
  const parcel = await packParcel(app, film, target, several);
  // Twenty minutes in which the first film might still arrive by itself.
  await note(parcel, { storedAs: 'left.mov', mayArrive: { within: 1_200_000 } });
  await packParcel(app, film, target, several);
  await packParcel(app, film, explored, { isHandedIn: true });
  await online();
  // The second film waits too, because it would cover the first in the cloud before anybody could
  // see it there. The exploration has another target and goes at once.
  expect([works().length, worksFor(unit).length]).toEqual([0, 1]);
  await online(60_000);
  // For the sake of another work `mayArrive` waits no longer than `waits.workArrives`, so the
  // second film leaves long before the first one's twenty minutes are over.
  expect(works()).toHaveLength(1);
  // An hour is more than those 1,200 seconds: the first film counts as lost and is sent anew.
  await online(3_600_000);
  expect(works()).toHaveLength(2);
  end();
});

test.each([false, true])(
  'a film that arrives only after it went anew is known there (several: %s)',
  async (takesSeveral) => {
    const { app, cloud, me, works, online, handIn, end } = await withoutNetwork();
    await handIn({ takesSeveral });
    await note(unsentFor(app, target) as Parcel, { storedAs: 'left.mov', mayArrive: { within: 15_000 } });
    // The new try after the 15 seconds breaks off, so the work that turns up below can only be the
    // earlier one.
    cloud.fail({ path: /^\/store/, how: 'broken', times: 1 });
    await online(60_000);
    const arrived = { ...workOf(me), file: '/store/left.mov' };
    cloud.world.submissions.unshift(arrived);
    await online(600_000);
    // The earlier name must still count after the film went anew; with the latest name alone this
    // would look like a stranger's work, or be sent twice.
    expect([works(), unsentFor(app, target)]).toEqual([[arrived], undefined]);
    end();
  },
);

test('on a slow network a photo waits for no film', async () => {
  const { app, cloud, stored, works, worksFor, online, end } = await withoutNetwork();
  // The lengths matter: the photo's text is shorter than the film's, 7 characters against 11, and
  // `inLine` lets the smallest go first although the film was packed before it.
  stored.set(film.path, 'a long film');
  stored.set('/temporary/plums.jpg', 'a photo');
  const photo = workAt('/temporary/plums.jpg');
  const hour = signal();
  // Holds back films alone; whatever else goes to the store passes.
  cloud.fail({ path: /^\/store.*mov/, how: 'late', until: hour.given });
  await packParcel(app, film, target, { isHandedIn: true });
  await packParcel(app, photo, explored, { isHandedIn: true });
  await online();
  expect(worksFor(unit)).toHaveLength(1);
  // The film is under way by now.
  await packParcel(app, photo, { ...explored, res_id: otherUnit }, { isHandedIn: true });
  await online(120_000);
  // The film hasn't arrived, yet the photo has: a smaller one that comes later is next in `inLine`
  // even while a larger one is being sent.
  expect([works().length, worksFor(otherUnit).length]).toEqual([0, 1]);
  hour.give();
  await online();
  expect(works()).toHaveLength(1);
  end();
});

test('the next work for a family task waits for no film that is still on its way there', async () => {
  const { app, cloud, stored, works, online, end } = await withoutNetwork();
  stored.set('/temporary/plums.jpg', 'a photo');
  const hour = signal();
  cloud.fail({ path: /^\/store.*mov/, how: 'late', until: hour.given });
  await packParcel(app, film, target, { isHandedIn: true, takesSeveral: true });
  await online();
  const photo = workAt('/temporary/plums.jpg');
  void sendWork(app, photo, target, { takesSeveral: true });
  await online();
  // Works of such a task take turns by path and not by task, and `aimOf` doesn't wait for another
  // that is listed in `underway`. Otherwise the photo would stand behind the film here.
  expect(works()).toHaveLength(1);
  hour.give();
  await online(600_000);
  expect(works()).toHaveLength(2);
  end();
});

test('what the cloud refuses is asked about once an hour in the end, and other work goes at once', async () => {
  const { app, cloud, worksFor, online, handIn, seen, end } = await withoutNetwork();
  await handIn();
  // Names the homework's kind only; the exploration below asks for its token under another path.
  cloud.fail({ path: '/upload/token/user_record/add', how: { result: 20 } });
  await online(86_400_000);
  // A day has 24 hours, so one try an hour and a few quicker ones at the start stay below 30.
  expect(seen('/upload/token/user_record/add').length).toBeLessThan(30);
  await packParcel(app, film, explored, { isHandedIn: true });
  await online(60_000);
  // The long pause belongs to the refused work and mustn't hold up one that has just been handed
  // in.
  expect(worksFor(unit)).toHaveLength(1);
  // Somebody comes back to the app.
  cloud.heal();
  // Coming back to the front cuts the pause short: five seconds are enough below, where the next
  // try might have been up to an hour away.
  app.setState({ appState: 'background' });
  app.setState({ appState: 'active' });
  await online();
  expect(worksFor(homework)).toHaveLength(1);
  end();
});

test('whoever comes and goes while a film is refused doesn’t have it sent again each time', async () => {
  const { app, cloud, online, handIn, seen, end } = await withoutNetwork();
  await handIn();
  const refused = signal();
  cloud.fail({ path: '/upload/token/user_record/add', how: { result: 20 }, until: refused.given });
  await online();
  for (const _time of [1, 2, 3, 4]) {
    app.setState({ appState: 'background' });
    app.setState({ appState: 'active' });
    await online(3100);
  }
  refused.give();
  await online();
  // One request in 22.4 seconds, 5 + 4 × 3.1 + 5, although the app came to the front four times.
  expect(seen('/upload/token/user_record/add').length).toBe(1);
  end();
});

test.each([
  ['brought there', true],
  ['thrown away', false],
])('what another window has %s counts as that here, too', async (_how, isThere) => {
  const { app, handIn, end } = await withoutNetwork();
  await handIn();
  const { path } = unsentFor(app, target) as Parcel;
  // Written straight to the storage, as another window would do it. In both cases the parcel is
  // gone from the list of the unsent; this entry alone tells an arrival from a parcel thrown away.
  if (isThere) await storage.setItem('plumgroveArrived', JSON.stringify([path]));
  await storage.setItem('plumgroveUnsent', '[]');
  const seen = jest.fn();
  const leave = arrivals.subscribe(() => seen(arrivals.get()?.target));
  await loadParcels();
  await jest.advanceTimersByTimeAsync(100);
  expect(seen.mock.calls).toEqual(isThere ? [[target]] : []);
  leave();
  end();
});

test('what is thrown away while another work goes isn’t told as arrived', async () => {
  const { app, cloud, works, worksFor, online, handIn, end } = await withoutNetwork();
  await handIn();
  const thrown = await packParcel(app, film, explored, { isHandedIn: true });
  const told: unknown[] = [];
  const leave = arrivals.subscribe(() => told.push(arrivals.get()?.target));
  const { given, give } = signal();
  // Keeps the homework at the store, so that the exploration is dropped while it still waits
  // behind it.
  cloud.fail({ path: /^\/store/, how: 'late', until: given, times: 1 });
  await online();
  await drop(thrown);
  give();
  await online(600_000);
  // When its turn comes, `bring` no longer finds the dropped parcel and ends with 'stopped', which
  // sets no arrival. The homework is the one that is told.
  expect([told, works().length, worksFor(unit)]).toEqual([[target], 1, []]);
  leave();
  end();
});

test('a work that waits is found after the system has moved the app’s folder', async () => {
  const { handIn, works, online, end } = await withoutNetwork();
  await handIn();
  const kept = (await storage.getItem('plumgroveUnsent')) ?? '';
  // Changes the paths in the saved list but leaves the files where they are, so loading has to
  // lead the old paths back to the present folder.
  await storage.setItem('plumgroveUnsent', kept.replace(/"\/documents/g, '"/before the update/documents'));
  await loadParcels();
  await online();
  expect(works()).toHaveLength(1);
  end();
});

test('what is only ready doesn’t go by itself', async () => {
  const { app, works, online, end } = await withoutNetwork();
  // Packed without `isHandedIn`, so it has to stay here however long the network is there.
  await packParcel(app, film, target);
  await online(600_000);
  expect(works()).toEqual([]);
  end();
});

test('an exercise done without a network counts later, once, for the child that did it', async () => {
  const { app, cloud, online, seen, alerts, signIn, end } = await withoutNetwork();
  expect(await setReadLog(app, { id: unit, type: 'mc', value: '5' })).toBe(true);
  // The result that asks for a new sign-in in the test further up. Here it may neither lose the
  // entry nor raise an alert, as nobody is waiting for it.
  cloud.fail({ path: '/main/set_log', how: { result: 24 }, times: 1 });
  await online();
  await signIn('lok');
  await online();
  expect(seen('/main/set_log')).toEqual([]);
  await signIn('mei');
  await online();
  // Time enough for the entry to be told a second time, which the next line would show.
  await online(600_000);
  expect(seen('/main/set_log').map(({ fields }) => [fields.id, fields.value])).toEqual([[unit, '5']]);
  expect(alerts).toEqual([]);
  end();
});

test('what a child has learned counts, though the cloud says nothing to what it learned before', async () => {
  const { app, cloud, online, seen, end } = await withoutNetwork();
  for (const value of ['1', '2', '3']) await setReadLog(app, { id: unit, type: 'mc', value });
  cloud.fail({ path: '/main/set_log', how: 'minus', times: 1 });
  await online();
  const told = () => seen('/main/set_log').map(({ fields }) => fields.value);
  // Sorted because the order of telling isn't what counts: the one that gets no proper answer must
  // not keep the other two back.
  expect(told().sort()).toEqual(['1', '2', '3']);
  await online(60_000);
  // Three first tries and one repeat: what was answered isn't told again.
  expect(told()).toHaveLength(4);
  end();
});

test('an exploration counts for whoever has made it, also when another child is there by the time it arrives', async () => {
  const { app, cloud, me, online, seen, signIn, end } = await withoutNetwork();
  await packParcel(app, film, explored, { isHandedIn: true });
  const { submissions } = cloud.world;
  const { given, give } = signal();
  // The upload begins as Mei's and is held until Lok has signed in.
  cloud.fail({ path: /^\/store/, how: 'late', until: given, times: 1 });
  await online();
  await signIn('lok');
  give();
  await online(600_000);
  expect(submissions).toMatchObject([{ person: me, resource: unit }]);
  // The film has arrived in Mei's name, but the log entry is hers as well: `countArrival` hands
  // `whose` to `setReadLog`, and it waits until she is back.
  expect(seen('/main/set_log')).toEqual([]);
  await signIn('mei');
  await online(600_000);
  expect(seen('/main/set_log').map(({ fields }) => [fields.id, fields.type])).toEqual([[unit, 'story']]);
  end();
});

test('whoever still reads that no answer came hears that it has arrived by itself', async () => {
  const { app, works, online, alerts, press, end } = await withoutNetwork();
  // Without `handIn`, which would press the first alert away: here it has to stay open while the
  // film arrives.
  const sending = sendWork(app, film, target);
  await jest.advanceTimersByTimeAsync(100);
  await online();
  expect(works()).toHaveLength(1);
  expect(alerts.map(({ message }) => message)).toEqual([
    'There is no network.\nThe file stays here until it has arrived.',
    'The file is uploaded successfully.',
  ]);
  press('I Got It');
  // Still false, although the film is there by now: the answer is about the try that had no
  // network.
  expect(await sending).toBe(false);
  end();
});

test('a new face that had no network is the family’s once it arrives, whatever is in view', async () => {
  const { app, online, end } = await withoutNetwork();
  // Looked up anew at each call, since the family's rows may be replaced once the photo is there.
  const face = () =>
    app.state.asyncStorage.family?.find(({ permit_user }) => permit_user === app.state.asyncStorage.id);
  const before = face()?.permit_img;
  await packParcel(app, film, { kind: 'user/profile' }, { isHandedIn: true });
  await online();
  // `countArrival` has the family fetched again for this kind of parcel; no screen is rendered
  // here that could have done it.
  expect(face()?.permit_img).toMatch(/store/);
  expect(before).not.toMatch(/store/);
  end();
});
