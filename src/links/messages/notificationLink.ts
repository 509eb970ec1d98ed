import type { PushMessage, PushPayload } from '../../platform/push.types';

export type LinkKind = 'course' | 'resource' | 'courseresource' | 'meeting';
/** What a message opens, for whom, and what it says. */
export interface NotificationLink {
  kind: LinkKind;
  id: string;
  userId: string;
  title: string;
  body: string;
  /** Name of the course, resource or lesson. */
  kindTitle: string;
  messageId: string;
}

/** The first that the message names; a message for nobody, or about nothing, opens nothing. */
function kindOf({ course_id, res_id, meeting_id, user_id }: PushPayload): LinkKind | undefined {
  if (user_id === undefined) return undefined;
  if (course_id !== undefined) return res_id === undefined ? 'course' : 'courseresource';
  if (res_id !== undefined) return 'resource';
  return meeting_id === undefined ? undefined : 'meeting';
}

/** The link inside the app that a message stands for; none for a plain notice. Its order of parameters is fixed. */
export function buildNotificationLink({ title, body, data }: PushMessage): string | undefined {
  const kind = kindOf(data);
  if (!kind) return undefined;
  const ids = {
    course: data.course_id,
    resource: data.res_id,
    courseresource: [data.course_id, data.res_id, data.res_type].join('_'),
    meeting: data.meeting_id,
  };
  const names = {
    course: data.course_name,
    resource: data.res_name,
    courseresource: data.res_name,
    meeting: data.meeting_title,
  };
  const parameters = [
    ['region', 'hk'],
    [`${kind}_id`, ids[kind]],
    ['user_id', data.user_id],
    ['title', title],
    ['body', body],
    [`${kind}_title`, names[kind]],
    [`${kind}_datetime`, kind === 'meeting' ? data.meeting_datetime : 'xxx'],
    ['message_id', data.message_id],
  ];
  return `zoakids://${kind}?${parameters.map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
}

/** Links from outside may come without encoding. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Reads the parameters by their position; the names before "=" don't count. */
export function readNotificationLink(url: string): NotificationLink | undefined {
  const [, kind, query = ''] =
    /^zoakids:\/\/(course|resource|courseresource|meeting)\?(.*)$/i.exec(url) ?? [];
  const values = query.split('&').map((piece) => decoded(piece.slice(piece.indexOf('=') + 1)));
  if (!kind || values.length < 3) return undefined;
  const [, id = '', userId = '', title = '', body = '', kindTitle = '', , messageId = ''] = values;
  return { kind: kind.toLowerCase() as LinkKind, id, userId, title, body, kindTitle, messageId };
}
