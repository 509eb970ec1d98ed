import { fonts, lettering } from '../lettering';
import { spoken } from '../narration';
import { box, faded } from '../shapes';
import type { Scene } from '../stage';
import type { Score } from './score';
import type { Song } from './songs';

const band = faded(0.92, box(170, 516, 860, 66, '#ffffff', 33));

/** The stage with the line that is being sung; before and after the song its name. */
export function songScene({ stage, name, voice }: Song, { captions, beat }: Score): Scene {
  const language = spoken[voice];
  return (seconds) => {
    const line = captions.find(({ from, to }) => seconds >= from && seconds < to);
    return (
      stage(seconds / beat) + band + lettering(line?.text ?? name[language], 600, 562, 36, fonts[language])
    );
  };
}
