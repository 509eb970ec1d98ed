import { ffmpeg, run } from '../tools';

/** One channel of samples between -1 and 1. */
export type Sound = Float32Array;

export const rate = 44100;

export const silence = (seconds: number): Sound => new Float32Array(Math.round(seconds * rate));

export const lengthOf = (sound: Sound) => sound.length / rate;

/** Adds a sound to another from a second on; what reaches past its end is lost. */
export function mixIn(track: Sound, sound: Sound, at: number, volume = 1): void {
  const start = Math.round(at * rate);
  const end = Math.min(sound.length, track.length - start);
  for (let i = Math.max(0, -start); i < end; i++) track[start + i] += sound[i] * volume;
}

const raw = ['-t', 'raw', '-e', 'floating-point', '-b', '32', '-c', '1'];

/** Sends a sound, or a WAV file, through effects of sox. */
export function withEffects(source: Sound | Buffer, effects: string[]): Sound {
  const bytes = Buffer.isBuffer(source)
    ? source
    : Buffer.from(source.buffer, source.byteOffset, source.byteLength);
  const format = Buffer.isBuffer(source) ? ['-t', 'wav'] : [...raw, '-r', `${rate}`];
  const out = run('sox', ['-V1', ...format, '-', ...raw, '-r', `${rate}`, '-', ...effects], bytes);
  return new Float32Array(new Uint8Array(out).buffer);
}

/** At the loudness of speech, with a breath of room around it. */
export const finished = (track: Sound) =>
  withEffects(track, ['reverb', '14', '40', '40', 'gain', '-n', '-2']).subarray(0, track.length);

/** What makes ffmpeg read a sound from its standard input. */
export const asInput = ['-f', 'f32le', '-ar', `${rate}`, '-ac', '1', '-i', '-'];

export const bytesOf = (sound: Sound) => new Uint8Array(sound.buffer, sound.byteOffset, sound.byteLength);

export const saveMp3 = (file: string, sound: Sound) =>
  ffmpeg([...asInput, '-c:a', 'libmp3lame', '-b:a', '56k', file], bytesOf(sound));
