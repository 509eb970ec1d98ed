import { createKept } from '../../app/kept';
import type { PushMessage } from '../../platform/push.types';

/** As versions before this one have kept them. */
interface Earlier extends Partial<PushMessage> {
  messageId?: string;
  notification?: { title?: string; body?: string };
}
const read = ({ messageId = '', notification, ...message }: Earlier): PushMessage => ({
  id: messageId,
  data: {},
  ...notification,
  ...message,
});

/** Messages that an Android device told the app of while it was not in front. */
export const waitingMessages = createKept<PushMessage[]>('notifs', [], (kept) => kept.map(read));
