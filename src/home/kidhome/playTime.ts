import type { App } from '../../app/App';
import { remainderKey } from '../../app/playTimer';
import { readText } from '../../app/settingKeys';
import { storage } from '../../platform/storage';
import { askUser } from '../alerts';

const MINUTE = 60_000;

/** With a parent time doesn't count; a child alone goes on with what is left of the day's. */
export async function resumePlayTime(app: App): Promise<void> {
  app._stopTimer();
  const { isNewMode, isParent, timeSetting, hasRemindedTimeSetting } = app.state;
  if (!isNewMode || isParent) return;
  if (!timeSetting) return hasRemindedTimeSetting ? undefined : offerLimit(app);
  const kept = await readText(remainderKey(app, new Date()));
  const left = kept === null ? timeSetting * MINUTE : Number.parseInt(kept, 10);
  if (left > 0) app._startTimer(left);
  else app.setState({ timeIsUp: true, displayTimerLocker: true });
}

async function offerLimit(app: App): Promise<void> {
  const answer = await askUser(app, 'canSetTimer', ['setNow', 'setLater', 'noRemind']);
  if (answer === 'setNow') app.askForPlayTime();
  if (answer !== 'noRemind') return;
  app.setState({ hasRemindedTimeSetting: true });
  await storage.setItem('zoaZariHasRemindedTimeSetting', 'Y').catch(() => undefined);
}
