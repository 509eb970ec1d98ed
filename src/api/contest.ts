import { send } from '../platform/http';
import { type Caller, DONE, readReply } from './ask';
import { encodeForm } from './client';
import type { Id } from './records';

const HEADERS = { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' };
const hostOf = ({ state }: Caller): string => state.http + state.oldBaseUrl[state.region];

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
