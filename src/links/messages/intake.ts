import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { refreshLiveLessons, setMessageRead } from '../../app/unread';
import { isChildAlone } from '../../grownUps/sides';
import { device } from '../../platform/device';
import { push } from '../../platform/push';
import type { PushMessage } from '../../platform/push.types';
import { handleUrlScheme } from '../messageLinks';
import { clearTray } from './badge';
import { buildNotificationLink } from './notificationLink';
import { forgetWaiting, waitingMessages } from './waiting';

const isIos = device.os === 'ios';
/** Messages taken in this run; none is asked about twice. */
const takenBy = new WeakMap<App, string[]>();
function taken(app: App): string[] {
  const ids = takenBy.get(app) ?? [];
  takenBy.set(app, ids);
  return ids;
}

/** A message whose alert is a bare text still gets a title, and one without words a neutral line. */
function worded(app: App, message: PushMessage): PushMessage & { title: string; body: string } {
  const say = (key: 'pushNotification' | 'emptyNotification') =>
    textOf(app._langPack, app.state.language, key);
  return {
    ...message,
    title: message.title ?? say('pushNotification'),
    body: message.body ?? say('emptyNotification'),
  };
}

function showNotice(app: App, message: PushMessage, counter: string, onRead: () => void): void {
  const { title, body, data } = worded(app, message);
  const onPress = () => {
    void setMessageRead(app, data.message_id ?? '');
    onRead();
  };
  app._alert(title, body + counter, [{ text: textOf(app._langPack, app.state.language, 'iGotIt'), onPress }]);
}

function follow(app: App, url: string): void {
  if (url.startsWith('zoakids://meeting')) void refreshLiveLessons(app);
  handleUrlScheme(app, { url });
}

/** A notice is read, a link is followed. */
function present(app: App, message: PushMessage): void {
  const url = buildNotificationLink(worded(app, message));
  if (url) return follow(app, url);
  showNotice(app, message, '', () => {
    app.put({ apnAlertIsShown: false });
    void getDeliveredNotification(app);
  });
}

/** A message that comes while the app runs. */
export function getLocalNotification(app: App, message: PushMessage): void {
  const list = taken(app);
  if (list.includes(message.id)) {
    if (!isIos) void getDeliveredNotification(app);
    return;
  }
  list.push(message.id);
  if (isIos && app.state.apnAlertIsShown) return;
  if (isIos) app.put({ apnAlertIsShown: true });
  present(app, message);
}

/** The message whose tap opened the app. */
export function getInitialNotification(app: App, message: PushMessage | null): void {
  if (!message) return void getDeliveredNotification(app);
  if (app.state.apnAlertIsShown) return;
  app.put({ apnAlertIsShown: true });
  present(app, message);
}

/** Goes through what waits, one after the other, and stops at the first that leads somewhere. */
export async function getDeliveredNotification(app: App): Promise<void> {
  // Messages don't disturb it.
  if (isChildAlone(app)) return;
  const messages = await (isIos ? push.delivered() : waitingMessages()).catch((): PushMessage[] => []);
  if (messages.length === 0) return clearTray();
  if (isIos) {
    if (app.state.apnAlertIsShown) return;
    app.put({ apnAlertIsShown: true });
  }
  walk(app, messages, 0);
}

function walk(app: App, messages: PushMessage[], place: number): void {
  const message = messages[place];
  if (!message) {
    if (isIos) app.put({ apnAlertIsShown: false });
    return void (isIos ? clearTray() : forgetWaiting().catch(() => undefined));
  }
  const next = () => walk(app, messages, place + 1);
  if (taken(app).includes(message.id)) return next();
  taken(app).push(message.id);
  const url = buildNotificationLink(worded(app, message));
  if (url) handleUrlScheme(app, { url });
  else showNotice(app, message, `\n\n(${place + 1}/${messages.length})`, next);
}
