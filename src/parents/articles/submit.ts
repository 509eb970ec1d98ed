import { DONE, type Reply } from '../../api/ask';
import type { App } from '../../app/App';
import { askPerson, tellTrouble } from '../../app/talk';
import { articleTexts, notSubmitted } from './texts';

/** Asks first, for nothing can be taken back. True once the cloud has it. */
export async function submit(app: App, send: () => Promise<Reply | undefined>): Promise<boolean> {
  if ((await askPerson(app, articleTexts, 'doYouConfirm', ['yes', 'no'])) === 'no') return false;
  const reply = await send();
  if (reply && reply.result !== DONE) void tellTrouble(app, reply, { texts: notSubmitted });
  return reply?.result === DONE;
}
