import type { Id, MessageRecord } from '../../api/records';
import type { PushMessage, PushPayload } from '../../platform/push.types';

export type MessageSubject = 'course' | 'resource' | 'courseresource' | 'meeting';

/** What a message leads to: the first that it names. One for nobody, or about nothing, is a plain notice. */
export function subjectOf({
  course_id,
  res_id,
  meeting_id,
  user_id,
}: PushPayload): MessageSubject | undefined {
  if (user_id === undefined) return undefined;
  if (course_id !== undefined) return res_id === undefined ? 'course' : 'courseresource';
  if (res_id !== undefined) return 'resource';
  return meeting_id === undefined ? undefined : 'meeting';
}

/** Where a message of the cloud's list leads, as a push message says it. */
export function payloadOf({ id, data }: MessageRecord, reader: Id = ''): PushPayload {
  const { type, course_id, res_id, res_type, res_name } = data ?? {};
  const whose = { message_id: `${id}`, user_id: `${reader}` };
  if (type === 'ZOOM') return { ...whose, meeting_id: '' };
  if ((type !== 'PROJECT' && type !== 'EVAL') || !res_id) return whose;
  const resource = { res_id: `${res_id}`, res_type, res_name: res_name ?? undefined };
  return { ...whose, ...resource, course_id: `${course_id ?? ''}` };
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
