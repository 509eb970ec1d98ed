import { NO_ANSWER, OFFLINE, type Reply } from '../api/ask';
import type { App } from '../app/App';
import { type Replacements, textOf } from '../app/pack';
import { type UserOperation, userResults } from '../app/texts/userResults';

/** What the line under a form says about an answer of the user service; "" where there is nothing to say. */
export function resultLine(
  app: App,
  operation: UserOperation,
  { result }: Reply,
  replacements?: Replacements,
): string {
  const outcome = { [OFFLINE]: 'noNetwork', [NO_ANSWER]: 'timeout' }[result];
  const key = outcome ?? `user.${operation}.code_${result}`;
  return textOf(userResults, app.state.language, key, replacements);
}
