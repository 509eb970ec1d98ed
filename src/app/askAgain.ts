import { isOutage, type Reply } from '../api/ask';
import { pause } from './pause';
import { waits } from './waits';

const TRIES = 3;
/** What was done shows already, so nobody waits for the cloud's word on it: a lost answer is asked for again, unheard. */
export async function askAgain<Answer extends Reply | undefined>(
  ask: () => Promise<Answer>,
  isWanted: () => boolean,
): Promise<Answer> {
  let reply = await ask();
  for (let tries = 1; tries < TRIES && reply && isOutage(reply) && isWanted(); tries++) {
    await pause(waits.askedAgain);
    if (isWanted()) reply = await ask();
  }
  return reply;
}
