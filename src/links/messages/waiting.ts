import { createKept } from '../../app/kept';
import type { PushMessage } from '../../platform/push.types';

/** Messages that came to an Android device while the app was not in front. */
export const waitingMessages = createKept<PushMessage[]>('notifs', []);
