import type { Language } from '../api/records';
import type { App } from '../app/App';
import { type Pack, type Replacements, textOf } from '../app/pack';
import { askInWords } from '../app/talk';
import { type CaptureText, captureTexts } from './texts';

/** How a screen has something said for it. */
export interface Phrasing {
  /** Lessons speak their own language, not the app's. */
  language?: Language;
  /** Its own words in place of the common ones. */
  texts?: Partial<Pack<CaptureText>>;
}
/** What stands over these: how a sending has ended, and what somebody has to know before there is one. */
const TITLES: Partial<Record<CaptureText, CaptureText>> = {
  successMsg: 'result',
  failureMsg: 'result',
  tooLate: 'result',
  emptyFile: 'result',
  formatNotSupport: 'hints',
  noMediaPermission: 'hints',
  photosFailed: 'hints',
  photosLeftOut: 'hints',
};

interface More {
  /** What is said below it. */
  and?: CaptureText;
  /** What may come about meanwhile answers the question, too. */
  until?: Promise<CaptureText>;
}
export function phrasing(app: App, { language = app.state.language, texts }: Phrasing) {
  const words: Pack<CaptureText> = { ...captureTexts, ...texts };
  const say = (key: CaptureText, names?: Replacements): string => textOf(words, language, key, names);
  return {
    words,
    language,
    say,
    ask: (
      message: CaptureText,
      answers: CaptureText[] = ['iGotIt'],
      names?: Replacements,
      { and, until }: More = {},
    ): Promise<CaptureText> => {
      const title = TITLES[message];
      const text = [say(message, names), and && say(and)].filter(Boolean).join('\n');
      return askInWords(app, words, title ? say(title) : '', text, answers, language, until);
    },
  };
}
