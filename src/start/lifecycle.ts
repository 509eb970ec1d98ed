import { AppState as System } from 'react-native';
import type { App } from '../app/App';
import { rulesOf } from '../app/routes';
import { PARENTAL_SETTINGS, readPlace, readSettings, readText } from '../app/settingKeys';
import { refreshLiveLessons } from '../app/unread';
import { pickUserType } from '../app/users';
import { takeLaunchLink, takeLink } from '../links/incoming';
import { clearAllNotifications } from '../links/messages/badge';
import { getDeliveredNotification } from '../links/messages/intake';
import { startSending } from '../outbox/send';
import { findLostTake } from '../outbox/takes';
import { device } from '../platform/device';
import { links } from '../platform/links';
import { onNetworkChange } from '../platform/network';
import { ownerCheck } from '../platform/ownerCheck';
import { screen } from '../platform/screen';
import { setStatusBar } from '../platform/statusBar';
import { openStart } from './open';

/** Across, the picture has the whole screen. */
function turned(name: string): void {
  const isPortrait = name.includes('PORTRAIT');
  if (!isPortrait && !name.includes('LANDSCAPE')) return;
  screen.setImmersive(!isPortrait);
  setStatusBar({ hidden: !isPortrait, color: '#FFFFFF' });
}

async function prepare(app: App): Promise<void> {
  const orientation = (await screen.orientation()).split('-')[0]?.toLowerCase();
  app.setState({
    ...defined(await readPlace()),
    orientation: orientation === 'landscape' ? 'landscape' : 'portrait',
  });
  app.put({ laSupported: await ownerCheck.isSupported().catch(() => false) });
}

/** A UUID loses its dashes. */
async function readDeviceId(): Promise<string> {
  return (await device.uniqueId()).replace(/["-]/g, '');
}

async function identify(app: App): Promise<void> {
  const id = await readDeviceId();
  const deviceId = `${device.os}_${id}`;
  app.setState({
    ...(await readSettings(PARENTAL_SETTINGS)),
    deviceId,
    oldDeviceId: deviceId,
    newDeviceId: deviceId,
    notificationToken: app.state.notificationToken + id,
    canOpenZOAFamily: await links.canOpen('zoafamily://nothing'),
    parentalPasscode1: (await readText('zoaZariParentalPasscode')) || undefined,
  });
}

/** From the first frame to the first route. Returns how to end what it began. */
export function startApp(app: App): () => void {
  const endings = [
    screen.onOrientation(turned),
    onNetworkChange((isNetworkConnected) => {
      if (isNetworkConnected !== app.state.isNetworkConnected) app.setState({ isNetworkConnected });
    }),
    links.onLink((url) => takeLink(app, url)),
    startSending(app),
  ];
  const subscription = System.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background' || state === 'inactive') onAppStateChange(app, state);
  });
  const prepared = prepare(app);
  void prepared.then(async () => {
    const link = await links.atLaunch().catch(() => null);
    if (link) takeLaunchLink(app, link);
  });
  void Promise.all([prepared, identify(app)]).then(() => openStart(app));
  void findLostTake();
  return () => {
    subscription.remove();
    for (const end of endings) end();
    void clearAllNotifications(app);
  };
}

/** Back from another app: what has come in the meantime? */
export function onAppStateChange(app: App, appState: 'active' | 'background' | 'inactive'): void {
  const before = app.state.appState;
  app.setState({ appState });
  if (!app.state.canInitNavigator || before !== 'background' || appState !== 'active') return;
  const { currentScreen, asyncStorage } = app.state;
  // Somebody may be back from the app that keeps the passwords: what is typed stays.
  if (rulesOf(currentScreen).isSignIn) return;
  void getDeliveredNotification(app);
  if ([2, 3].includes(pickUserType(asyncStorage))) void refreshLiveLessons(app);
}

const defined = <T extends object>(fields: T): Partial<T> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<T>;
