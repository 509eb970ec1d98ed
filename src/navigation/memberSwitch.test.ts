/*
 * Plays the change of member against a simulated cloud, from _swap through the new record to the
 * restart, and checks what the user sees and what the device keeps when a step fails. mumChooses
 * sets the stage and runs the first attempt; the tests then press alert buttons and call pass to
 * let the consequences play out. The last test looks at how the cards are filled before anyone
 * chooses.
 */
import type { Fault } from '../../cloud';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { _swap } from './memberSwitch';
import { _displayUserModal } from './members';

// The app's timeouts stand still until a test moves them, while these three stay real, so promises
// and replies go on by themselves.
jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

// Gives storage its real setItem back after the test that makes it fail.
afterEach(jest.restoreAllMocks);

const MEI = { permit_user: '103' };
/** Lets the app's waits end, and all that follows from them. */
async function pass(ms = 3000) {
  // Goes in ten steps, 300 ms each by default. A reply may start a new wait, so each step first
  // lets pending work run and then moves the clock; one big jump could miss a wait that begins
  // only afterwards.
  for (let step = 0; step < 10; step++) {
    await new Promise(setImmediate);
    await jest.advanceTimersByTimeAsync(ms / 10);
  }
}

async function mumChooses(fault?: Fault) {
  const stage = appInCloud();
  const { app, cloud, signIn } = stage;
  await signIn('mum@plumgrove.test');
  const router = {
    navigation: { navigate: jest.fn() },
    _getAsyncStorage: jest.fn(),
    _routeToLoginMain: jest.fn(),
  };
  app.state.references.Router = router;
  app.put({ language: 'english', accountModalVisible: true });
  // Set after signing in, so it can't hit that, and before the swap it is meant for.
  if (fault) cloud.fail(fault);
  // Taken before the swap, so isUnchanged compares the stored text as a whole with what signing in
  // left there.
  const before = await storage.getItem('getUser');
  // Not awaited: the swap contains waits that end only when pass moves the clock.
  void _swap(app, MEI);
  await pass();
  const isUnchanged = async () => (await storage.getItem('getUser')) === before;
  return { ...stage, router, isUnchanged };
}

test('the chosen member is signed in, and the app starts over', async () => {
  const { app, router, alerts } = await mumChooses();
  expect(app.state.asyncStorage).toMatchObject({ first_name: 'Mei', family_id: '1' });
  expect(JSON.parse((await storage.getItem('getUser')) ?? '')).toMatchObject({ id: '103' });
  expect(app.state).toMatchObject({ accountModalVisible: false, isRefreshing: false, isParent: true });
  expect(router._getAsyncStorage).toHaveBeenCalledTimes(1);
  expect(alerts).toEqual([]);
});

const TIMEOUT = 'Timeout. Fail to get response from ZOA Cloud.';
// The path picks the request that fails, the swap or the fetch of the record. Replies that can't
// be used end in the timeout text with Cancel; a result that the cloud does give leads to a text
// with a single button.
test.each<[string, Fault, string, string]>([
  ['no answer', { path: '/user/swap', how: 'minus' }, TIMEOUT, 'Cancel'],
  ['a page in place of data', { path: '/user/swap', how: 'html' }, TIMEOUT, 'Cancel'],
  ['a member who has left', { path: '/user/swap', how: { result: 2 } }, 'The operation is fail.', 'I Got It'],
  ['an old token', { path: '/user/swap', how: { result: 20 } }, 'The operation is fail.', 'I Got It'],
  ['no answer with the record', { path: '/user/get', how: 'minus' }, TIMEOUT, 'Cancel'],
  [
    'no record',
    { path: '/user/get', how: { result: 3 } },
    'Fail to get data from the ZOA Cloud.',
    'I Got It',
  ],
])('%s leaves the one before signed in', async (_what, fault, message, button) => {
  const { app, alerts, press, isUnchanged, router } = await mumChooses(fault);
  expect(alerts.map((alert) => alert.message)).toEqual([message]);
  // The cards stay open behind the alert and close only with its button.
  expect(app.state).toMatchObject({ isRefreshing: false, accountModalVisible: true });
  press(button);
  expect(app.state.accountModalVisible).toBe(false);
  expect([app.state.asyncStorage.first_name, await isUnchanged()]).toEqual(['Wing', true]);
  expect(router._getAsyncStorage).not.toHaveBeenCalled();
});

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
  // The swap had already succeeded, so both retries repeat only the fetch with the token in hand;
  // a second swap would show up here.
  expect(cloud.seen.filter(({ path }) => path === '/user/swap')).toHaveLength(1);
});

test('an ended sign-in leads out; settings and passcode stay', async () => {
  await storage.setItem('zoaZariParentalPasscode', '1234');
  const { app, cloud, press, router } = await mumChooses({ path: '/user/swap', how: { result: 24 } });
  // The cards are gone before the button is pressed, unlike after the other failures.
  expect(app.state.accountModalVisible).toBe(false);
  // Even a failing answer to the sign-out must not keep the user signed in on this device.
  cloud.fail({ path: '/auth/logout', how: 'broken' });
  press('Login Again');
  await pass();
  expect(app.state.asyncStorage).toEqual({ familyToken: '' });
  expect(await storage.getItem('getUser')).toBe('{"familyToken":""}');
  expect(await storage.getItem('zoaZariParentalPasscode')).toBe('1234');
  expect(router._routeToLoginMain).toHaveBeenCalledTimes(1);
});

test('a device that keeps nothing sends to the sign-in screen', async () => {
  const full = jest.spyOn(storage, 'setItem');
  const { app, press, router } = await mumChooses({ path: '/user/swap', how: 'minus', times: 1 });
  // Comes after the first attempt, so signing in could still be stored; from here on each write
  // fails, and the retry gets as far as keeping the session.
  full.mockRejectedValue(new Error('full'));
  press('Retry');
  await pass();
  press('I Got It');
  await pass();
  expect(app.state.asyncStorage).toEqual({});
  expect(router._routeToLoginMain).toHaveBeenCalled();
});

test('the cards show parents before children, the one signed in first in view, and nobody who has left', async () => {
  const { app, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  const shown = async (mode: '' | 'student' | 'parents') => {
    _displayUserModal(app, mode);
    expect(app.state.isRefreshing).toBe(true);
    await pass(800);
    expect(app.state).toMatchObject({
      accountModalVisible: true,
      isRefreshing: false,
      accountModalMode: mode,
    });
    // The first value is the place of the card to start with, the rest are the names in order.
    return [
      app.state.accountModalIndex,
      ...app.state.accountModalData.map((member) => member.permit_user_name),
    ];
  };
  expect(await shown('')).toEqual([1, 'Ming', 'Wing', 'Mei', 'Lok']);
  expect(await shown('parents')).toEqual([1, 'Ming', 'Wing']);
  // The mother who is signed in isn't among the children, so the start falls back to 0.
  expect(await shown('student')).toEqual([0, 'Mei', 'Lok']);
  app.put({ asyncStorage: {} });
  expect(await shown('')).toEqual([0]);
});
