import { rate, type Sound } from './sound';
import { drone, type Voice } from './voice';
import { vowelIn, waveLength } from './waves';

/** A syllable starts with its consonants; so many seconds later comes the vowel, which belongs on the beat. */
export const consonants = 0.09;

/** A child's throat is shorter: everything but the pitch sounds this much higher. */
const throat = 1.14;

interface Syllable {
  sound: Sound;
  vowel: number;
  wave: number;
}

const said = new Map<string, Syllable>();

function faster(sound: Sound, factor: number): Sound {
  return Float32Array.from({ length: Math.floor(sound.length / factor) - 1 }, (_, i) => {
    const before = Math.floor(i * factor);
    return sound[before] + (sound[before + 1] - sound[before]) * (i * factor - before);
  });
}

/** Said on one pitch, as near to the wanted one as the voice can. */
function say(text: string, voice: Voice, pitch: number): Syllable {
  const step = Math.max(0, Math.min(99, Math.round(100 * Math.log(pitch / throat / 113))));
  const key = `${voice} ${step} ${text}`;
  const known = said.get(key);
  if (known) return known;
  const whole = faster(drone(text, voice, step), throat);
  const sound = whole.subarray(Math.max(0, vowelIn(whole) - Math.round(consonants * rate)));
  const vowel = vowelIn(sound);
  const syllable = { sound, vowel, wave: waveLength(sound, vowel) };
  said.set(key, syllable);
  return syllable;
}

/** Which part of the syllable is heard at a moment of the note: the vowel is stretched, its start and end are not. */
function heard(at: number, note: number, { sound, vowel }: Syllable): number {
  const rest = sound.length - vowel;
  const held = Math.max(vowel + 1, note - rest / 2);
  if (at < vowel) return at;
  if (at < held) return vowel + ((at - vowel) / (held - vowel)) * (rest / 2);
  return vowel + rest / 2 + (at - held);
}

const vibrato = (at: number) =>
  1 + 0.006 * Math.sin((2 * Math.PI * 5.5 * at) / rate) * Math.min(1, at / rate / 0.4);

/** Lays waves of the syllable side by side at the new pitch until the note is long enough. */
export function sing(text: string, voice: Voice, pitch: number, seconds: number): Sound {
  const syllable = say(text, voice, pitch);
  const { sound, vowel, wave } = syllable;
  const sung = new Float32Array(Math.round(seconds * rate));
  for (let at = 0; at < sung.length; at += rate / (pitch * vibrato(at))) {
    const from = vowel + Math.round((heard(at, sung.length, syllable) - vowel) / wave) * wave;
    for (let i = -wave; i < wave; i++) {
      const fade = 0.5 + 0.5 * Math.cos((Math.PI * i) / wave);
      const target = Math.round(at) + i;
      if (target >= 0 && target < sung.length) sung[target] += (sound[from + i] ?? 0) * fade;
    }
  }
  return sung.map((sample, i) => sample * Math.min(1, i / 200, (sung.length - i) / 1300));
}
