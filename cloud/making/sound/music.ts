/*
 * Builds a quiet backing track out of fading sine waves. A key in hertz and a step of the scale
 * give a pitch, one of two plucked instruments turns the pitch into samples, and the track, silent
 * at first, takes them in beat by beat. The seed picks tempo, key and melody, while the order of
 * the chords stays the same.
 */
import { scattered } from '../shapes';
import { mixIn, rate, type Sound, silence } from './sound';

/** Steps of the major scale as factors of its first note; 8 is the octave. */
const scale = [0, 2, 4, 5, 7, 9, 11, 12].map((halfTones) => 2 ** (halfTones / 12));

/**
 * Steps count from 1 to 8; any other step finds no factor and gives NaN. With key 262, step 5 and
 * octave -1 the pitch is 262 × 1.498 / 2, about 196 Hz.
 */
export const pitchOf = (key: number, step: number, octave = 0) => key * scale[step - 1] * 2 ** octave;

function plucked(
  pitch: number,
  seconds: number,
  partials: [times: number, loudness: number, fades: number][],
): Sound {
  return Float32Array.from({ length: Math.round(seconds * rate) }, (_, i) => {
    const time = i / rate;
    // The volume climbs from 0 within 6 ms and sinks back to 0 over the last 50 ms, as a wave cut
    // off in full swing would click.
    const attack = Math.min(1, time / 0.006);
    const end = Math.min(1, (seconds - time) / 0.05);
    const waves = partials.map(
      ([times, loudness, fades]) =>
        Math.sin(2 * Math.PI * pitch * times * time) * loudness * Math.exp(-time / fades),
    );
    return attack * end * waves.reduce((sum, wave) => sum + wave, 0);
  });
}

export const musicBox = (pitch: number) =>
  plucked(pitch, 1.6, [
    [1, 0.6, 0.5],
    [2, 0.2, 0.3],
    [4, 0.1, 0.12],
  ]);

export const bass = (pitch: number) =>
  plucked(pitch, 1, [
    [1, 0.7, 0.45],
    [2, 0.25, 0.2],
    [3, 0.08, 0.1],
  ]);

/** The first, fourth, fifth and sixth chord of the scale. */
export const chords = [
  [1, 3, 5],
  [4, 6, 8],
  [5, 7, 2],
  [6, 8, 3],
];

/** A quiet tune of its own for each seed, over four chords that everyone knows. */
export function background(seed: number, seconds: number): Sound {
  const track = silence(seconds);
  // Seed 5 gives a beat of 0.42 + 2 × 0.05 = 0.52 seconds and the key 294; both together repeat
  // after 12 seeds.
  const [beat, key] = [0.42 + (seed % 3) * 0.05, [262, 294, 247, 220][seed % 4]];
  const steps = scattered(8, seed).map(({ x }) => [1, 2, 3, 5, 6][Math.floor(x * 5)]);
  // The last beat starts at least 1.4 seconds and one beat before the end, which leaves room for
  // the 1.6 seconds of a music box note.
  const beats = Math.floor((seconds - 1.4) / beat);
  for (let i = 0; i < beats; i++) {
    const chord = chords[[0, 3, 1, 2][Math.floor(i / 4) % 4]];
    const last = i > beats - 2;
    if (i % 4 === 0) mixIn(track, bass(pitchOf(key, last ? 1 : chord[0], -1)), i * beat, 0.5);
    mixIn(track, musicBox(pitchOf(key, chord[[0, 2, 1, 2][i % 4]])), i * beat, 0.22);
    // Eight steps on every second beat last 16 beats, just as long as the round of four chords.
    if (i % 2 === 0) mixIn(track, musicBox(pitchOf(key, last ? 1 : steps[(i / 2) % 8], 1)), i * beat, 0.3);
  }
  return track;
}
