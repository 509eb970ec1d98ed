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

/** Messages that the app was told of, and that nobody has read yet: the system has no copy of them. */
export const waitingMessages = createKept<PushMessage[]>('notifs', [], (kept) => kept.map(read));
export const keepMessage = (message: PushMessage): Promise<void> =>
  waitingMessages.change((messages) => [...messages.filter(({ id }) => id !== message.id), message]);
