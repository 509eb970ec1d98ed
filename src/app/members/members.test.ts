/*
 * Checks how another family member gets signed in and how the family is refreshed, against a
 * simulated cloud that can be told to fail. `mumChooses` plays the usual course, from sign-in
 * through open dialogs to the change, and returns probes for what followed; tests that need other
 * timing build their own stage. Time is faked, so the app's waits end only when `pass` moves the
 * clock. Results are read from the app's state, and in several tests from the device's storage
 * too.
 */
import type { Fault } from '../../../cloud';
import { storage } from '../../platform/storage';
import { appInCloud } from '../../testing/appInCloud';
import { isDialogOpen, openDialog } from '../openDialogs';
import { storedSession } from '../session';
import { displayUserModal, sortedValidMembers } from './members';
import { catchUpWithFamily, refreshFamily } from './refreshFamily';
import { swapTo } from './swapTo';

// These stay real because `pass` awaits `setImmediate`; faked, it would never return.
jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

afterEach(jest.restoreAllMocks);

const MEI = { permit_user: '103' };
/** Lets the app's waits end, and all that follows from them. */
async function pass(ms = 3000) {
  // Time moves in ten steps, 300 ms each for the default 3000. The real turn before each step lets
  // promises settle, so a timer that is set only after an answer still runs in a later step.
  for (let step = 0; step < 10; step++) {
    await new Promise(setImmediate);
    await jest.advanceTimersByTimeAsync(ms / 10);
  }
}

async function mumChooses(fault?: Fault) {
  const stage = appInCloud();
  const { app, cloud, signIn } = stage;
  await signIn('mum@plumgrove.test');
  const navigate = jest.fn();
  // Both flags start as true so that a test can see the restart put them back to false.
  app.put({ language: 'english', navigator: { navigate } as never, godotInited: true, optionInited: true });
  // The open form must be gone after the change, and the open cards make `swapTo` go by way of
  // `withSameGrownUp`.
  openDialog(app, 'EditMember', { member: MEI });
  openDialog(app, 'MemberCards', { mode: '' });
  // Reduces each navigation to its route and entry, such as `['Router', 'restore']`.
  const begun = () => navigate.mock.calls.map(([route, { begin }]) => [route, begin.entry]);
  // Set only after the sign-in, so that the fault strikes the change of member and not the
  // preparation.
  if (fault) cloud.fail(fault);
  const before = await storage.getItem('getUser');
  swapTo(app, MEI);
  await pass();
  const isUnchanged = async () => (await storage.getItem('getUser')) === before;
  const areCardsOpen = () => isDialogOpen(app, 'MemberCards');
  return { ...stage, begun, areCardsOpen, isUnchanged };
}

test('the chosen member is signed in, the app starts over, and no form is left of the one before', async () => {
  const { app, begun, alerts } = await mumChooses();
  // Nothing has been asked of her yet.
  expect(app.state).toMatchObject({ godotInited: false, optionInited: false });
  expect(app.state.asyncStorage).toMatchObject({ first_name: 'Mei', family_id: '1' });
  expect(JSON.parse((await storage.getItem('getUser')) ?? '')).toMatchObject({ id: '103' });
  expect(app.state).toMatchObject({ isRefreshing: false, isParent: true });
  expect([app.state.dialogs, begun()]).toEqual([[], [['Router', 'restore']]]);
  expect(alerts).toEqual([]);
});

const TIMEOUT = 'Timeout. Fail to get response from ZOA Cloud.';
// Each row holds a title, the fault, the message expected and the button to press. Outages offer
// Cancel beside a retry, while refusals have a single button. In the `/user/get` rows the swap has
// already yielded a token, yet the session before must survive.
test.each<[string, Fault, string, string]>([
  ['no answer', { path: '/user/swap', how: 'minus' }, TIMEOUT, 'Cancel'],
  ['a page in place of data', { path: '/user/swap', how: 'html' }, TIMEOUT, 'Cancel'],
  ['a member who has left', { path: '/user/swap', how: { result: 2 } }, 'The operation failed.', 'I Got It'],
  ['an old token', { path: '/user/swap', how: { result: 20 } }, 'The operation failed.', 'I Got It'],
  ['no answer with the record', { path: '/user/get', how: 'minus' }, TIMEOUT, 'Cancel'],
  [
    'no record',
    { path: '/user/get', how: { result: 3 } },
    'Fail to get data from the ZOA Cloud.',
    'I Got It',
  ],
])('%s leaves the one before signed in', async (_what, fault, message, button) => {
  const { app, alerts, press, isUnchanged, areCardsOpen, begun } = await mumChooses(fault);
  expect(alerts.map((alert) => alert.message)).toEqual([message]);
  // The app is no longer busy while the message shows, but the cards stay until the button has
  // been pressed.
  expect([app.state.isRefreshing, areCardsOpen()]).toEqual([false, true]);
  press(button);
  await pass();
  expect(areCardsOpen()).toBe(false);
  expect([app.state.asyncStorage.first_name, await isUnchanged()]).toEqual(['Wing', true]);
  expect(begun()).toEqual([]);
});

