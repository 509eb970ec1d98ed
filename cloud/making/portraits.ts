/*
 * Builds the round portraits as SVG strings when the module loads. `portrait` stacks a background,
 * shoulders and a head, and `inCircle` cuts the result to a disc. Heads come from the cast or
 * straight from a drawing, and additions such as a cap are placed in the same square of 200.
 */
import { headOf, type Name } from './cast';
import { draw } from './drawings';
import { circle, ellipse, path } from './shapes';

const inCircle = (content: string) =>
  `<clipPath id="round">${circle(100, 100, 100, '#fff')}</clipPath><g clip-path="url(#round)">${content}</g>`;

/**
 * The shoulders reach from 154 down to 274, beyond the square, and rely on the round cut to end at
 * its edge.
 */
const portrait = (background: string, top: string, head: string) =>
  inCircle(circle(100, 100, 100, background) + ellipse(100, 214, 74, 60, top) + head);

/**
 * `extra` comes after the head and so lies on top of it.
 */
const ofCast = (who: Name, background: string, top: string, extra = '') =>
  portrait(background, top, headOf(who, 100, 98, 142) + extra);

/**
 * The lenses sit 19 to either side of the middle at 100, and the bridge spans 96 to 104, exactly
 * from rim to rim.
 */
const glasses =
  `<g fill="none" stroke="#7a3f52" stroke-width="4.5">` +
  `<circle cx="81" cy="106" r="15"/><circle cx="119" cy="106" r="15"/><path d="M96 104q4 -4 8 0"/></g>`;

const bow = path('M142 54l-22 -14v28ZM142 54l22 -14v28Z', '#ffd34d') + circle(142, 54, 7, '#e59800');

const cap =
  path('M46 72Q48 26 100 26Q152 26 154 72Q100 54 46 72Z', '#56c244') +
  path('M40 80Q100 46 160 80Q100 66 40 80Z', '#3f9a33');

/** Round pictures of the people of the demo families and their school, on a square of 200. */
export const portraits = {
  mum: ofCast('mum', '#ffd9a8', '#3fa796'),
  dad: ofCast('dad', '#bfe3f7', '#5b7fb5'),
  teacher: portrait(
    '#cdeec4',
    '#8e4a8f',
    draw('woman-light', 100, 98, 142, { dye: { '#212121': '#5b3524' } }) + glasses,
  ),
  mei: ofCast('mei', '#ffe08a', '#f0699b'),
  lok: ofCast('lok', '#c4e9a9', '#428bd4'),
  kit: ofCast('kit', '#d9cdf2', '#e59800', cap),
  yan: ofCast('yan', '#fbc9d8', '#8e4a8f', bow),
  baby: portrait('#cdeefb', '#ffffff', draw('baby-light', 100, 100, 142)),
};
