import { send } from '../platform/http';
import { DONE, readReply } from './ask';

/** The time by the older web platform's clock, or by the device's own where that doesn't say. */
export async function fetchTime(base: string): Promise<Date> {
  if (!base) return new Date();
  const { text } = await send({
    method: 'GET',
    url: `${base}/api/thirdparty/server/time?app_id=DEVELOP`,
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  const { result, data } = readReply<{ time?: number | string }>(text);
  const time = new Date(result === DONE ? (data?.time ?? Number.NaN) : Number.NaN);
  return Number.isNaN(time.getTime()) ? new Date() : time;
}
