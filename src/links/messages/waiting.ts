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

let last: Promise<unknown> = Promise.resolve();
/** One change after the other, so that none undoes another. */
function change(how: (messages: PushMessage[]) => PushMessage[]): Promise<unknown> {
  last = last
    .then(async () => storage.setItem('notifs', JSON.stringify(how(await waitingMessages()))))
    .catch(() => undefined);
  return last;
}
export const storeBackgroundNotification = (message: PushMessage): Promise<unknown> =>
  change((messages) => [...messages, message]);
export const forgetMessages = (ids: ReadonlySet<string>): Promise<unknown> =>
  change((messages) => messages.filter(({ id }) => !ids.has(id)));
