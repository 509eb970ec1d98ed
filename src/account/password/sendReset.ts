import { sendReset as askForCode } from '../../api/account';
import { DONE } from '../../api/ask';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { say } from '../../app/talk';
import { nativeLog } from '../../platform/log';
import { addressOf, isEmail } from '../emailPhone';
import { resultLine } from '../resultLine';
import { passwordTexts } from './texts';

const NOT_REGISTERED = 0;

/** Has a code sent that allows a new password. What went wrong is told in words; nothing when it is on its way. */
export async function sendReset(app: App, entry: string): Promise<string | undefined> {
  const reply = await whileBusy(app, askForCode(app, { input: entry, ...addressOf(entry) }));
  nativeLog(`sendResetResult:${reply.result}`);
  if (reply.result === DONE) return undefined;
  if (reply.result !== NOT_REGISTERED) return resultLine(app, 'sendReset', reply);
  const key = isEmail(entry) ? 'emailNotRegistered' : 'phoneNotRegistered';
  return say(app, passwordTexts, key, { entry });
}
