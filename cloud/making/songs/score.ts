/*
 * Works out when everything in a song happens. `scoreOf` goes through the lines once for each
 * round with a single clock, `at`, and both notes and captions take their times from it, so that
 * picture and sound agree. `parse` reads one note of a tune.
 */
import type { Song } from './songs';

export interface Note {
  step: number;
  octave: number;
  syllable: string;
  /** In seconds, like every time here. */
  at: number;
  lasts: number;
}

export interface Caption {
  text: string;
  from: number;
  to: number;
}

export interface Score {
  notes: Note[];
  captions: Caption[];
  beat: number;
  seconds: number;
}

/**
 * "5-" lasts two beats, "1_" half a beat, and "6," one beat an octave lower. The marks must come
 * in that order: comma, underscore, dashes. After an underscore, dashes add nothing.
 */
function parse(note: string): { step: number; octave: number; beats: number } {
  const [, step, low, half, longer] = /^([1-8])(,?)(_?)(-*)$/.exec(note) ?? [];
  if (!step) throw new Error(`"${note}" is no note`);
  return { step: Number(step), octave: low ? -1 : 0, beats: half ? 0.5 : 1 + longer.length };
}

/** When each note sounds and each line shows: two bars before the song, and two after it. */
export function scoreOf({ lines, rounds, beatsPerMinute, beatsPerBar }: Song): Score {
  const beat = 60 / beatsPerMinute;
  const notes: Note[] = [];
  const captions: Caption[] = [];
  // At 124 beats a minute and 4 to a bar, the first note comes after 8 beats, about 3.87 seconds.
  let at = 2 * beatsPerBar * beat;
  for (const { text, syllables, tune } of Array(rounds).fill(lines).flat() as Song['lines']) {
    const words = syllables.split(' ');
    const steps = tune.split(' ').map(parse);
    if (words.length !== steps.length)
      throw new Error(`"${text}" has ${words.length} syllables for ${steps.length} notes`);
    const from = at;
    steps.forEach(({ step, octave, beats }, i) => {
      notes.push({ step, octave, syllable: words[i], at, lasts: beats * beat });
      at += beats * beat;
    });
    captions.push({ text, from, to: at });
  }
  return { notes, captions, beat, seconds: at + 2 * beatsPerBar * beat };
}
