import { NO_ANSWER, OFFLINE, UNSURE, WRONG_CLOCK } from '../api/ask';
import type { App } from '../app/App';
import { type Replacements, textOf } from '../app/pack';
import { say } from '../app/talk';
import { type CommonText, commonTexts } from '../app/texts/common';
import type { Results } from './results';

const OUTCOMES: Record<number | string, CommonText> = {
  [OFFLINE]: 'noConnection',
  [NO_ANSWER]: 'timeout',
  [WRONG_CLOCK]: 'wrongClock',
  [UNSURE]: 'unsure',
};

/** What is known of an answer of the user service; "" where it has no words of its own. */
export function wordsFor(
  app: App,
  results: Results,
  { result }: { result: number | string },
  replacements?: Replacements,
): string {
  const { language, region, hotline, supportEmail } = app.state;
  const help = { hotline: hotline[region], address: supportEmail[region] };
  const common = OUTCOMES[result];
  if (common) return textOf(commonTexts, language, common);
  return textOf<string, string>(results, language, `${result}`, { ...help, ...replacements });
}

/** What the line under a form says about a refusal. Nobody is left without a word. */
export const resultLine = (...about: Parameters<typeof wordsFor>): string =>
  wordsFor(...about) || say(about[0], commonTexts, 'operationFailure');
