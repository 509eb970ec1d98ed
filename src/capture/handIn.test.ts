/*
 * Plays the handing in of a work from the first tap to what the cloud holds afterwards, with a
 * cloud and a device that fail on demand. child() sets up the app, answers its alerts from a list
 * and lets a test look at both ends: the files on the device and the contents handed in. Faults
 * must be set before the step they are to hit. Signals hold a copy or an upload halfway, so that
 * something else can happen meanwhile.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createCloud, type Fault } from '../../cloud';
import type { UploadTarget } from '../api/upload';
import { clearCache } from '../app/cache';
import type { OpenDialog } from '../app/dialogProps';
import { deliver, deliveryOf, underway } from '../outbox/deliver';
import {
  drop,
  handedIn as handedInByItself,
  isKept,
  type Parcel,
  packParcel,
  unsentFor,
} from '../outbox/parcels';
import { files } from '../platform/files';
import { familyInCloud } from '../testing/appInCloud';
import { signal } from '../testing/signal';
import { uploadsReach } from '../testing/uploadsReach';
import { makeWork, sendAgain, sendWork } from './handIn';
import { workAt } from './work';

/**
 * Only the id is taken from this cloud. It is used against the one that child() gets, so both have
 * to start with the same tasks.
 */
const [task] = [...createCloud().world.resources.values()].filter(({ type }) => type === 'eval');
const target = { kind: 'user_record/add', res_id: task.id, course_id: '170' } as const;
/**
 * isToRetry adds this to a trouble when the parcel is kept on the device; a parcel that isn't kept
 * gets another ending.
 */
const stays = '\nThe file stays here until it has arrived.';
const failure = `Fail to upload the file.${stays}`;
const silence = `Data loading timed out.${stays}`;
const film = workAt('/temporary/plums.mov');
// The spy on AsyncStorage.setItem rejects each call, and would go on doing so in the tests after
// its own.
afterEach(() => jest.restoreAllMocks());

/**
 * Looks again after each turn of the event loop, so promises and timers get on in between. It has
 * no limit of its own: a condition that never comes true ends in Jest's timeout.
 */
async function until(holds: () => boolean): Promise<void> {
  while (!holds()) await new Promise(setImmediate);
}

/** A child with a film on the device. Alerts are answered as told; the last answer is 'I Got It'. */
async function child(...answers: string[]) {
  const world = await familyInCloud('mei');
  const { app, cloud } = world;
  // Answers are matched with the text on the buttons, and messages are compared word for word, so
  // the language has to be set before anything is said.
  app.put({ language: 'english' });
  const { stored, puts } = uploadsReach(cloud);
  stored.set(film.path, 'the film');
  const said: string[] = [];
  // Takes the answers in the order of the alerts. One that no button carries presses nothing, and
  // the question then stays open.
  app._alert = (_title, message = '', buttons = []) => {
    said.push(message);
    const answer = answers.shift() ?? 'I Got It';
    buttons.find(({ text }) => text === answer)?.onPress?.();
  };
  /** The files of works, without the list of them. */
  const works = () => [...stored.keys()].filter((path) => !path.endsWith('.json'));
  // Reads the contents behind the submissions of this task, so a test sees which film arrived and
  // not merely that something did.
  const handedIn = async () => {
    const mine = cloud.world.submissions.filter(({ resource }) => resource === target.res_id);
    const read = ({ file }: { file: string }) => cloud.handle({ method: 'GET', url: file, headers: {} });
    return Promise.all(mine.map(async (one) => `${(await read(one)).body}`));
  };
  return { app, cloud, stored, works, said, handedIn, puts };
}

// The one path left is that of the original; the copy made for the parcel has gone with it.
test('what has arrived leaves nothing behind', async () => {
  const { app, works, said, handedIn } = await child();
  expect(await sendWork(app, film, target)).toBe(true);
  expect(await handedIn()).toEqual(['the film']);
  expect(said).toEqual(['The file is uploaded successfully.']);
  expect([unsentFor(app, target), works()]).toEqual([undefined, [film.path]]);
});

