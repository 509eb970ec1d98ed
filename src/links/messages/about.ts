import type { PushMessage, PushPayload } from '../../platform/push.types';

export type Subject = 'course' | 'resource' | 'courseresource' | 'meeting';

/** What a message leads to: the first that it names. One for nobody, or about nothing, is a plain notice. */
export function subjectOf({ course_id, res_id, meeting_id, user_id }: PushPayload): Subject | undefined {
  if (user_id === undefined) return undefined;
  if (course_id !== undefined) return res_id === undefined ? 'course' : 'courseresource';
  if (res_id !== undefined) return 'resource';
  return meeting_id === undefined ? undefined : 'meeting';
}

/** Some come without encoding. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The message in a link to a live lesson. Its parameters count by their places, whatever they are called. */
export function readMeetingLink(url: string): PushMessage | undefined {
  const [, query = ''] = /^zoakids:\/\/meeting\?(.*)$/i.exec(url) ?? [];
  const values = query.split('&').map((piece) => decoded(piece.slice(piece.indexOf('=') + 1)));
  if (values.length < 3) return undefined;
  const [, meeting_id, user_id, title = '', body = '', , , message_id] = values;
  return { id: url, title, body, data: { meeting_id, user_id, message_id } };
}
