import type { Language } from '../api/records';
import type { App } from '../app/App';
import { type Pack, type Replacements, textOf } from '../app/pack';
import { askPerson } from '../app/talk';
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
  notKept: 'result',
  formatNotSupport: 'hints',
  noMediaPermission: 'hints',
  photosFailed: 'hints',
  photosLeftOut: 'hints',
};

export function phrasing(app: App, { language = app.state.language, texts }: Phrasing) {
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
    ): Promise<CaptureText> =>
      askPerson(app, words, message, answers, { title: TITLES[message], language, names, until }),
  };
}