// The last column counts uploads to the store. Without permission the first attempt ends before
// any, so the retry makes 1; the other two fail at the store itself, which makes 2. The cloud
// still ends up with one film.
test.each<[string, Fault, string, number]>([
  ['no permission came', { path: '/add', how: 'minus', times: 1 }, silence, 1],
  ['it broke off on the way', { path: /^\/store/, how: 'broken', times: 1 }, failure, 2],
  ['the store refused it', { path: /^\/store/, how: { result: 0 }, times: 1 }, failure, 2],
])('when %s, a retry brings it there once', async (_case, fault, message, sent) => {
  const { app, cloud, said, handedIn, puts } = await child('Retry');
  cloud.fail(fault);
  expect(await sendWork(app, film, target)).toBe(true);
  expect([await handedIn(), puts()]).toEqual([['the film'], sent]);
  expect(said).toEqual([message, 'The file is uploaded successfully.']);
});

// The store has taken the film, but its answer never comes. One upload and one message show that
// it was neither sent again nor reported as a trouble.
test.each<UploadTarget>([target, { kind: 'user/profile' }])(
  'when only the good news of a %j got lost, the cloud says that it has it',
  async (where) => {
    const { app, cloud, said, puts } = await child();
    cloud.fail({ path: /^\/store/, how: 'lost', times: 1 });
    expect(await sendWork(app, film, where)).toBe(true);
    expect([said, puts()]).toEqual([['The file is uploaded successfully.'], 1]);
  },
);

// The upload is lost once, but the question whether it arrived fails until heal(). So sending,
// 'Retry' and sendAgain make three attempts with a single upload between them.
test('it is not sent again while the cloud does not say whether it has it', async () => {
  const { app, cloud, puts } = await child('Retry', 'I Got It');
  cloud.fail({ path: /^\/store/, how: 'lost', times: 1 });
  cloud.fail({ path: '/get_by_res_id', how: 'minus' });
  expect(await sendWork(app, film, target, { takesSeveral: true })).toBe(false);
  cloud.heal();
  expect(await sendAgain(app, unsentFor(app, target) as Parcel)).toBe(true);
  expect(puts()).toBe(1);
});

test('what was left unsent waits for its own task and person, also after the original has gone', async () => {
  // 'I Got It' closes the trouble, 'No' answers the question of makeWork, which returns before it
  // opens the photo library.
  const { app, cloud, stored, handedIn, said } = await child('I Got It', 'No');
  cloud.fail({ path: '/add', how: 'minus', times: 1 });
  await sendWork(app, film, target);
  // From here on only the parcel's own copy can be sent.
  stored.delete(film.path);
  expect(await makeWork(app, { from: ['photoLibrary'], target })).toBeUndefined();
  expect(said.at(-1)).toMatch('Make a new one in its place?');

  // Another kind and an id of its own still find the parcel, since the task is the same; another
  // res_id or another member doesn't.
  const changed: UploadTarget = { ...target, kind: 'user_record/update', id: 7 };
  const parcel = unsentFor(app, changed);
  expect(unsentFor(app, { ...target, res_id: '1' })).toBeUndefined();
  const { asyncStorage } = app.state;
  app.put({ asyncStorage: { ...asyncStorage, id: 'somebody else' } });
  expect(unsentFor(app, target)).toBeUndefined();
  app.put({ asyncStorage });
  if (!parcel) throw new Error('It was not kept.');
  // sendAgain marks the parcel as awaited before its first await. The second and third tap, in the
  // same turn, find it so and give false at once.
  const taps = [1, 2, 3].map(() => sendAgain(app, parcel));
  expect(await Promise.all(taps)).toEqual([true, false, false]);
  expect(await handedIn()).toEqual(['the film']);
});

// The user hears of it once, and no retry is offered, as it would send the same nothing.
test('an empty file is not handed in', async () => {
  const { app, stored, said, handedIn } = await child();
  stored.set(film.path, '');
  expect(await sendWork(app, film, target)).toBe(false);
  expect([await handedIn(), said]).toEqual([
    [],
    ['There is nothing in this file. Please make or choose it again.'],
  ]);
});

// Without a copy the parcel relies on the original file. Letting go of it after the failed attempt
// would lose the film, so letGo may come only once it has arrived.
test('on a full device the original is sent, and kept for that long', async () => {
  const { app, cloud, handedIn } = await child('I Got It');
  jest.mocked(files.copy).mockRejectedValue(new Error('The device is full.'));
  cloud.fail({ path: '/add', how: 'minus', times: 1 });
  const letGo = jest.fn();
  await sendWork(app, { ...film, letGo }, target);
  expect(letGo).not.toHaveBeenCalled();
  expect(await sendAgain(app, unsentFor(app, target) as Parcel)).toBe(true);
  expect([await handedIn(), letGo.mock.calls.length]).toEqual([['the film'], 1]);
});

