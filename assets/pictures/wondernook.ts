import { leaf, scatter, sparkle } from './grove';
import { box, circle, colours, ellipse, emoji, line, place, text } from './svg';

/** An owl that knows much looks out of its hollow: 200 square. */
export const nook = [
  circle(100, 104, 84, colours.bark) + circle(94, 97, 76, '#b07a58'),
  line('M30 70Q22 104 34 140M168 62Q180 104 166 146', '#8a5a3d', 5),
  ellipse(100, 108, 62, 64, '#ffdf94'),
  `<clipPath id="hollow">${ellipse(100, 108, 62, 64, '#000')}</clipPath><g clip-path="url(#hollow)">${place(emoji('owl', 124), { x: 100, y: 118 })}</g>`,
  place(leaf(58), { x: 140, y: 34, turn: -12 }) +
    place(leaf(44, '#8ddb74', '#5fb84c'), { x: 136, y: 36, turn: -48 }),
  place(sparkle(30), { x: 34, y: 30 }),
].join('');

const TINTS = ['#ffe3a6', '#ffd9c2', '#dff0c9', '#d9e8fb'];

/** Where one wonders: 800 square, cut at its edges as the screen needs it. */
export const wonder = [
  box(0, 0, 800, 800, 0, '#fff4d6'),
  ...scatter(30).map(({ x, y }, turn) => {
    const at = { x: x * 800, y: y * 800, turn: ((turn * 47) % 50) - 25 };
    const tint = TINTS[turn % TINTS.length];
    if (turn % 3 === 0) return place(text('?', { size: 90, fill: tint, y: 30 }), at);
    return turn % 3 === 1 ? place(sparkle(46, tint), at) : circle(at.x, at.y, 16 + (turn % 4) * 6, tint);
  }),
].join('');
