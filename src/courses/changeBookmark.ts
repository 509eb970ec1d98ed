import { DONE } from '../api/ask';
import { setBookmark } from '../api/courses';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { tellTrouble } from '../app/talk';

/** Sets or takes away a bookmark under the busy sign; `onDone` runs when the cloud has taken it. */
export async function changeBookmark(
  app: App,
  resId: number,
  isSet: boolean,
  onDone: () => void,
): Promise<void> {
  const reply = await whileBusy(app, setBookmark(app, resId, isSet));
  if (reply.result === DONE) return onDone();
  const retry = () => void changeBookmark(app, resId, isSet, onDone);
  await tellTrouble(app, reply, { refusal: 'putDataFailure', retry });
}

export const withBookmark = (marked: number[], resId: number, isSet: boolean): number[] =>
  isSet ? [...marked, resId] : marked.filter((id) => id !== resId);
