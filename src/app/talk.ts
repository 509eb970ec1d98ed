import { NO_ANSWER, OFFLINE, type Reply, SIGNED_OUT } from '../api/ask';
import type { Language } from '../api/records';
import type { App } from './App';
import { type Pack, type Replacements, textOf } from './pack';
import { restartRouting } from './routing';
import { type CommonText, commonTexts } from './texts/common';

/** A text in the language of the app. */
export const say = <Key extends string>(
  { state }: App,
  texts: Pack<Key>,
  key: NoInfer<Key> | (string & {}),
  names?: Replacements,
): string => textOf(texts, state.language, key, names);

interface Manner<Key> {
  title?: Key;
  /** Lessons speak their own language, not the app's. */
  language?: Language;
  names?: Replacements;
}
/** Says something and waits for a button; the answer is the button's text key. */
export function askPerson<Key extends string>(
  app: App,
  texts: Pack<Key>,
  message: NoInfer<Key>,
  answers: readonly NoInfer<Key>[] = ['iGotIt' as NoInfer<Key>],
  { title, language = app.state.language, names }: Manner<NoInfer<Key>> = {},
): Promise<Key> {
  const word = (key: string) => textOf(texts, language, key, names);
  return new Promise((answered) =>
    app._alert(
      word(title ?? 'message'),
      word(message),
      answers.map((answer) => ({ text: word(answer), onPress: () => answered(answer) })),
    ),
  );
}

export interface Trouble {
  /** Asks again. Without it there is nothing to try. */
  retry?: () => void;
  /** Runs when the user leaves it at that. */
  onGiveUp?: () => void;
  /** What to say of a refusal by the service. */
  refusal?: CommonText | { text: string };
  /** Words in place of the common ones. */
  texts?: Pack<CommonText>;
}
/** Says why the cloud didn't do what it was asked. There is always a way out; a sign-in that has ended leads to a new one. */
export async function tellTrouble(app: App, reply: Reply, trouble: Trouble = {}): Promise<void> {
  const { retry, onGiveUp, refusal = 'getDataFailure', texts = commonTexts } = trouble;
  if (reply.result === SIGNED_OUT) {
    await askPerson(app, texts, 'signInEnded', ['relogin']);
    return app._logout(() => restartRouting(app, 'login'));
  }
  const message =
    { [OFFLINE]: say(app, texts, 'noConnection'), [NO_ANSWER]: say(app, texts, 'timeout') }[reply.result] ??
    (typeof refusal === 'string' ? say(app, texts, refusal) : refusal.text);
  const buttons = [{ text: say(app, texts, 'iGotIt'), onPress: onGiveUp }];
  if (retry) buttons.push({ text: say(app, texts, 'retry'), onPress: retry });
  app._alert(say(app, texts, 'message'), message, buttons);
}
