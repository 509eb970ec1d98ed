import type { Roamer } from './Roamer';

/** Something that somebody does, or that befalls the phone. */
export interface Deed {
  /** How often it comes, beside the others; 0 when it can't. */
  weight: (roamer: Roamer) => number;
  /** Does it, and says what it was. */
  do: (roamer: Roamer) => Promise<string> | string;
}
/** It comes before everything else. */
export const FIRST = 1e6;
