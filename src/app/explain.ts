import { NO_ANSWER, OFFLINE, type Reply } from '../api/ask';
import type { App } from './App';
import { type Pack, textOf } from './pack';

/** The words of a screen for what went wrong. */
export type TroubleTexts = Pack<'message' | 'iGotIt' | 'retry' | 'noConnection' | 'timeout'>;
export interface Explanation {
  /** Offered when asking again may help. */
  retry?: () => void;
  /** What the button says that gives up; without it an outage leaves only the retry. */
  onGiveUp?: () => void;
  /** Text for a refusal by the service; none is shown without it. */
  failure?: string;
  onFailure?: () => void;
}

/** Tells the user why there is no answer, or why the answer was no. */
export function explain(
  app: App,
  texts: TroubleTexts,
  reply: Reply,
  { retry, onGiveUp, failure, onFailure }: Explanation,
): void {
  const say = (key: keyof TroubleTexts) => textOf(texts, app.state.language, key);
  if (reply.result === OFFLINE || reply.result === NO_ANSWER) {
    const giveUp = { text: say('iGotIt'), onPress: onGiveUp };
    const again = { text: say('retry'), onPress: retry };
    const buttons = retry ? (onGiveUp ? [again, giveUp] : [again]) : [giveUp];
    app._alert(say('message'), say(reply.result === OFFLINE ? 'noConnection' : 'timeout'), buttons);
  } else if (failure) app._alert(say('message'), failure, [{ text: say('iGotIt'), onPress: onFailure }]);
  else onFailure?.();
}
