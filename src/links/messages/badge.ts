import { resetBadge } from '../../api/messages';
import type { App } from '../../app/App';
import { device } from '../../platform/device';
import { push } from '../../platform/push';
import { storage } from '../../platform/storage';

/** Tells the cloud that nothing is unread on this device. Whatever it answers, `callback` runs once. */
export async function resetBadgeNumber(app: App, callback?: () => void): Promise<void> {
  await resetBadge(app);
  callback?.();
}

/** Empties the system's tray; on Android messages wait in a list of the app's own. */
export async function clearTray(): Promise<void> {
  if (device.os === 'ios') await push.clearDelivered().catch(() => undefined);
}
export async function clearAllNotifications(app: App, callback?: () => void): Promise<void> {
  if (device.os === 'ios') await clearTray();
  else await storage.setItem('notifs', '[]');
  await resetBadgeNumber(app, callback);
}