// The fault strikes once. The first retry meets a missing network, the second succeeds, and both
// repeat only the fetch of the record.
test('a retry goes on where it stopped, also after the network was gone', async () => {
  const { app, cloud, alerts, press } = await mumChooses({ path: '/user/get', how: 'minus', times: 1 });
  app.put({ isNetworkConnected: false });
  press('Retry');
  await pass();
  expect(alerts[0]?.message).toBe('Please check the network connection.');
  expect(app.state.isRefreshing).toBe(false);
  app.put({ isNetworkConnected: true });
  press('Retry');
  await pass();
  expect(app.state.asyncStorage.first_name).toBe('Mei');
  // One swap request in all: the token from it is kept through the retries.
  expect(cloud.seen.filter(({ path }) => path === '/user/swap')).toHaveLength(1);
});

test('an ended sign-in leads out; what the family has set waits for it', async () => {
  const family = { zoaZariParentalPasscode: '1234', zoaZariCBSEnabled: 'Y', zoaZariSecurity: 'Y' };
  // Stored before the sign-in, so that the values are there to survive the logout.
  for (const [key, text] of Object.entries(family)) await storage.setItem(key, text);
  const { app, cloud, press, begun, areCardsOpen } = await mumChooses({
    path: '/user/swap',
    how: { result: 24 },
  });
  // Here the cards close before the question is answered, unlike after the other failures.
  expect(areCardsOpen()).toBe(false);
  // The logout request fails too, and the device must still forget the session.
  cloud.fail({ path: '/auth/logout', how: 'broken' });
  press('Login Again');
  await pass();
  expect([app.state.asyncStorage.familyToken, await storedSession()]).toEqual(['', undefined]);
  const kept = await Promise.all(Object.keys(family).map((key) => storage.getItem(key)));
  expect(kept).toEqual(Object.values(family));
  expect([app.state.cbsEnabled, app.state.laEnabled, app.state.parentalPasscode1]).toEqual([
    true,
    true,
    '1234',
  ]);
  expect(begun()).toEqual([['Router', 'login']]);
});

test('an account that cannot be read sends to the sign-in screen', async () => {
  // The reply reports success but holds no account, so `storeSession` turns it down and
  // `askToSignIn` empties the session.
  const { app, press, begun } = await mumChooses({ path: '/user/get', how: { result: 1, data: {} } });
  press('I Got It');
  await pass();
  expect(app.state.asyncStorage).toEqual({});
  expect(begun()).toEqual([['Router', 'login']]);
});

test('a name that was changed elsewhere shows, and no face has to come again for it', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mei');
  const faceOf = () =>
    app.state.asyncStorage.family?.find(({ permit_user }) => permit_user === '103')?.permit_img;
  const before = faceOf();
  const mei = cloud.world.people.find(({ id }) => id === '103');
  // Changes the cloud's own record, as if it had been done on another device.
  Object.assign(mei ?? {}, { firstName: 'Mimi', fullName: 'Mimi' });
  await catchUpWithFamily(app);
  // The name is new while the face keeps its exact address, because `withKnownFaces` prefers a
  // known address that begins with the one just fetched.
  expect([app.state.asyncStorage.first_name, faceOf()]).toEqual(['Mimi', before]);
  expect((await storedSession())?.first_name).toBe('Mimi');
});

test('a record that comes late does not bring back who was signed in before', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  cloud.fail({ path: '/user/get', how: 'late', times: 1 });
  // Not awaited yet: the other member has to sign in while this answer is still on its way.
  const refreshed = refreshFamily(app);
  await signIn('mei');
  await pass();
  await refreshed;
  expect(app.state).toMatchObject({ isRefreshing: false, asyncStorage: { first_name: 'Mei' } });
});

test('a change of member that comes late is for nobody who has signed in since', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  cloud.fail({ path: '/user/swap', how: 'late', times: 1 });
  // Started without waiting, so that the sign-in below overtakes it and the late token finds
  // somebody else.
  const swapped = swapTo(app, MEI);
  await signIn('lok');
  await pass(5000);
  await swapped;
  expect(app.state).toMatchObject({ isRefreshing: false, asyncStorage: { first_name: 'Lok' } });
});

test('nobody changes under a form that was opened meanwhile', async () => {
  const { app, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  const [member] = app.state.asyncStorage.family ?? [];
  const swapped = swapTo(app, MEI);
  // Opened while the swap is under way. The form must stay open and its user signed in.
  openDialog(app, 'EditMember', { member });
  await pass();
  await swapped;
  expect(app.state).toMatchObject({
    isRefreshing: false,
    asyncStorage: { first_name: 'Wing' },
    dialogs: [{ name: 'EditMember' }],
  });
});

test('the cards show parents before children, and nobody who has left', async () => {
  const { app, signIn } = appInCloud();
  await signIn('wong@plumgrove.test');
  displayUserModal(app, 'student');
  expect(app.state.isRefreshing).toBe(true);
  // Enough for the short wait before the cards, during which the app counts as busy.
  await pass(800);
  expect(app.state).toMatchObject({
    isRefreshing: false,
    dialogs: [{ name: 'MemberCards', props: { mode: 'student' } }],
  });
  const { family } = app.state.asyncStorage;
  const shown = (mode: '' | 'student' | 'parents') =>
    sortedValidMembers(family, mode).map((member) => member.permit_user_name);
  // The order comes from `relation_id`, lowest first, after members whose status isn't `VALID`
  // have been dropped.
  expect([shown(''), shown('parents'), shown('student')]).toEqual([
    ['Kam', 'Kit', 'Yan'],
    ['Kam'],
    ['Kit', 'Yan'],
  ]);
});
