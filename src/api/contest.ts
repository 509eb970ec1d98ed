import { askOldPlatform, type Caller, DONE } from './ask';
import type { Id } from './records';

/** Takes back what a family has entered; the work itself stays. */
export async function leaveContest(app: Caller, id: Id): Promise<boolean> {
  const accessToken = app.state.asyncStorage.familyToken ?? '';
  const entry = { accessToken, id, is_campaign: 'N', checksum: '' };
  const { result } = await askOldPlatform(app, 'app/course/trek_new/join_campaign', entry);
  return result === DONE;
}