// The waiting parcel and the one that replaces it share a single file here. The first must not let
// go of it when it gives way, or the second would have nothing to send: hence one call for two
// works.
test('on a full device the same film may go in its own place', async () => {
  const { app, cloud, handedIn } = await child('I Got It');
  jest.mocked(files.copy).mockRejectedValue(new Error('The device is full.'));
  cloud.fail({ path: '/add', how: 'minus', times: 1 });
  const letGo = jest.fn();
  await sendWork(app, { ...film, letGo }, target);
  expect(await sendWork(app, { ...film, letGo }, target)).toBe(true);
  expect([await handedIn(), letGo.mock.calls.length]).toEqual([['the film'], 1]);
});

// Two messages, both good news: had the first film counted as somebody else's work, 'replaceOther'
// would have been asked in between.
test('a work that arrives while its family makes the next gives way to that without another question', async () => {
  const { app, stored, said, handedIn } = await child();
  await sendWork(app, film, target);
  stored.set(film.path, 'the next film');
  expect(await sendWork(app, film, target)).toBe(true);
  expect(await handedIn()).toEqual(['the next film']);
  expect(said).toHaveLength(2);
});

test('whoever wants it in place of another work gets that, also when the network fails just then', async () => {
  const { app, cloud, said, handedIn } = await child('Yes', 'I Got It');
  // A work by the same member that this device has no parcel of, so the user has to be asked
  // before it is replaced.
  const theirs = { id: '7', person: `${app.state.asyncStorage.id}`, resource: task.id, course: '170' };
  cloud.world.submissions.unshift({ ...theirs, section: '', sectionId: '', file: '/store/dads.jpg' });
  const ask = app._alert;
  // The fault is set only when the question is up, so that whatever led to it still works. The
  // second alert sets it once more, which is why heal() has to come before the last delivery.
  app._alert = (...question) => {
    cloud.fail({ path: '/get_by_res_id', how: 'minus', times: 1 });
    ask(...question);
  };
  expect(await sendWork(app, film, target)).toBe(false);
  expect(said).toEqual([expect.stringMatching('in its place'), silence]);
  cloud.heal();
  // The 'Yes' was noted on the parcel before the network failed, so it can now go by itself
  // without asking again.
  const [parcel] = handedInByItself(app);
  expect(await deliver(app, parcel)).toBe('done');
  expect(await handedIn()).toEqual(['the film']);
});

// Both rows end in a parcel for which isKept is false, whether the file or the note of it found no
// room. The device is filled after child(), so the setup itself isn't disturbed.
test.each([
  ['its files', () => jest.mocked(files.copy).mockRejectedValue(new Error('The device is full.'))],
  ['its settings', () => jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('It is full.'))],
])(
  'where the device has no room in %s, a work stays until the app closes, and nobody hears more',
  async (_where, fill) => {
    const { app, said, stored } = await child();
    // Offline, the work can't arrive, and remains to be looked at.
    app.put({ isNetworkConnected: false });
    fill();
    expect(await sendWork(app, film, target)).toBe(false);
    expect(said).toEqual([expect.stringContaining('If you close the app, it is lost.')]);
    const parcel = unsentFor(app, target) as Parcel;
    expect(isKept(parcel)).toBe(false);
    // Clearing the cache must spare a file that a waiting parcel still needs.
    await clearCache();
    expect(stored.get(parcel.path)).toBe('the film');
    await drop(parcel);
  },
);

// The upload hangs on the signal, so one put means that it is under way when the cancel button is
// pressed. Stopping is no trouble and brings no alert, but it takes the parcel out of those that
// go by themselves.
test('a work that somebody stops on its way stays here, and goes again only when that is wished', async () => {
  const { app, cloud, said, handedIn, puts } = await child();
  const never = signal();
  cloud.fail({ path: /^\/store/, how: 'broken', until: never.given, times: 1 });
  const sending = sendWork(app, film, target);
  await until(() => puts() === 1);
  const { ways, onCancel } = (app.state.dialogs[0] as OpenDialog<'Underway'>).props;
  expect(ways?.cancel).toBe('Cancel');
  onCancel?.();
  expect([await sending, said, handedInByItself(app)]).toEqual([false, [], []]);
  // The stopped delivery takes a moment to clear its entry; the new one starts only after that.
  await until(() => Object.keys(underway.get()).length === 0);
  expect(await sendAgain(app, unsentFor(app, target) as Parcel)).toBe(true);
  expect(await handedIn()).toEqual(['the film']);
  never.give();
});

