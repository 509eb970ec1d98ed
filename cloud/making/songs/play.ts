/*
 * Turns a song into two tracks of equal length, one with singers and one without. `scoreOf`
 * settles all the times first; `accompany` then lays down bass, chords and melody, and `choir` the
 * voices. Each part is mixed into a track of silence as long as the whole score.
 */
import { bass, chords, musicBox, pitchOf } from '../sound/music';
import { consonants, sing } from '../sound/singing';
import { finished, mixIn, type Sound, silence } from '../sound/sound';
import { type Note, type Score, scoreOf } from './score';
import type { Song } from './songs';

/** The chord that has most of what is sung in a bar. */
function chordFor(notes: Note[]): number[] {
  // Counts how long the chord's tones are sung. Steps are compared modulo 7, so that step 8 counts
  // as step 1 an octave up.
  const fit = (chord: number[]) =>
    notes.reduce(
      (sum, { step, lasts }) => sum + (chord.some((tone) => tone % 7 === step % 7) ? lasts : 0),
      0,
    );
  // On a tie the earlier chord stays, so a bar with no notes, as before the song, gets the first
  // chord.
  return chords.reduce((best, chord) => (fit(chord) > fit(best) ? chord : best));
}

function accompany({ key, beatsPerBar }: Song, { notes, beat, seconds }: Score): Sound {
  const track = silence(seconds);
  const bars = Math.round(seconds / beat / beatsPerBar);
  for (let bar = 0; bar < bars; bar++) {
    const start = bar * beatsPerBar * beat;
    // Note times are sums of fractions. The slack of 0.01 seconds keeps a note on the bar line
    // from slipping into the bar before.
    const sung = notes.filter(({ at }) => at > start - 0.01 && at < start + beatsPerBar * beat - 0.01);
    const [root, ...others] = bar === bars - 1 ? chords[0] : chordFor(sung);
    mixIn(track, bass(pitchOf(key, root, -1)), start, 0.5);
    // The last bar has only its bass note on the first chord, which lets the music come to rest.
    if (bar === bars - 1) break;
    for (let i = 1; i < beatsPerBar; i++)
      for (const tone of others) mixIn(track, musicBox(pitchOf(key, tone)), start + i * beat, 0.16);
  }
  for (const { step, octave, at } of notes) mixIn(track, musicBox(pitchOf(key, step, octave + 1)), at, 0.22);
  return track;
}

/** Two children, one a little behind the other. */
function choir({ key, voice }: Song, { notes, seconds }: Score): Sound {
  const track = silence(seconds);
  for (const { syllable, step, octave, at, lasts } of notes) {
    const pitch = pitchOf(key, step, octave);
    mixIn(track, sing(syllable, voice, pitch, lasts), at - consonants, 0.6);
    // The second child is 0.6 per cent higher, 22 milliseconds later and softer, so that two
    // voices are heard.
    mixIn(track, sing(syllable, voice, pitch * 1.006, lasts), at - consonants + 0.022, 0.35);
  }
  return track;
}

/** The song with and without its singers, both of the same length. */
export function play(song: Song): { score: Score; sung: Sound; music: Sound } {
  const score = scoreOf(song);
  const music = accompany(song, score);
  // Copied before the voices go in, since `mixIn` changes the track it is given.
  const sung = music.slice();
  mixIn(sung, choir(song, score), 0);
  return { score, sung: finished(sung), music: finished(music) };
}
