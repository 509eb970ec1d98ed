import type { Tongue } from './speech.types';

/** How systems mark their voices, the best first. "zh" alone says nothing of how it sounds. */
const MARKS: Record<Tongue, RegExp[]> = {
  cantonese: [/^yue/, /^zh.*-hk/],
  putonghua: [/^zh.*-cn/, /^cmn/, /^zh.*-tw/],
  english: [/^en-gb/, /^en-us/, /^en/],
};

/** Among all voices of a device the one that speaks a language; none of another would do. */
export function voiceFor<Voice>(
  voices: readonly Voice[],
  tongue: Tongue,
  markOf: (voice: Voice) => string,
): Voice | undefined {
  for (const mark of MARKS[tongue]) {
    const voice = voices.find((one) => mark.test(markOf(one).toLowerCase().replaceAll('_', '-')));
    if (voice) return voice;
  }
  return undefined;
}
