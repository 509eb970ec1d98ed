import { ask, audience, type Caller, identity, type Reply } from './ask';
import { emptyAtFirst, rowsWith } from './reading';
import type { Id, LiveLessonRecord, MessageRecord, NewsRecord, Rows, YesNo } from './records';

/** The family's messages, a page at a time, and how many are unread. */
export const fetchMessages = (
  app: Caller,
  page: { offset?: number; limit?: number } = {},
): Promise<Reply<Rows<MessageRecord> & { unread: number }>> =>
  ask(
    app,
    'user',
    '/device/get_list',
    { ...identity(app), ...page, lang: app.state.language },
    { evenOffline: true },
  )
    .then(emptyAtFirst)
    .then(rowsWith('id'));

export const markMessageRead = (app: Caller, id: Id): Promise<Reply> =>
  ask(app, 'user', '/device/update_read', { ...identity(app), id, lang: app.state.language });

/** It is gone from the list for good. */
export const archiveMessage = (app: Caller, id: Id): Promise<Reply> =>
  ask(app, 'user', '/device/archive', { ...identity(app), id, lang: app.state.language });

/** Nothing is unread on this device. */
export const resetBadge = (app: Caller & { state: { notificationToken: string } }): Promise<Reply> =>
  ask(
    app,
    'user',
    '/device/reset_badge',
    { apn_token: app.state.notificationToken, checksum: '' },
    { evenOffline: true },
  );

const MOST_NEWS = 50;
/** The notices of all regions and pages. */
export function fetchNews(app: Caller): Promise<Reply<Rows<NewsRecord>>> {
  const order = { offset: 0, limit: MOST_NEWS, order: '', sort: '' };
  const fields = { ...identity(app), ...order, lang: app.state.language };
  // One desk writes them for everybody.
  return ask(app, 'resource', '/news/get_list', fields, { keysOf: 'hk' }).then(rowsWith('id', 'title'));
}

export const fetchLiveLessons = (app: Caller): Promise<Reply<Rows<LiveLessonRecord>>> =>
  ask(app, 'resource', '/event/get_list', { ...identity(app), start: '', end: '', ...audience(app) }).then(
    rowsWith('start', 'end', { third_party: ['meeting_id'] }),
  );

/** Does a parent watch along? */
export const logCompany = (app: Caller, is_join: YesNo): Promise<Reply> =>
  ask(app, 'resource', '/user_join_log/add', { ...identity(app), is_join });
