/*
 * Asks the older platform for its time with a plain GET that carries no timestamp or signature, so
 * a wrong device clock doesn't spoil the question.
 */
import { send } from '../platform/http';
import { type Caller, DONE, readReply } from './ask';

/** The time by the cloud's clock, in milliseconds; nothing where it doesn't say. */
export async function fetchCloudTime({ state }: Caller): Promise<number | undefined> {
  const { text } = await send({
    method: 'GET',
    url: `${state.http}${state.oldBaseUrl[state.region]}/api/thirdparty/server/time?app_id=DEVELOP`,
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  const { result, data } = readReply<{ time?: number | string }>(text);
  // A failed result, a missing time and an unreadable one all become NaN, hence undefined.
  const time = new Date(result === DONE ? (data?.time ?? Number.NaN) : Number.NaN).getTime();
  return Number.isNaN(time) ? undefined : time;
}
