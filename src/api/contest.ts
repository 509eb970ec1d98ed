import { send } from '../platform/http';
import { type Caller, DONE, readReply } from './ask';
import { encodeForm } from './client';
import type { Id } from './records';

const HEADERS = { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' };
const hostOf = ({ state }: Caller): string => state.http + state.oldBaseUrl[state.region];

/** The time by the older web platform's clock, or by the device's own where that doesn't say. */
export async function fetchTime(app: Caller): Promise<Date> {
  const url = `${hostOf(app)}/api/thirdparty/server/time?app_id=DEVELOP`;
  const { text } = await send({ method: 'GET', url, headers: HEADERS });
  const { result, data } = readReply<{ time?: number | string }>(text);
  const time = new Date(result === DONE ? (data?.time ?? Number.NaN) : Number.NaN);
  return Number.isNaN(time.getTime()) ? new Date() : time;
}

/** Takes back what a family has entered; the work itself stays. */
export async function leaveContest(app: Caller, id: Id): Promise<boolean> {
  const accessToken = app.state.asyncStorage.familyToken ?? '';
  const { text } = await send({
    method: 'POST',
    url: `${hostOf(app)}/api/app/course/trek_new/join_campaign`,
    headers: HEADERS,
    body: encodeForm({ accessToken, id, is_campaign: 'N', checksum: '' }),
  });
  return readReply(text).result === DONE;
}
