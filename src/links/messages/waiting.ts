import { createKept } from '../../app/kept';
import type { PushMessage } from '../../platform/push.types';

/** Messages that an Android device told the app of while it was not in front. */
export const waitingMessages = createKept<PushMessage[]>('notifs', []);
