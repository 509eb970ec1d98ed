import { NO_ANSWER, OFFLINE, WRONG_CLOCK } from '../api/ask';
import type { App } from '../app/App';
import { type Replacements, textOf } from '../app/pack';
import { type UserOperation, userResults } from '../app/texts/userResults';

/** What the line under a form says about an answer of the user service; "" where there is nothing to say. */
export function resultLine(
  app: App,
  operation: UserOperation,
  { result }: { result: number | string },
  replacements?: Replacements,
): string {
  const { language, region, hotline, supportEmail } = app.state;
  const help = { hotline: hotline[region], address: supportEmail[region] };
  const outcome = { [OFFLINE]: 'noNetwork', [NO_ANSWER]: 'timeout', [WRONG_CLOCK]: 'wrongClock' }[result];
  const key = outcome ?? `user.${operation}.code_${result}`;
  return textOf(userResults, language, key, { ...help, ...replacements });
}
