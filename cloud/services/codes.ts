import type { Person } from '../world/types';
import { type Answer, type Call, refused } from './service';

export const MOST_WRONG_CODES = 5;
const CODE_LASTS = 15 * 60 * 1000;
const tooManyWrongCodes: Answer = { result: 271 };

/** Takes the code that was sent last. Nothing to answer when it is the right one; it counts once. */
export function takeCode({ fields, world, now }: Call, person: Person): Answer | undefined {
  const trials = world.codeTrials.get(person.id);
  if (!trials) return refused;
  if (trials.wrong >= MOST_WRONG_CODES) return tooManyWrongCodes;
  const isFresh = now() - (trials.sentAt.at(-1) ?? 0) < CODE_LASTS;
  if (!isFresh || !fields.vcode || world.codes.get(person.id) !== fields.vcode) {
    trials.wrong += 1;
    return refused;
  }
  world.codes.delete(person.id);
  return undefined;
}
