import { resetBadge } from '../../api/messages';
import type { App } from '../../app/App';
import { device } from '../../platform/device';
import { push } from '../../platform/push';
import { waitingMessages } from './waiting';

/** Empties the system's tray; on Android messages wait in a list of the app's own. */
export async function clearTray(): Promise<void> {
  if (device.os === 'ios') await push.clearDelivered().catch(() => undefined);
}
export async function clearAllNotifications(app: App): Promise<void> {
  await (device.os === 'ios' ? clearTray() : waitingMessages.change(() => []));
  await resetBadge(app);
}
