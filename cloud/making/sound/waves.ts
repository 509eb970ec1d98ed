import { rate, type Sound } from './sound';

/** Where the vowel of a syllable is there: the first place that is nearly as loud as the loudest. */
export function vowelIn(syllable: Sound): number {
  const reach = Math.floor(rate * 0.02);
  const places = Array.from({ length: Math.floor(syllable.length / reach) - 1 }, (_, i) => (i + 1) * reach);
  const loudness = places.map((at) =>
    syllable.subarray(at - reach, at + reach).reduce((sum, sample) => sum + sample * sample, 0),
  );
  const enough = Math.max(...loudness) * 0.7;
  return places[loudness.findIndex((value) => value >= enough)];
}

const [shortest, longest, compared] = [Math.floor(rate / 600), Math.floor(rate / 90), 1500];

/** How like the sound is to itself some samples later, 1 at most. */
function likeness(sound: Sound, start: number, shift: number): number {
  let [both, one, other] = [0, 1e-9, 1e-9];
  for (let i = start; i < Math.min(start + compared, sound.length - shift); i++) {
    both += sound[i] * sound[i + shift];
    one += sound[i] ** 2;
    other += sound[i + shift] ** 2;
  }
  return both / Math.sqrt(one * other);
}

/** How many samples a wave lasts there: the shortest shift at which the sound is like itself. */
export function waveLength(sound: Sound, there: number): number {
  const start = Math.max(0, Math.min(there - compared, sound.length - compared - longest));
  const all = Array.from({ length: longest - shortest }, (_, i) => likeness(sound, start, shortest + i));
  const enough = Math.max(...all) * 0.9;
  return (
    shortest +
    Math.max(
      0,
      all.findIndex((value, i) => value > enough && value >= all[i - 1] && value >= all[i + 1]),
    )
  );
}
