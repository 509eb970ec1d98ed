import * as Notifications from 'expo-notifications';
import type { Push, PushMessage, PushPayload } from './push.types';

/** On Apple devices a message's own fields stand beside those of the system. */
const fieldsOf = ({ trigger, content }: Notifications.NotificationRequest): PushPayload => ({
  ...(trigger && 'payload' in trigger && trigger.payload),
  ...content.data,
});
const read = ({ request }: Notifications.Notification): PushMessage => {
  const { title, body } = request.content;
  return {
    id: request.identifier,
    title: title ?? undefined,
    body: body ?? undefined,
    data: fieldsOf(request),
    isPartial: !title && !body,
  };
};
/** Android's own service lays messages into the tray with their words alone, and uses their names again. */
const FROM_SERVICE = 'expo-notifications://foreign_notifications';
const readTray = (notification: Notifications.Notification): PushMessage => {
  const { identifier: inTray } = notification.request;
  const message = { ...read(notification), inTray };
  return inTray.startsWith(FROM_SERVICE)
    ? { ...message, id: `${inTray} ${notification.date}`, data: {}, isPartial: true }
    : message;
};
const ending = (subscription: { remove(): void }) => () => subscription.remove();

/** The push service of the system. Merely loading it ends the app where there is none. */
export const messaging: Push = {
  isAvailable: true,
  async register() {
    await Notifications.requestPermissionsAsync();
    return String((await Notifications.getDevicePushTokenAsync()).data);
  },
  onNewToken: (take) => ending(Notifications.addPushTokenListener(({ data }) => take(String(data)))),
  onMessage: (take) =>
    ending(Notifications.addNotificationReceivedListener((message) => take(read(message)))),
  onOpened: (take) =>
    ending(
      Notifications.addNotificationResponseReceivedListener(({ notification }) => {
        // It counts as the one at the launch from now on.
        Notifications.clearLastNotificationResponse();
        take(read(notification));
      }),
    ),
  async atLaunch() {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response ? read(response.notification) : null;
  },
  // Android lays one without words over several that it folds together.
  delivered: async () =>
    (await Notifications.getPresentedNotificationsAsync())
      .map(readTray)
      .filter(({ title, body }) => title || body),
  clear: (inTray) => Notifications.dismissNotificationAsync(inTray),
  async clearDelivered() {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.setBadgeCountAsync(0);
  },
  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
};
