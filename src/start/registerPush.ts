import type { App } from '../app/App';
import { textOf } from '../app/pack';
import { pause } from '../app/pause';
import { rulesOf } from '../app/routes';
import { restartRouting } from '../app/routing';
import { readText } from '../app/settingKeys';
import { startupStep } from '../app/startupStep';
import { waits } from '../app/waits';
import { resetBadgeNumber } from '../links/messages/badge';
import { getInitialNotification, getLocalNotification } from '../links/messages/intake';
import { storeBackgroundNotification } from '../links/messages/waiting';
import { device } from '../platform/device';
import { push } from '../platform/push';
import type { PushMessage } from '../platform/push.types';
import { storage } from '../platform/storage';

const isIos = device.os === 'ios';
type Reminder = 'cannotGetToken' | 'oldIOSNoNotification';

/** The device id with the push token behind it. */
const withToken = ({ state }: App, token: string) => {
  const deviceId = `${state.oldDeviceId.split('_').slice(0, 2).join('_')}_${token}`;
  return { deviceId, newDeviceId: deviceId, notificationToken: token };
};

/** The first step of every start. However it ends, the screens may come then. */
export async function initNotification(app: App): Promise<void> {
  app.setState({ startupTotal: isIos ? 9 : 10, startupDisplay: true });
  await startupStep(app, 'initNotification');
  const token = push.isAvailable ? await obtainToken(app) : undefined;
  if (token) app.setState(withToken(app, token));
  if (push.isAvailable) listen(app);
  void resetBadgeNumber(app);
}

async function obtainToken(app: App): Promise<string | undefined> {
  if (isIos && (device.isEmulator || Number.parseInt(device.systemVersion, 10) < 10)) {
    await remind(app, 'oldIOSNoNotification');
    return undefined;
  }
  // A refused permission may bring neither a token nor an error.
  const token = await Promise.race([push.register().catch(() => ''), pause(waits.pushGivesUp)]);
  if (token === '') await remind(app, 'cannotGetToken');
  else if (token) await pause(waits.pushTokenSettled);
  return token || undefined;
}

/** Says once that no messages will come; a family that doesn't want to hear it again isn't told again. */
async function remind(app: App, reason: Reminder): Promise<void> {
  if ((await readText('ZOAZariNoAPNRemind')) !== null)
    return isIos ? pause(waits.pushTokenSettled) : undefined;
  const say = (key: 'message' | 'iGotIt' | 'noAPNRemind' | Reminder) =>
    textOf(app._langPack, app.state.language, key);
  const isEnough = await new Promise<boolean>((answer) =>
    app._alert(say('message'), say(reason), [
      { text: say('iGotIt'), onPress: () => answer(false) },
      { text: say('noAPNRemind'), onPress: () => answer(true) },
    ]),
  );
  await pause(waits.pushTokenSettled);
  if (isEnough) await storage.setItem('ZOAZariNoAPNRemind', 'TRUE').catch(() => undefined);
}

/** These stay for as long as the app runs. */
function listen(app: App): void {
  push.onMessage((message) => {
    void resetBadgeNumber(app);
    if (!isIos && app.state.appState !== 'active') void storeBackgroundNotification(message);
    else getLocalNotification(app, message);
  });
  push.onOpened((message) => holdBack(app, message));
  void push
    .atLaunch()
    .catch(() => null)
    .then((message) => holdBack(app, message));
  if (!isIos) push.onNewToken((token) => offerRestart(app, token));
}

/** A message that was tapped opens at once where a home is up; else it waits for one. */
function holdBack(app: App, remoteMessage: PushMessage | null): void {
  void resetBadgeNumber(app);
  const awaitInitedNotif = () => {
    app.put({ awaitInitedNotif: undefined });
    getInitialNotification(app, remoteMessage);
  };
  if (remoteMessage && app.state.mainViewIsLoaded) awaitInitedNotif();
  else app.put({ awaitInitedNotif });
}

function offerRestart(app: App, token: string): void {
  if (!app.state.asyncStorage.familyToken || rulesOf(app.state.currentScreen).isSignIn) return;
  const text =
    'The Firebase Cloud Messaging Token of your device has been refreshed by Google Inc.. In order for the app to receive notification properly, the app will be restarted for this change to become effective.';
  const onPress = () => app.setState(withToken(app, token), () => restartRouting(app));
  app._alert('Message', text, [{ text: 'I Got It', onPress }]);
}
