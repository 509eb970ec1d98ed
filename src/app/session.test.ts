import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '../platform/storage';
import { appInCloud, connect } from '../testing/appInCloud';
import { memoryFiles } from '../testing/memoryFiles';
import { refreshFamily } from './members/refreshFamily';
import { openDialog } from './openDialogs';
import { keepPlaceOnly, moveTo } from './regionChoice';
import { changeSession, logout, storedSession, storeSession } from './session';
import { changeSettings } from './settingKeys';

const stored = (...keys: string[]) => Promise.all(keys.map((key) => storage.getItem(key)));

test('a secret that an earlier version has left in the clear is sealed when it is read', async () => {
  await AsyncStorage.setItem('zoaZariParentalPasscode', '2468');
  for (const _time of [1, 2]) expect(await storage.getItem('zoaZariParentalPasscode')).toBe('2468');
  expect(await AsyncStorage.getItem('zoaZariParentalPasscode')).not.toContain('2468');
});

test('a secret that is taken back while it is still being sealed stays away', async () => {
  const writing = storage.setItem('zoaZariToken', 'a token');
  await Promise.all([writing, storage.removeItem('zoaZariToken')]);
  expect(await storage.getItem('zoaZariToken')).toBeNull();
});

test('a sign-in is kept, sealed, and gone after the sign-out; the device still knows region and language', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mei');
  const { familyToken, family_id } = app.state.asyncStorage;
  expect(await stored('zoaZariToken', 'zoaZariRegion', 'zoaZariLanguage')).toEqual([familyToken, 'hk', 'zh']);
  const all = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(all.filter(([, text]) => text?.includes(`${familyToken}`))).toEqual([]);
  expect(family_id).toBeDefined();
  expect(await storedSession()).toMatchObject({ familyToken });

  openDialog(app, 'InviteRelative');
  cloud.fail({ path: '/auth/logout', how: 'html' });
  await new Promise<void>((done) => logout(app, done));
  expect(await stored('getUser', 'zoaZariRegion', 'notifs')).toEqual([
    '{"familyToken":"","family":[]}',
    'hk',
    '[]',
  ]);
  expect(await storage.getItem('zoaZariToken')).toBeFalsy();
  expect(await storedSession()).toBeUndefined();
  expect(app.state.dialogs).toEqual([]);
});

test('wherever the app ends during a sign-out, nobody else meets the passcode of this family', async () => {
  const { app, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  await changeSettings(app, { parentalPasscode1: '2468' });
  const written = jest.mocked(AsyncStorage.setItem).mock;
  written.calls.length = 0;
  await new Promise<void>((done) => logout(app, done));
  const [passcode, signedIn] = ['zoaZariParentalPasscode', 'getUser'].map((key) =>
    written.calls.findIndex(([name]) => name === key),
  );
  expect(passcode).toBeGreaterThan(-1);
  expect(passcode).toBeLessThan(signedIn);
});

test('what somebody has opened goes with the sign-out; what they haven’t handed in yet stays', async () => {
  const { stored: disk } = memoryFiles();
  const works = ['/documents/1_unsent.jpg', '/documents/2_myvoice.mp4'];
  for (const path of ['/caches/Mei.jpg', '/temporary/report-1a2b3c4d.pdf', ...works]) disk.set(path, '');
  const { app, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  await new Promise<void>((done) => logout(app, done));
  await new Promise(setImmediate);
  expect([...disk.keys()]).toEqual(works);
  jest.restoreAllMocks();
});

test('without a network nothing is cleared until a retry gets through', async () => {
  const { app, alerts, press, signIn } = appInCloud();
  await signIn('mei');
  const done = jest.fn();
  app.put({ isNetworkConnected: false });
  logout(app, done);
  expect(alerts[0]).toMatchObject({
    message: '沒有網絡，請檢查連線。',
  });
  expect(app.state.asyncStorage.familyToken).toBeTruthy();
  app.put({ isNetworkConnected: true });
  press('重試');
  await new Promise((soon) => setTimeout(soon, 50));
  expect([done.mock.calls.length, app.state.asyncStorage.familyToken]).toEqual([1, '']);
});

test('an account that cannot be read is no sign-in', async () => {
  const { app } = appInCloud();
  expect(await storeSession(app, { result: 1, data: { id: 1, type: 'PARENT' } }, 'token')).toBe(false);
  expect(app.state.asyncStorage.familyToken).toBeUndefined();
});

test('on a full device a sign-in holds until the app ends, and nobody from before comes back', async () => {
  const { app, signIn } = appInCloud();
  await signIn('mum@plumgrove.test');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  await signIn('lok');
  expect(await storedSession()).toMatchObject({ familyToken: app.state.asyncStorage.familyToken });
  expect(await AsyncStorage.getItem('getUser')).toBeNull();
  jest.restoreAllMocks();
});

test('at the start the account says which region it is of: the script follows, and at home nobody is across the border', async () => {
  const { app } = appInCloud();
  await changeSettings(app, { cbsEnabled: true });
  const account = { id: 1, type: 'PARENT', region: 'CN', family: [] };
  await storeSession(app, { result: 1, data: account }, 'token', { regionFromRecord: true });
  expect(app.state).toMatchObject({ region: 'cn', language: 'cn', cbsEnabled: false });
  expect(await stored('zoaZariCBSEnabled')).toEqual(['N']);
  await storeSession(app, { result: 1, data: { ...account, region: 'mars' } }, 'token', {
    regionFromRecord: true,
  });
  expect(app.state.region).toBe('cn');
});

test('what is new about a family changes no sign-in that another window has kept since', async () => {
  const mum = appInCloud();
  await mum.signIn('mum@plumgrove.test');
  const lok = appInCloud();
  await lok.signIn('lok');
  connect(mum.cloud);
  await refreshFamily(mum.app);
  await changeSession(mum.app, { first_name: 'Wing the great' });
  expect(mum.app.state.asyncStorage.first_name).toBe('Wing the great');
  expect(await storedSession()).toMatchObject({ first_name: 'Lok' });
});

test('whoever signs out clears neither the sign-in nor the passcode that another window has kept since', async () => {
  const mum = appInCloud();
  await mum.signIn('mum@plumgrove.test');
  const lok = appInCloud();
  await lok.signIn('lok');
  await changeSettings(lok.app, { parentalPasscode1: '2468' });
  await new Promise<void>((done) => logout(mum.app, done));
  moveTo(mum.app, { name: 'macau', region: 'mo' });
  await new Promise(setImmediate);
  expect(await stored('zoaZariParentalPasscode', 'zoaZariRegion')).toEqual(['2468', 'hk']);
  expect(await storedSession()).toMatchObject({ first_name: 'Lok' });
  expect(mum.app.state).toMatchObject({ parentalPasscode1: '2468', asyncStorage: { familyToken: '' } });
});

test('what a family has set waits where its sign-in has ended, for that family only', async () => {
  const { app, signIn } = appInCloud();
  const passcode = async () => [
    app.state.parentalPasscode1,
    await storage.getItem('zoaZariParentalPasscode'),
  ];
  await signIn('mum@plumgrove.test');
  await changeSettings(app, { parentalPasscode1: '2468' });
  await new Promise<void>((done) => logout(app, done, true));
  await signIn('mei');
  expect(await passcode()).toEqual(['2468', '2468']);

  await new Promise<void>((done) => logout(app, done, true));
  app.put({ cbsEnabled: true });
  await keepPlaceOnly(app);
  await signIn('teacher@plumgrove.test');
  expect((await passcode()).map((code) => code || undefined)).toEqual([undefined, undefined]);
  expect(app.state.cbsEnabled).toBe(true);
});
