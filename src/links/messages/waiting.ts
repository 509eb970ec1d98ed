import type { PushMessage } from '../../platform/push.types';
import { storage } from '../../platform/storage';

/** Messages that came to an Android device while the app was not in front. */
export async function waitingMessages(): Promise<PushMessage[]> {
  try {
    const list = JSON.parse((await storage.getItem('notifs')) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
export const forgetWaiting = (): Promise<void> => storage.setItem('notifs', '[]');

let last: Promise<unknown> = Promise.resolve();
/** One after the other, so that two that come together are both kept. */
export function storeBackgroundNotification(message: PushMessage): Promise<unknown> {
  last = last
    .then(async () => storage.setItem('notifs', JSON.stringify([...(await waitingMessages()), message])))
    .catch(() => undefined);
  return last;
}
