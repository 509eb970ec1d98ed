import * as Notifications from 'expo-notifications';
import { links } from './links';
import type { Push, PushMessage, PushPayload } from './push.types';

/** On Apple devices a message's own fields stand beside those of the system. */
const fieldsOf = ({ trigger, content }: Notifications.NotificationRequest): PushPayload => ({
  ...(trigger && 'payload' in trigger && trigger.payload),
  ...content.data,
});
const read = ({ request }: Notifications.Notification): PushMessage => ({
  id: request.identifier,
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: fieldsOf(request),
});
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
      Notifications.addNotificationResponseReceivedListener(({ notification }) => take(read(notification))),
    ),
  async atLaunch() {
    const response = Notifications.getLastNotificationResponse();
    return response ? read(response.notification) : null;
  },
  // Android lays one without words over several that it folds together.
  delivered: async () =>
    (await Notifications.getPresentedNotificationsAsync())
      .map(read)
      .filter(({ title, body }) => title || body),
  async clearDelivered() {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.setBadgeCountAsync(0);
  },
  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
  openSettings: () => links.openAppSettings(),
};
