import { ASKED_BEFORE, isOutage, OFFLINE, type Reply, SIGNED_OUT, UNSURE, WRONG_CLOCK } from '../api/ask';
import type { Language } from '../api/records';
import type { App } from './App';
import { when } from './moments';
import { localAuthentication } from './ownerCheck';
import { type Composed, type Pack, type Replacements, textOf } from './pack';
import { restartRouting } from './routing';
import { logout } from './session';
import { type CommonText, commonTexts } from './texts/common';

/** A text in the language of the app. */
export const say = <Key extends string, Asked extends string>(
  { state }: App,
  texts: Pack<Key>,
  key: NoInfer<Key> | (Asked & Composed<Key, Asked>),
  names?: Replacements,
): string => textOf<Key, Asked>(texts, state.language, key, names);

/** What a message bears where it has no title of its own, in the screen's own words where it has some. */
const titleOver = (texts: Partial<Pack>, message: string, language: Language): string =>
  textOf({ ...commonTexts, ...texts }, language, /[?？]\s*$/.test(message) ? 'confirmation' : 'message');

interface Manner<Key = string> {
  /** In place of the one that goes with the message. */
  title?: Key;
  names?: Replacements;
  language?: Language;
  /** What may come about meanwhile answers the question, too. */
  until?: Promise<Key>;
}
/** Shows words as they are and waits for a button; the answer is the button's text key. */
export const askInWords = <Key extends string>(
  app: App,
  texts: Pack<Key>,
  title: string,
  message: string,
  answers: readonly NoInfer<Key>[],
  language = app.state.language,
  until?: Promise<NoInfer<Key>>,
): Promise<Key> =>
  new Promise((answered) => {
    const buttons = answers.map((answer) => ({
      text: textOf(texts, language, answer),
      onPress: () => answered(answer),
    }));
    app._alert(title || titleOver(texts, message, language), message, buttons, until);
    void until?.then(answered);
  });

/** The same with words from a pack. */
export const askPerson = <Key extends string>(
  app: App,
  texts: Pack<Key>,
  message: NoInfer<Key>,
  answers: readonly NoInfer<Key>[] = ['iGotIt' as NoInfer<Key>],
  { title, names, language = app.state.language, until }: Manner<NoInfer<Key>> = {},
): Promise<Key> => {
  const heading = title ? textOf(texts, language, title) : '';
  return askInWords(app, texts, heading, textOf(texts, language, message, names), answers, language, until);
};

/** Says something that has to be read; `then` runs when it has been. */
export function tell(
  app: App,
  message: string,
  then?: () => void,
  texts: Pack<'iGotIt'> = app._langPack,
): void {
  const title = titleOver(texts, message, app.state.language);
  app._alert(title, message, [{ text: say(app, texts, 'iGotIt'), onPress: then }]);
}

/** Goes on when the device's owner allows it; says why not otherwise. */
export const ifOwnerAllows = (app: App, goOn: () => void, texts: Pack<'iGotIt'> = commonTexts): void =>
  localAuthentication(app, goOn, (reason) => tell(app, reason, undefined, texts));

interface Trouble {
  /** Asks again. Without it there is nothing to try. */
  retry?: () => void;
  /** Runs when the user leaves it at that. */
  onGiveUp?: () => void;
  /** What to say of a refusal by the service. */
  refusal?: CommonText | { text: string };
  /** Words in place of the common ones. */
  texts?: Pack<CommonText>;
  /** A lesson speaks its own. */
  language?: Language;
}
/** What an outage is called. */
export const outageWord = ({ result }: Reply) =>
  result === OFFLINE ? 'noConnection' : result === WRONG_CLOCK ? 'wrongClock' : 'timeout';

/** Resolves when what had no network to go by can go; never for other troubles. */
export const networkBack = (app: App, { result }: Reply): Promise<void> | undefined =>
  result === OFFLINE ? when(app, ({ isNetworkConnected }) => isNetworkConnected) : undefined;

/** Says why the cloud didn't do what it was asked. There is always a way out; a sign-in that has ended leads to a new one. */
export async function tellTrouble(app: App, reply: Reply, trouble: Trouble = {}): Promise<void> {
  const { retry, onGiveUp, refusal = 'getDataFailure', texts = commonTexts } = trouble;
  const { language = app.state.language } = trouble;
  const word = (key: CommonText) => textOf(texts, language, key);
  if (reply.result === ASKED_BEFORE) return;
  if (reply.result === SIGNED_OUT) {
    await askPerson(app, texts, 'signInEnded', ['relogin'], { language });
    return void logout(app, () => restartRouting(app, 'login'));
  }
  // Sent once more, it might be there twice: whoever has looked can still do that.
  if (reply.result === UNSURE)
    return void askPerson(app, texts, 'unsure', ['iGotIt'], { language }).then(onGiveUp);
  const refused = typeof refusal === 'string' ? word(refusal) : refusal.text;
  const message = isOutage(reply) ? word(outageWord(reply)) : refused;
  if (!retry) {
    app._alert(titleOver(texts, message, language), message, [{ text: word('iGotIt'), onPress: onGiveUp }]);
    return;
  }
  const until = networkBack(app, reply)?.then(() => 'retry' as const);
  // Whoever waits for this only wants it said.
  void askInWords(app, texts, '', message, ['iGotIt', 'retry'], language, until).then((answer) =>
    answer === 'retry' ? retry() : onGiveUp?.(),
  );
}