// The slow setting keeps the parcel from being ready when 'later' is pressed. send() must then let
// go of the work it was given and not await it afterwards; otherwise the last sendAgain would take
// itself for a second tap and give false.
test('whoever leaves a work to itself at once can still send it', async () => {
  const { app, cloud, handedIn } = await child('I Got It');
  // One failure is for the first sending and one for the delivery that goes on alone, so the third
  // request gets through.
  cloud.fail({ path: '/add', how: 'minus', times: 2 });
  await sendWork(app, film, target);
  const parcel = unsentFor(app, target) as Parcel;
  const slow = () => new Promise<void>((done) => setTimeout(done, 20));
  jest.spyOn(AsyncStorage, 'setItem').mockImplementationOnce(slow);
  const sending = sendAgain(app, parcel);
  (app.state.dialogs.at(-1) as OpenDialog<'Underway'>).props.onLater?.();
  expect(await sending).toBe(false);
  await until(() => cloud.seen.filter(({ path }) => path.endsWith('/add')).length === 2);
  await until(() => deliveryOf(parcel) === undefined);
  expect(await sendAgain(app, parcel)).toBe(true);
  expect(await handedIn()).toEqual(['the film']);
});

// At the time of the cancel there is no parcel to stop yet. send() remembers the wish and stops
// the parcel as soon as the copy is done, before it is delivered; the user needn't wait for that.
test('a work that is stopped while a slow device still copies it never leaves', async () => {
  const { app, stored, puts } = await child();
  const copied = signal();
  jest.mocked(files.copy).mockImplementation(async (from, to) => {
    await copied.given;
    stored.set(to, stored.get(from) ?? '');
  });
  const sending = sendWork(app, film, target);
  await until(() => jest.mocked(files.copy).mock.calls.length === 1);
  (app.state.dialogs[0] as OpenDialog<'Underway'>).props.onCancel?.();
  expect(await sending).toBe(false);
  copied.give();
  await until(() => unsentFor(app, target)?.isStopped === true);
  await until(() => Object.keys(underway.get()).length === 0);
  expect([puts(), handedInByItself(app)]).toEqual([0, []]);
});

// Two works overlap: the first is on its way to the store while the second is still being copied,
// and the member changes before that copy is done.
test('while a slow device copies a work, another member may come, and the work before it may leave', async () => {
  const { app, cloud, stored, said, handedIn, puts } = await child('I Got It');
  cloud.fail({ path: '/add', how: 'minus', times: 1 });
  await sendWork(app, film, target);
  const [copied, storeGoesOn] = [signal(), signal()];
  jest.mocked(files.copy).mockImplementation(async (_from, to) => {
    await copied.given;
    stored.set(to, 'the next film');
  });
  const { asyncStorage } = app.state;
  // Not awaited here, because the copy has to be pending while the rest happens.
  const packing = packParcel(app, film, target, { isHandedIn: true });
  cloud.fail({ path: /^\/store/, how: 'late', until: storeGoesOn.given, times: 1 });
  const before = deliver(app, unsentFor(app, target) as Parcel);
  await until(() => puts() === 1);
  // The new parcel must belong to whoever was there when packing began, not to whoever is there
  // when it ends.
  app.put({ asyncStorage: { ...asyncStorage, id: 'somebody else' } });
  copied.give();
  const parcel = await packing;
  app.put({ asyncStorage });
  // The new parcel has made the old one give way, but an upload that has left can't be called
  // back: the store takes it once it goes on. The next film then has to replace it without a
  // question, so only the first trouble and the good news are said.
  expect(await before).toBe('stopped');
  storeGoesOn.give();
  await until(() => cloud.world.submissions.some(({ resource }) => resource === target.res_id));
  expect(await sendAgain(app, parcel)).toBe(true);
  expect([await handedIn(), said.length]).toEqual([['the next film'], 2]);
});

// Dropping ends the sending as well: the copy is gone, underway has no entry left, and the
// original is untouched though the upload still hangs.
test('what is thrown away on its way goes no further', async () => {
  const { app, cloud, works, puts } = await child();
  const never = signal();
  cloud.fail({ path: /^\/store/, how: 'broken', until: never.given });
  const sending = sendWork(app, film, target);
  await until(() => puts() === 1);
  await drop(unsentFor(app, target) as Parcel);
  expect([await sending, works(), underway.get()]).toEqual([false, [film.path], {}]);
  never.give();
});
