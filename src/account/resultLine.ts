import { NO_ANSWER, OFFLINE, UNSURE, WRONG_CLOCK } from '../api/ask';
import type { App } from '../app/App';
import { type Replacements, textOf } from '../app/pack';
import { say } from '../app/talk';
import { commonTexts } from '../app/texts/common';
import { type UserOperation, userResults } from '../app/texts/userResults';

const OUTCOMES: Record<number | string, keyof typeof userResults> = {
  [OFFLINE]: 'noNetwork',
  [NO_ANSWER]: 'timeout',
  [WRONG_CLOCK]: 'wrongClock',
  [UNSURE]: 'unsure',
};

/** What is known of an answer of the user service; "" where it has no words of its own. */
export function wordsFor(
  app: App,
  operation: UserOperation,
  { result }: { result: number | string },
  replacements?: Replacements,
): string {
  const { language, region, hotline, supportEmail } = app.state;
  const help = { hotline: hotline[region], address: supportEmail[region] };
  const key = OUTCOMES[result] ?? `user.${operation}.code_${result}`;
  return textOf(userResults, language, key, { ...help, ...replacements });
}

/** What the line under a form says about a refusal. Nobody is left without a word. */
export const resultLine = (...about: Parameters<typeof wordsFor>): string =>
  wordsFor(...about) || say(about[0], commonTexts, 'operationFailure');
