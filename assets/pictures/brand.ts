import { figure, head } from './animals';
import { blossom, crown, hill, sky, trunk } from './grove';
import { box, circle, colours, emoji, place, text } from './svg';

const fruits = [
  place(head('cat'), { x: -41, y: -40, scale: 0.65 }),
  place(head('bear'), { x: 40, y: -40, scale: 0.65 }),
  place(head('dragon'), { x: -42, y: 28, scale: 0.65 }),
  place(head('dog'), { x: 43, y: 30, scale: 0.65 }),
].join('');

const flowers = [
  { x: 0, y: -86 },
  { x: -84, y: -6 },
  { x: 86, y: -4 },
  { x: 1, y: 58 },
]
  .map((spot) => place(blossom(17), spot))
  .join('');

/** The tree whose fruits are the four animals, 200 square around its zero point. */
export const mark = place(trunk(), { y: 98, scale: 1.1 }) + place(crown(), { y: -10 }) + flowers + fruits;

const name = (size: number, anchor: 'middle' | 'start') =>
  text(`Plum<tspan fill="${colours.plum}">Grove</tspan>`, { size, anchor, fill: '#49b136' });

/** 200 square, with ground and sky up to the edges. */
export const appIcon =
  sky(200, 200, ['#bfeaff', '#f4fbe6']) +
  hill(200, 200, [172, 158, 174], '#c8ecb0') +
  hill(200, 200, [190, 176, 184], '#a5dc8c') +
  place(mark, { x: 100, y: 97, scale: 0.84 });

/** Android cuts both to a shape of its own, 200 square each, and is sure to show only the middle 122. */
export const iconGround =
  sky(200, 200, ['#bfeaff', '#f4fbe6']) +
  hill(200, 200, [142, 132, 143], '#c8ecb0') +
  hill(200, 200, [156, 146, 152], '#a5dc8c');
export const iconTree = place(mark, { x: 100, y: 98, scale: 0.56 });

const gaps = [
  [-40, -38],
  [38, -38],
  [-42, 24],
  [42, 24],
].map(([x, y]) => circle(x, y, 22, '#000'));
const white = { crown: '#fff', light: '#fff', shade: '#fff' };
/** Where the system gives it a colour: the tree with gaps for its fruits, 200 square around its zero point. */
export const markInWhite = [
  `<mask id="gaps">${box(-100, -100, 200, 200, 0, '#fff')}${gaps.join('')}</mask>`,
  `<g mask="url(#gaps)">${place(trunk('#fff'), { y: 98, scale: 1.1 })}${place(crown(white), { y: -10 })}</g>`,
].join('');

/** The four side by side, 470 wide and 190 high. */
export const fourAnimals = [
  place(figure('bear', 'laughing', 'down'), { x: 180, y: 70 }),
  place(figure('dragon', 'laughing', 'down'), { x: 296, y: 70 }),
  place(figure('cat'), { x: 68, y: 74 }),
  place(figure('dog'), { x: 404, y: 74, flip: true }),
].join('');

/** The tree with the name below, 240 square. */
export const bannerShort =
  place(mark, { x: 120, y: 94, scale: 0.9 }) + place(name(46, 'middle'), { x: 120, y: 228 });

/** The tree beside the name, 162.5 by 44, for a header. */
export const bannerLong =
  place(mark, { x: 23, y: 22, scale: 0.21 }) + place(name(21.5, 'start'), { x: 48, y: 30 });

/** The partner's magazine for parents, 200 square around its zero point. */
export const hearth =
  circle(0, 0, 92, '#fdebc8') +
  place(emoji('house', 128), { y: -2 }) +
  place(emoji('red-heart', 48), { x: 44, y: 46, turn: 8 });
