import { fetchAccount } from '../api/account';
import { resetBadge } from '../api/messages';
import type { App } from '../app/App';
import { homeIsUp } from '../app/moments';
import { readText } from '../app/settingKeys';
import type { AppState } from '../app/state';
import { askPerson } from '../app/talk';
import { getInitialNotification, getLocalNotification } from '../links/messages/intake';
import { keepMessage } from '../links/messages/waiting';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { storage } from '../platform/storage';
import { pushTexts } from './pushTexts';

const isIos = device.os === 'ios';
type Reminder = 'cannotGetToken' | 'oldIOSNoNotification';

/** Who the device is to the cloud: its own id, with the push token behind it. */
const withToken = (oldDeviceId: string, token: string) => ({
  deviceId: `${oldDeviceId}_${token}`,
  notificationToken: token,
});
/** The token of the last start, which is nearly always the one that comes. */
export async function lastToken(oldDeviceId: string): Promise<Partial<AppState>> {
  const [before, token] = (await readText('zoaZariUUID'))?.split(`${oldDeviceId}_`) ?? [];
  return before === '' && token ? withToken(oldDeviceId, token) : {};
}

/** Messages reach the device from now on. Nothing waits for the push service, which may take long or never answer. */
export async function initNotification(app: App): Promise<void> {
  if (!push.isAvailable) return;
  void resetBadge(app);
  if (isIos && (device.isEmulator || Number.parseInt(device.systemVersion, 10) < 10))
    return remind(app, 'oldIOSNoNotification');
  const token = await push.register().catch(() => '');
  if (token) await takeToken(app, token);
  else if (app.state.deviceId === app.state.oldDeviceId) await remind(app, 'cannotGetToken');
}

/** Another one than before: the cloud sends the messages of whoever is signed in there from now on. */
async function takeToken(app: App, token: string): Promise<void> {
  if (token === app.state.notificationToken) return;
  app.setState(withToken(app.state.oldDeviceId, token));
  await storage.setItem('zoaZariUUID', app.state.deviceId);
  await homeIsUp(app);
  const { familyToken } = app.state.asyncStorage;
  if (familyToken) await fetchAccount(app, familyToken);
}

/** Says once that no messages will come; a family that doesn't want to hear it again isn't told again. */
async function remind(app: App, reason: Reminder): Promise<void> {
  if ((await readText('ZOAZariNoAPNRemind')) !== null) return;
  await homeIsUp(app);
  if ((await askPerson(app, pushTexts, reason, ['iGotIt', 'noRemind'])) === 'noRemind')
    await storage.setItem('ZOAZariNoAPNRemind', 'TRUE');
}

/** Android may end the app's window and keep its process: what comes until it is opened again is kept for that. */
let stopKeeping = (): void => undefined;
/** Whatever comes waits by itself until somebody can read it. Returns how to end that. */
export function takeMessages(app: App): () => void {
  if (!push.isAvailable) return () => undefined;
  stopKeeping();
  const endings = [
    push.onMessage((message) => {
      void resetBadge(app);
      if (!isIos && app.state.appState !== 'active') void keepMessage(message);
      else getLocalNotification(app, message);
    }),
    push.onOpened((message) => {
      void resetBadge(app);
      getLocalNotification(app, message);
    }),
    push.onNewToken((token) => void takeToken(app, token)),
  ];
  void push
    .atLaunch()
    .catch(() => null)
    .then((message) => getInitialNotification(app, message));
  return () => {
    for (const end of endings) end();
    stopKeeping = push.onMessage((message) => void keepMessage(message));
  };
}
