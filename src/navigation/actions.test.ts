import { waitFor } from '@testing-library/react-native';
import type { FamilyMemberRecord, SessionRecord } from '../api/records';
import * as gates from '../app/grownUp';
import { device } from '../platform/device';
import { links } from '../platform/links';
import { waysOut } from '../platform/out/waysOut';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { runItem } from './actions';
import { currentItem } from './destinations';
import { runDrawerItem } from './drawer/actions';
import type { FuncName } from './items';

jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
afterEach(jest.restoreAllMocks);

function stage(asyncStorage: SessionRecord = {}) {
  const { app, alerts, press } = appInCloud();
  const navigate = jest.fn();
  app.put({ asyncStorage, language: 'english', navigator: { navigate } as never });
  return { app, alerts, press, navigate };
}

test('an item opens its place, and shows as the current one for as long as that is in view', () => {
  const { app, alerts, navigate } = stage();
  const openedBy = (item: FuncName) => {
    navigate.mockClear();
    runItem(app, item);
    return navigate.mock.lastCall?.[0];
  };
  expect([openedBy('godot'), openedBy('meeting')]).toEqual(['GodotWebView', undefined]);
  expect(alerts[0].message).toBe('There is no ZOOM lesson scheduled in PLUMGROVE Learning Platform.');
  app.put({ liveLessons: [{ start: '', end: '' }] });
  expect([openedBy('meeting'), openedBy('kidhome')]).toEqual(['ZoomList', 'KidHome']);
  const marked = ['Setting', 'KidHome', 'WayfindInfo'].map((currentScreen) => {
    app.put({ currentScreen });
    return currentItem(app);
  });
  expect(marked).toEqual(['setting', 'kidhome', undefined]);
});

test('who wants no more questions before a change of member gets none, for that side only', async () => {
  const father = { relation_id: 1, status: 'VALID' } as FamilyMemberRecord;
  const { app, alerts, press, navigate } = stage({ family: [father] });
  const ask = (item: 'gokid' | 'goparents') => {
    app.put({ isRefreshing: false });
    runItem(app, item);
    return waitFor(() => expect(alerts.length > 0 || app.state.isRefreshing).toBe(true));
  };
  const answer = async (text: string) => {
    press(text);
    await new Promise(setImmediate);
  };
  await ask('goparents');
  await answer('No');
  expect(app.state.isRefreshing).toBe(false);
  await ask('goparents');
  await answer("Yes. Don't display again.");
  expect([app.state.isRefreshing, await storage.getItem('displaySwapAlert1')]).toEqual([true, 'NO']);
  await ask('goparents');
  expect(alerts).toEqual([]);
  await ask('gokid');
  expect(alerts[0].message).toContain('Child/Kid account');
  // The family has no child yet.
  await answer('Yes');
  expect([app.state.isRefreshing, navigate.mock.lastCall]).toEqual([false, ['AccountList']]);
});

const CHILD = 'STUDENT';
const PARENT = 'PARENT';
test.each<
  [os: 'ios' | 'android', type: string, isThere: boolean, region: 'hk' | 'cn', leads: string, gate: string]
>([
  ['ios', CHILD, true, 'hk', 'zoafamily://callfromzoakids?token=', ''],
  ['android', CHILD, true, 'hk', 'zoafamily://callfromzoakids?token=', 'OPENZOAFAMILY'],
  ['android', PARENT, true, 'hk', 'zoafamily://callfromzoakids?token=', ''],
  ['ios', CHILD, false, 'hk', 'family-ios', ''],
  ['android', CHILD, false, 'cn', 'family-android', 'INSTALLZOAFAMILY'],
  ['android', PARENT, false, 'hk', 'PLAY STORE', ''],
])('companion app: %s, %s, installed: %s, region %s', async (os, type, isThere, region, leads, gate) => {
  const { app, alerts } = stage({ type, familyToken: 'token', first_name: 'Mei' });
  app.put({ region });
  jest.replaceProperty(device, 'os', os);
  jest.spyOn(links, 'canOpen').mockResolvedValue(isThere);
  const opened = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
  const asked: string[] = [];
  jest.spyOn(gates, 'displayParentalGate').mockImplementation((_app, mode, pass) => {
    asked.push(mode);
    pass();
  });
  runItem(app, 'intranet');
  const end = () => opened.mock.lastCall?.[0] ?? alerts[0]?.message;
  await waitFor(() => expect(end()).toContain(leads));
  expect(asked.join()).toBe(gate);
});

test('the way out asks first; afterwards the companion app is not offered', async () => {
  const { app, alerts, press, navigate } = stage({ familyToken: 'token', family: [] });
  const close = jest.fn();
  app._drawer = { open: jest.fn(), close };
  runDrawerItem(app, 'logout');
  expect(close).toHaveBeenCalled();
  await waitFor(() => expect(alerts).toHaveLength(1));
  press('Yes');
  // Never to the sign-in of whoever has another window.
  await waitFor(() =>
    expect(navigate.mock.lastCall).toEqual([
      'Router',
      expect.objectContaining({ begin: { entry: 'login' } }),
    ]),
  );
  expect([app.state.asyncStorage.familyToken, app.state.syncAccountRequired]).toEqual(['', false]);
});
