import type { App } from '../app/App';
import type { Replacements } from '../app/pack';
import { askInWords, say, tell } from '../app/talk';

type Sentence =
  | 'noCourseData'
  | 'noResourceData'
  | 'noData'
  | 'noSchoolPermission'
  | 'userTypeNotMatch'
  | 'swapKidHomeRemind'
  | 'swapToParentMode'
  | 'parentalRemind';

export const linkText = (app: App, key: Sentence, names?: Replacements): string =>
  say(app, app._langPack, `univeralLink.${key}`, names);

interface Answers {
  onYes?: () => void;
  names?: Replacements;
}
/** An alert about a link: a question when there is something to say yes to. */
export function sayOfLink(app: App, sentence: Sentence, { onYes, names }: Answers = {}): void {
  const text = linkText(app, sentence, names);
  if (!onYes) return tell(app, text);
  void askInWords(app, app._langPack, '', text, ['yes', 'no']).then((answer) => answer === 'yes' && onYes());
}
