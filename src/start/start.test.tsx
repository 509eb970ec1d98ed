import { act, render, screen as view, waitFor } from '@testing-library/react-native';
import { useEffect, useReducer } from 'react';
import { App } from '../app/App';
import { displayParentalGate } from '../app/grownUp';
import type { NavigationHandle } from '../app/navigation';
import { clearDialogs, openDialog, topDialog } from '../app/openDialogs';
import { device } from '../platform/device';
import { push } from '../platform/push';
import type { PushMessage } from '../platform/push.types';
import { screen } from '../platform/screen';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { onStage } from '../testing/onStage';
import { Blank } from './Blank';
import { Curtain } from './Curtain';
import { startApp } from './lifecycle';
import { Router } from './Router';
import { Starter } from './Starter';

jest.mock('../platform/push', () => ({ push: jest.requireActual('../platform/push.web').push }));
afterEach(() => jest.useRealTimers());

test('the logo covers everything until the first screen is there, and never comes back', async () => {
  jest.useFakeTimers();
  const app = new App();
  const Stage = () => {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    useEffect(() => app.subscribe(redraw), []);
    return <Curtain app={app} />;
  };
  render(<Stage />);
  const pass = async (fields: Partial<App['state']>, ms = 10_000) => {
    act(() => app.setState(fields));
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return view.queryByLabelText('PlumGrove') !== null;
  };
  expect(await pass({ canInitNavigator: true, currentScreen: 'Router' })).toBe(true);
  // Somebody is quick and goes on while it leaves.
  expect(await pass({ currentScreen: 'KidHome' }, 10)).toBe(true);
  expect(await pass({ currentScreen: 'Router' })).toBe(false);
  expect(app.state.isLogoUp).toBe(false);
});

test('an update that must be had lies over whatever comes; only the way to it leads further', async () => {
  const { app, cloud } = appInCloud();
  const data = { current_version: '9.0', force_update: 'Y' };
  cloud.fail({ path: '/api/common/get_config', how: { result: 1, data } });
  const navigation = { name: 'Blank', params: {} } as NavigationHandle;
  await new Blank({ app, navigation })._checkUpdate();
  openDialog(app, 'ParentUnlocker', { blockReturn: true });
  openDialog(app, 'PendingLink');
  openDialog(app, 'TimerLocker');
  clearDialogs(app);
  expect(topDialog(app)?.name).toBe('UpdatePrompt');
  displayParentalGate(app, 'OPENLINK', jest.fn());
  expect(topDialog(app)?.name).toBe('ParentalGate');
});

test.each([
  ['has stayed in use', 0, true],
  ['has slept', 3_600_000, false],
])(
  'a grown-up who has let a parent’s home open counts there where the device %s on the way',
  async (_, ms, counts) => {
    const begin = { entry: { token: '' }, companyUntil: performance.now() + 60_000 };
    const { app, navigation } = onStage(Router, { begin }, {}, ({ app, signInAs }) => {
      signInAs('mum@plumgrove.test');
      begin.entry.token = `${app.state.asyncStorage.familyToken}`;
      app.put({ isNetworkConnected: false });
    });
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + ms);
    act(() => app.setState({ isNetworkConnected: true }));
    await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
    clock.mockRestore();
    expect([navigation.navigate.mock.lastCall?.[0], app.state.isParentSeen]).toEqual(['KidHome', counts]);
  },
);

test.each([
  ['upright stays so until there is something to see', 'portrait', [['portrait']]],
  ['across is not turned', 'landscape', []],
] as const)('a device that is held %s', async (_, orientation, turned) => {
  const [lock, unlock] = [jest.spyOn(screen, 'lock'), jest.spyOn(screen, 'unlock')];
  for (const spy of [lock, unlock]) spy.mockReset().mockReturnValue();
  const app = new App();
  app.put({ orientation });
  const navigation = { name: 'Starter', isOnTop: () => false } as unknown as NavigationHandle;
  new Starter({ app, navigation }).componentDidMount();
  expect([lock.mock.calls, unlock.mock.calls.length]).toEqual([turned, 0]);
  app.setState({ isLogoUp: false });
  await Promise.resolve();
  expect(unlock).toHaveBeenCalledTimes(turned.length);
});

describe('the push service', () => {
  const own = 'ios_device';
  let end: () => void;
  afterEach(() => end());
  async function startWith(register: () => Promise<string>, tapped: PushMessage | null = null) {
    Object.assign(device, { uniqueId: async () => 'device', isEmulator: false, systemVersion: '18.0' });
    Object.assign(push, { isAvailable: true, register, atLaunch: async () => tapped });
    const world = appInCloud();
    await world.signIn('mum@plumgrove.test');
    await storage.setItem('zoaZariUUID', `${own}_old_token`);
    jest.spyOn(screen, 'onOrientation').mockReturnValue(() => undefined);
    end = startApp(world.app);
    await waitFor(() => expect(world.app.state.canInitNavigator).toBe(true));
    return world;
  }

  test('holds nobody up: the last token counts until it answers', async () => {
    const { app } = await startWith(() => new Promise(() => undefined));
    expect(app.state).toMatchObject({ deviceId: `${own}_old_token`, notificationToken: 'old_token' });
  });

  test('brings the message whose tap started the app: it is read at home', async () => {
    const message = { id: '1', title: 'Plums are ripe', body: 'Come and pick!', data: {} };
    const { app, alerts } = await startWith(() => new Promise(() => undefined), message);
    await new Promise(setImmediate);
    expect(alerts).toEqual([]);
    app.setState({ mainViewIsLoaded: true, currentScreen: 'KidHome' });
    await waitFor(() => expect(alerts).toMatchObject([{ title: 'Plums are ripe' }]));
  });

  test('gives a new token: the cloud hears of it when the home is up', async () => {
    const { app, cloud } = await startWith(async () => 'new');
    await waitFor(() => expect(app.state.deviceId).toBe(`${own}_new`));
    expect(await storage.getItem('zoaZariUUID')).toBe(`${own}_new`);
    expect(cloud.seen.map(({ path }) => path)).not.toContain('/user/get');
    app.setState({ mainViewIsLoaded: true, currentScreen: 'KidHome' });
    await waitFor(() =>
      expect(cloud.seen.find(({ path }) => path === '/user/get')?.fields).toMatchObject({
        device_id: `${own}_new`,
        apn_token: 'new',
      }),
    );
  });
});
