import type { Text } from '../../making/words';
import type { ThingName } from './things';

export type Place =
  | 'bambooGrove'
  | 'beach'
  | 'festive'
  | 'kitchen'
  | 'meadow'
  | 'night'
  | 'pond'
  | 'rainy'
  | 'room'
  | 'sea'
  | 'sky'
  | 'snowy'
  | 'space'
  | 'street'
  | 'underwater';

/**
 * Who is in a picture: one of the cast or any drawing, with the middle of the feet at x, y. The stage is 1200 wide
 * and 600 high, of which 220 to 980 is always in view; whoever is above 400 flies or swims. A size below 0 looks
 * the other way.
 */
export type Actor = [who: string, x: number, y: number, size: number];

export interface Scene {
  place: Place;
  cast: Actor[];
}
export interface Page extends Scene {
  text: Text;
}

export interface Question {
  text: Text;
  right: ThingName;
  wrong: ThingName[];
}
interface Thought extends Scene {
  question: Text;
  /** What a child might say. */
  answer: Text;
}

/** All that a course of the series teaches about its topic: the sections, books, papers and films are made of it. */
export interface Unit {
  topic: string;
  /** What the child takes along, told to the parents. */
  aim: Text;
  words: ThingName[];
  questions: Question[];
  thoughts: Thought[];
  /** True things to wonder at. */
  facts: Page[];
  /** Each page in few words for the small ones, and in a whole sentence. */
  story: { name: Text; pages: (Page & { short: Text })[] };
}

export const ask = (text: Text, right: ThingName, ...wrong: ThingName[]): Question => ({
  text,
  right,
  wrong,
});

export const think = (place: Place, cast: Actor[], question: Text, answer: Text): Thought => ({
  place,
  cast,
  question,
  answer,
});

export const fact = (place: Place, cast: Actor[], text: Text): Page => ({ place, cast, text });

export const tell = (place: Place, cast: Actor[], short: Text, text: Text) => ({ place, cast, short, text });

/** The right answer stands at another place each time, and at the same at every start. */
export const shuffled = <T>(options: T[], turns: number): T[] => {
  const first = (turns * 3 + 1) % options.length;
  return [...options.slice(first), ...options.slice(0, first)];
};
