import { requestReset as askForCode } from '../../api/account';
import { DONE, UNSURE } from '../../api/ask';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { say } from '../../app/talk';
import { nativeLog } from '../../platform/log';
import { entryFields, isEmail } from '../emailPhone';
import { formTexts } from '../form/texts';
import { resultLine } from '../resultLine';
import { sendResetResults } from './results';
import { passwordTexts } from './texts';

const NOT_REGISTERED = 0;

interface Sent {
  /** A code may be on its way. */
  isSent: boolean;
  /** What there is to say about it. */
  line: string;
}
/** Has a code sent that allows a new password. Nothing for whoever asks again meanwhile. */
export async function sendReset(app: App, entry: string): Promise<Sent | undefined> {
  const send = () => askForCode(app, { input: entry, ...entryFields(entry) });
  const reply = await act(app, { what: 'code for a new password', send });
  if (!reply) return undefined;
  const { result } = reply;
  nativeLog(`sendResetResult:${result}`);
  const isSent = result === DONE || result === UNSURE;
  if (result === DONE) return { isSent, line: '' };
  if (result === UNSURE) return { isSent, line: say(app, formTexts, 'codeUnsure') };
  if (result !== NOT_REGISTERED) return { isSent, line: resultLine(app, sendResetResults, reply) };
  const key = isEmail(entry) ? 'emailNotRegistered' : 'phoneNotRegistered';
  return { isSent, line: say(app, passwordTexts, key, { entry }) };
}
