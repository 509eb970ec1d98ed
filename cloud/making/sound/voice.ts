/*
 * Lets espeak-ng write a WAV to its standard output and sends that through sox, which cuts the
 * silence at both ends and brings the peak to -3 dB. Whole sentences are filtered as well; a
 * single syllable is instead kept flat by SSML with a pitch range of 0.
 */
import { run } from '../tools';
import { type Sound, withEffects } from './sound';

const speakers = { cantonese: 'yue-latn-jyutping+f3', putonghua: 'cmn-latn-pinyin+f3', english: 'en+f3' };

export type Voice = keyof typeof speakers;

/**
 * The silence effect cuts only at the front here, so the sound is turned round, cut again and
 * turned back.
 */
const trimmed = ['silence', '1', '0.01', '0.4%', 'reverse', 'silence', '1', '0.01', '0.4%', 'reverse'];

export const speak = (text: string, voice: Voice): Sound =>
  withEffects(run('espeak-ng', ['-v', speakers[voice], '-s', '135', '-p', '60', '--stdout', text]), [
    ...trimmed,
    'highpass',
    '110',
    'treble',
    '-5',
    'gain',
    '-n',
    '-3',
  ]);

/** One syllable on one pitch, which the step between 0 and 99 sets. */
export const drone = (syllable: string, voice: Voice, step: number): Sound =>
  withEffects(
    run('espeak-ng', [
      ...['-v', speakers[voice], '-m', '-s', '90', '-p', `${step}`, '--stdout'],
      `<speak><prosody range="0">${syllable}</prosody></speak>`,
    ]),
    [...trimmed, 'gain', '-n', '-3'],
  );
