import type { App } from '../app/App';
import type { Replacements } from '../app/pack';
import { say } from '../app/talk';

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
  const button = (key: 'yes' | 'no' | 'iGotIt', onPress?: () => void) => ({
    text: say(app, app._langPack, key),
    onPress,
  });
  app._alert(
    '',
    linkText(app, sentence, names),
    onYes ? [button('yes', onYes), button('no')] : [button('iGotIt')],
  );
}
