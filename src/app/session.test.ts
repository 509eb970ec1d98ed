import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { openDialog } from './openDialogs';
import { logout, storedSession, storeSession } from './session';

const stored = (...keys: string[]) => Promise.all(keys.map((key) => storage.getItem(key)));

test('a sign-in is kept, sealed, and gone after the sign-out; the device still knows region and language', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mei');
  const { familyToken, family_id } = app.state.asyncStorage;
  expect(await stored('zoaZariToken', 'zoaZariRegion', 'zoaZariLanguage')).toEqual([familyToken, 'hk', 'zh']);
  expect(await AsyncStorage.getItem('getUser')).not.toContain(familyToken);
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

test('without a network nothing is cleared until a retry gets through', async () => {
  const { app, alerts, press, signIn } = appInCloud();
  await signIn('mei');
  const done = jest.fn();
  app.put({ isNetworkConnected: false });
  logout(app, done);
  expect(alerts[0]).toMatchObject({
    message: '沒有網絡。請檢查網絡，然後再試。',
  });
  expect(app.state.asyncStorage.familyToken).toBeTruthy();
  app.put({ isNetworkConnected: true });
  press('再試一次');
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

test('at the start the account says which region it is of, and the script follows', async () => {
  const { app } = appInCloud();
  const account = { id: 1, type: 'PARENT', region: 'CN', family: [] };
  await storeSession(app, { result: 1, data: account }, 'token', { regionFromRecord: true });
  expect([app.state.region, app.state.language]).toEqual(['cn', 'cn']);
  await storeSession(app, { result: 1, data: { ...account, region: 'mars' } }, 'token', {
    regionFromRecord: true,
  });
  expect(app.state.region).toBe('cn');
});
