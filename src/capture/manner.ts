import type { Language } from '../api/records';
import type { App } from '../app/App';
import { type Pack, type Replacements, textOf } from '../app/pack';
import { askPerson } from '../app/talk';
import { type CaptureText, captureTexts } from './texts';

/** How a screen has something said for it. */
export interface Manner {
  /** Lessons speak their own language, not the app's. */
  language?: Language;
  /** Its own words in place of the common ones. */
  texts?: Partial<Pack<CaptureText>>;
}
/** What tells how a sending has ended. */
const RESULTS: readonly CaptureText[] = ['successMsg', 'failureMsg', 'tooLate', 'notKept'];

export function speaker(app: App, { language = app.state.language, texts }: Manner) {
  const words: Pack<CaptureText> = { ...captureTexts, ...texts };
  return {
    words,
    language,
    say: (key: CaptureText): string => textOf(words, language, key),
    ask: (
      message: CaptureText,
      answers?: CaptureText[],
      names?: Replacements,
      until?: Promise<CaptureText>,
    ): Promise<CaptureText> => {
      const title = RESULTS.includes(message) ? 'result' : undefined;
      return askPerson(app, words, message, answers, { title, language, names, until });
    },
  };
}
