import { figure } from './animals';
import { cloud, sparkle } from './grove';
import { exploring, readingTogether } from './modes';
import { emoji, place } from './svg';

/** A dragon off to the playground, with a flag to win. */
const adventure = [
  place(cloud(70), { x: -56, y: 74 }) + place(cloud(56), { x: 66, y: 82 }),
  place(emoji('rocket', 62), { x: -66, y: -42, turn: -8 }),
  place(emoji('triangular-flag', 62), { x: 74, y: -20 }),
  place(figure('dragon', 'laughing', 'waving'), { x: 4, y: -10, scale: 0.86, flip: true }),
  place(sparkle(26), { x: -20, y: -88 }) + place(sparkle(18), { x: 50, y: -80 }),
].join('');

/** Where a child may learn: 230 square, without a ground of their own. */
export const areas = { challenge: adventure, childMode: exploring, parentMode: readingTogether };
