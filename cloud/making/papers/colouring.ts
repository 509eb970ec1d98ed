/*
 * Makes colouring pages out of the coloured drawings by turning their fills white and giving them
 * a grey outline. Very dark fills stay, so that eyes do not vanish. The row of crayons is built
 * once and shared by both pages.
 */
import { draw } from '../drawings';
import { box, faded, path, stroke } from '../shapes';
import { words } from '../words';
import { type Paper, write } from './paper';
import { a4, heading } from './worksheet';

/**
 * All three parts must be below 80, and the colour needs six digits: #212121 is 33 three times and
 * dark, while #433b6b is not because its blue is 107.
 */
const isDark = (colour: string) => [1, 3, 5].every((i) => Number.parseInt(colour.slice(i, i + 2), 16) < 80);

/** Only its lines, as thick in a small drawing as in a large one; what is dark, like eyes, stays. */
export function line(name: string, x: number, y: number, size: number): string {
  // `draw` scales by size / 32, outlines included, so 60 / size cancels the size: the line is
  // about 1.9 thick on the page, whether the drawing is 84 or 300 wide.
  const white = `fill="#ffffff" stroke="#50505a" stroke-width="${(60 / size).toFixed(2)}"`;
  // Only fills written as six small hex digits or as #fff are replaced; other kinds of fill stay
  // as they are.
  return draw(name, x, y, size).replace(/fill="(#[0-9a-f]{6}|#fff)"/g, (fill, colour: string) =>
    colour !== '#fff' && isDark(colour) ? fill : white,
  );
}

const ground = stroke('M40 690Q180 640 300 690T556 680', '#50505a', 2);

/**
 * `x` is the middle; the tip is 34 above `y` and the foot 26 below it. The pale bands come last,
 * over the colour.
 */
const crayon = (x: number, y: number, colour: string) =>
  path(`M${x - 9} ${y - 14}L${x} ${y - 34}L${x + 9} ${y - 14}Z`, colour) +
  box(x - 12, y - 14, 24, 40, colour, 4) +
  faded(0.4, box(x - 12, y - 6, 24, 5, '#ffffff') + box(x - 12, y + 12, 24, 5, '#ffffff'));

/**
 * Six crayons 75 apart, with middles from 110 to 485.
 */
const crayons = ['#56c244', '#e59800', '#428bd4', '#8e4a8f', '#f2494b', '#ffd34d']
  .map((colour, i) => crayon(110 + i * 75, 792, colour))
  .join('');

export const colouring: Paper = {
  slug: 'colour-the-grove',
  name: words('梅子林填色', '梅子林涂色', 'Colour the Plum Grove'),
  ...a4,
  pages: [
    heading('梅子林填色', 'Colour the plum grove') +
      line('sun-with-face', 470, 190, 130) +
      line('deciduous-tree', 180, 360, 300) +
      line('owl', 180, 300, 84) +
      line('butterfly', 400, 350, 130) +
      line('rabbit', 420, 560, 190) +
      line('tulip', 270, 610, 120) +
      line('mushroom', 90, 620, 100) +
      ground +
      crayons,
    heading('大海的朋友', 'Friends in the sea') +
      line('spouting-whale', 200, 270, 270) +
      line('sailboat', 460, 200, 150) +
      line('tropical-fish', 430, 420, 170) +
      line('octopus', 160, 520, 200) +
      line('turtle', 420, 600, 190) +
      line('crab', 250, 680, 90) +
      write('你喜歡哪一個？ Which one do you like best?', 297, 738, 14, 'chinese') +
      crayons,
  ],
};
