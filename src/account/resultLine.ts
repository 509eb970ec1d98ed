import { NO_ANSWER, OFFLINE, UNSURE, WRONG_CLOCK } from '../api/ask';
import type { App } from '../app/App';
import { type Replacements, type Three, textOf } from '../app/pack';
import { say } from '../app/talk';
import { commonTexts } from '../app/texts/common';
import type { Results } from './results';

/** What no service says by itself. */
const OUTCOMES: Record<number | string, Three> = {
  [OFFLINE]: [
    '請檢查網絡連線，之後再嘗試。',
    '请检查网络连线，之后再尝试。',
    'Please check the network connection and try again later.',
  ],
  [NO_ANSWER]: [
    '服務器回應逾時，請重試。',
    '服务器回应逾时，请重试。',
    'Server response timeout. Please try again.',
  ],
  [WRONG_CLOCK]: commonTexts.wrongClock,
  [UNSURE]: commonTexts.unsure,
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
  return textOf<string, string>({ ...results, ...OUTCOMES }, language, `${result}`, {
    ...help,
    ...replacements,
  });
}

/** What the line under a form says about a refusal. Nobody is left without a word. */
export const resultLine = (...about: Parameters<typeof wordsFor>): string =>
  wordsFor(...about) || say(about[0], commonTexts, 'operationFailure');
