import { AppState as System } from 'react-native';
import type { App } from '../app/App';
import { catchUpWithFamily } from '../app/members/refreshFamily';
import { firstScreenIsUp } from '../app/moments';
import { pause } from '../app/pause';
import { dealWithAndroidPermission } from '../app/permissions';
import { rulesOf } from '../app/routes';
import { followOtherWindows } from '../app/session';
import { PARENTAL_SETTINGS, readSettings } from '../app/settingKeys';
import { keepUpToDate, tellNewDays } from '../app/standing';
import { refreshLiveLessons } from '../app/unread';
import { isSignedIn, type UserKind, userKindOf } from '../app/users';
import { waits } from '../app/waits';
import { takeLaunchLink, takeLink } from '../links/incoming';
import { getDeliveredNotification } from '../links/messages/intake';
import { startSending } from '../outbox/send';
import { findLostTake } from '../outbox/takes';
import { device } from '../platform/device';
import { links } from '../platform/links';
import { onNetworkChange } from '../platform/network';
import { ownerCheck } from '../platform/ownerCheck';
import { screen } from '../platform/screen';
import { setStatusBar } from '../platform/statusBar';
import { keepPictures } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { setRegionLang } from './region';
import { initNotification, lastToken, takeMessages } from './registerPush';

/** Its bar comes back with dark letters on white. */
const turned = (name: string): void => {
  if (name.includes('PORTRAIT')) setStatusBar({ color: '#FFFFFF' });
};

/** What the device tells of itself, and what it keeps for the grown-ups. */
async function identify(app: App): Promise<void> {
  // A UUID loses its dashes.
  const id = (await device.uniqueId()).replace(/["-]/g, '');
  const deviceId = `${device.os}_${id}`;
  const [settings, token, orientation, canOpenZOAFamily, laSupported] = await Promise.all([
    readSettings(PARENTAL_SETTINGS),
    lastToken(deviceId),
    screen.orientation(),
    links.canOpen('zoafamily://nothing'),
    ownerCheck.isSupported().catch(() => false),
  ]);
  app.put({
    ...settings,
    deviceId,
    oldDeviceId: deviceId,
    notificationToken: app.state.notificationToken + id,
    ...token,
    orientation: orientation.includes('LANDSCAPE') ? 'landscape' : 'portrait',
    canOpenZOAFamily,
    laSupported,
  });
}

/** One question of the system after the other, beside the start. */
async function askDevice(app: App): Promise<void> {
  if (device.os === 'android') await dealWithAndroidPermission();
  await initNotification(app);
}

/** What says that something didn't load can't be fetched then. */
async function prepareForOutage(app: App): Promise<void> {
  await firstScreenIsUp(app);
  await pause(waits.prepareForOutage);
  keepPictures([pictures.offline, pictures.nothingHere] as number[]);
}

const isAtHome = ({ state }: App): boolean =>
  isSignedIn(state.asyncStorage) && !rulesOf(state.currentScreen).isSignIn;

/** From the first frame to the first route. Returns how to end what it began. */
export function startApp(app: App): () => void {
  const endings = [
    screen.onOrientation(turned),
    onNetworkChange((isNetworkConnected) => {
      if (isNetworkConnected !== app.state.isNetworkConnected) app.setState({ isNetworkConnected });
    }),
    links.onLink((url) => takeLink(app, url)),
    startSending(app),
    tellNewDays(app),
  ];
  let isOver = false;
  const subscription = System.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background' || state === 'inactive') onAppStateChange(app, state);
  });
  // The system may start the app unseen.
  if (System.currentState === 'background') app.put({ appState: 'background' });
  if (device.os === 'android') screen.hideSplash();
  void Promise.all([identify(app), setRegionLang(app)]).then(async () => {
    if (isOver) return;
    // Names and faces show everywhere. In which language they are told is known from here on.
    endings.push(
      keepUpToDate({ app, isOnTop: () => isAtHome(app) }, undefined, () => catchUpWithFamily(app)),
      takeMessages(app),
    );
    app.setState({ canInitNavigator: true, currentScreen: 'Router' });
    void askDevice(app);
    const link = await links.atLaunch().catch(() => null);
    if (link) takeLaunchLink(app, link);
  });
  followOtherWindows(app);
  void findLostTake();
  void prepareForOutage(app);
  return () => {
    isOver = true;
    subscription.remove();
    for (const end of endings) end();
    // Android may open another app in the same process: what still runs of this one asks nobody.
    app._alert = () => undefined;
  };
}

const HAVE_LIVE_LESSONS: UserKind[] = ['parentWithLessons', 'pupil', 'pupilWithLessons'];

/** Back from another app: what has come in the meantime? */
function onAppStateChange(app: App, appState: 'active' | 'background' | 'inactive'): void {
  const before = app.state.appState;
  app.setState({ appState });
  if (!app.state.canInitNavigator || before !== 'background' || appState !== 'active') return;
  const { currentScreen, asyncStorage } = app.state;
  // Somebody may be back from the app that keeps the passwords: what is typed stays.
  if (rulesOf(currentScreen).isSignIn) return;
  void getDeliveredNotification(app);
  if (HAVE_LIVE_LESSONS.includes(userKindOf(asyncStorage))) void refreshLiveLessons(app);
}
