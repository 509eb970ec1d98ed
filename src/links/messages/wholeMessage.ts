import { DONE } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { fetchMessages } from '../../api/messages';
import type { MessageRecord } from '../../api/records';
import type { App } from '../../app/App';
import type { PushMessage } from '../../platform/push.types';
import { payloadOf } from './about';

/** What waits in a tray isn't older. */
const LATEST = { offset: 0, limit: 50 };
/** Lines break elsewhere in a tray. */
const plain = (text?: string | null): string => (text ?? '').replace(/\\r|\\n|\s/g, '');

/** Where the system keeps a part of a message to itself, the cloud's list knows it. */
export async function wholeMessage(app: App, message: PushMessage): Promise<PushMessage> {
  if (!message.isPartial) return message;
  const { title, body, data } = message;
  const isIt = (one: MessageRecord): boolean =>
    data.message_id
      ? isSameId(one.id, data.message_id)
      : plain(one.title) === plain(title) && plain(one.msg) === plain(body);
  const { result, data: list } = await fetchMessages(app, LATEST);
  const found = result === DONE && list.rows.find(isIt);
  if (!found) return message;
  return {
    ...message,
    title: title ?? found.title ?? undefined,
    body: body ?? found.msg?.replace(/\\r\\n/g, '\n'),
    data: { ...payloadOf(found, app.state.asyncStorage.id), ...data },
  };
}
