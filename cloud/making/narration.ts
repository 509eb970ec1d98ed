/*
 * Speaks a topic's text in one language and lays it over music made for the length of the film.
 */
import { background } from './sound/music';
import { finished, lengthOf, mixIn, type Sound } from './sound/sound';
import { speak, type Voice } from './sound/voice';
import type { Topic } from './topics';
import type { Text } from './words';

export const spoken: Record<Voice, keyof Text> = { cantonese: 'zh', putonghua: 'cn', english: 'english' };

const begins = 0.8;

/** The topic's name and line over a quiet tune. */
export function narration({ slug, name, line }: Topic, voice: Voice, seed: number, seconds: number): Sound {
  const words = speak(`${name[spoken[voice]]}! ${line[spoken[voice]]}`, voice);
  // Speech of 6.5 seconds ends at 7.3, so a film of 7 is refused rather than cut off mid-sentence.
  if (begins + lengthOf(words) > seconds) throw new Error(`"${slug}" says more than its film lasts`);
  const track = background(seed, seconds).map((sample) => sample * 0.55);
  // Writes into `track`, which is why its result is not used.
  mixIn(track, words, begins, 0.9);
  return finished(track);
}
