import { DONE, NO_ANSWER, type Reply } from '../api/ask';
import { isSameId } from '../api/ids';
import { fetchLiveLessons, fetchMessages, markMessageRead } from '../api/messages';
import type { Id, MessageRecord } from '../api/records';
import type { App } from './App';
import { askAgain } from './askAgain';
import { cloudDay } from './dates';
import { createDeeds } from './deeds';
import { sameMember } from './errand';
import { arrangeLessons, countUpcoming } from './lessons';

/** The live lessons, for the menus and for whoever lists them; without an answer those known before stay. */
export async function refreshLiveLessons(app: App): Promise<Reply> {
  const reply = await fetchLiveLessons(app);
  const { rows } = reply.data;
  if (reply.result === DONE)
    app.setState({
      liveLessons: arrangeLessons(rows, cloudDay()),
      realTimeLessonBadge: countUpcoming(rows, cloudDay()),
    });
  return reply;
}

/** What is done to the messages while somebody looks at them. */
export const messageDeeds = createDeeds<MessageRecord[]>();

/** The smallest page tells it, too. */
const askForCount = (app: App) => fetchMessages(app, { offset: 0, limit: 1 });
/** How many messages are unread; without an answer it is as many as before. */
export async function refreshMessageBadge(app: App, asked = askForCount(app)): Promise<void> {
  const { result, data } = await asked;
  if (result === DONE) app.setState({ messageBadge: data.total > 0 ? Number(data.unread) : 0 });
}

/** The same after something was done to them. */
export const recountMessages = (app: App): Promise<void> =>
  refreshMessageBadge(
    app,
    askAgain(() => askForCount(app), sameMember(app)),
  );

/** Tells the cloud; the count follows. */
export async function setMessageRead(app: App, messageId: Id): Promise<void> {
  const { result } = await markMessageRead(app, messageId);
  const read = (one: MessageRecord): MessageRecord =>
    isSameId(one.id, messageId) ? { ...one, data: { ...one.data, is_read: 'Y' } } : one;
  if (result === DONE) messageDeeds.add((all) => all.map(read));
  // Without an answer it may have been done.
  if (result === DONE || result === NO_ANSWER) await recountMessages(app);
}
