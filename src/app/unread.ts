import { DONE, type Reply } from '../api/ask';
import { fetchLiveLessons, fetchMessages, markMessageRead } from '../api/messages';
import type { Id } from '../api/records';
import type { App } from './App';
import { cloudDay, cloudTime } from './dates';
import { arrangeLessons, countUpcoming } from './lessons';

/** The live lessons, for the menus and for whoever lists them; without an answer those known before stay. */
export async function refreshLiveLessons(app: App): Promise<Reply> {
  const reply = await fetchLiveLessons(app);
  const { rows } = reply.data;
  if (reply.result === DONE)
    app.setState({
      liveLessons: arrangeLessons(rows, cloudTime()),
      realTimeLessonBadge: countUpcoming(rows, cloudDay()),
    });
  return reply;
}

/** How many messages are unread. */
export async function refreshMessageBadge(app: App): Promise<void> {
  const { result, data } = await fetchMessages(app);
  app.setState({ messageBadge: result === DONE && data.total > 0 ? Number(data.unread) : 0 });
}

/** Tells the cloud; the count follows. */
export async function setMessageRead(app: App, messageId: Id): Promise<void> {
  if ((await markMessageRead(app, messageId)).result === DONE) await refreshMessageBadge(app);
}
