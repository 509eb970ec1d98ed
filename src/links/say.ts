import type { App } from '../app/App';
import { type Replacements, textOf } from '../app/pack';

type Word = 'message' | 'iGotIt' | 'retry' | 'yes' | 'no';
type Sentence =
  | 'noNetwork'
  | 'timeout'
  | 'noCourseData'
  | 'noResourceData'
  | 'noData'
  | 'noSchoolPermission'
  | 'userTypeNotMatch'
  | 'swapKidHomeRemind'
  | 'swapToParentMode'
  | 'parentalRemind';

export const linkText = (app: App, key: Word | Sentence, names?: Replacements): string =>
  textOf(app._langPack, app.state.language, `univeralLink.${key}`, names);

interface Answers {
  onOk?: () => void;
  onRetry?: () => void;
  onYes?: () => void;
  names?: Replacements;
}
/** An alert about a link: a question when there is something to say yes to. */
export function sayOfLink(app: App, sentence: Sentence, { onOk, onRetry, onYes, names }: Answers = {}): void {
  const button = (key: Word, onPress?: () => void) => ({ text: linkText(app, key), onPress });
  const buttons = onYes
    ? [button('yes', onYes), button('no')]
    : [button('iGotIt', onOk), ...(onRetry ? [button('retry', onRetry)] : [])];
  app._alert(linkText(app, 'message'), linkText(app, sentence, names), buttons);
}
