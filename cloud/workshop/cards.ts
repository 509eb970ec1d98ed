/*
 * Builds small SVG pictures as strings, each one a canvas with a viewBox and the shapes laid on
 * it.
 */
import { draw } from '../making/drawings';
import { line } from '../making/papers/colouring';
import { box, circle, faded } from '../making/shapes';
import { svg, type View } from '../making/stage';

const view: View = { box: '0 0 400 300', width: 480, height: 360 };
/**
 * The length of a thing's name picks the colour, so it stays the same each time: "sun" has 3
 * letters and gets "#dcf3cf".
 */
const grounds = ['#ffe9b8', '#d9f0ff', '#ffdfe6', '#dcf3cf', '#e8defa', '#ffe2c9'];

/** A thing on a ground of its own colour. */
export const card = (thing: string): string =>
  svg(
    view,
    box(0, 0, 400, 300, grounds[thing.length % grounds.length]) +
      faded(0.55, circle(200, 150, 132, '#ffffff')) +
      draw(thing, 200, 150, 196),
  );

/** A thing without its colours. */
export const lineDrawing = (thing: string): string =>
  svg({ ...view, width: 800, height: 600 }, box(0, 0, 400, 300, '#ffffff') + line(thing, 200, 150, 260));

const star = 100;
export const award = (stars: number): string =>
  svg(
    { box: `0 0 ${star * 2} ${star * 2}`, width: 320, height: 320 },
    Array.from({ length: stars }, (_, place) => {
      // The first star stands at the top and the others follow clockwise at equal steps. Four are
      // turned by 45 degrees, so they make a square and not a diamond: the first lands near (140,
      // 60). A single star has no distance from the middle and is drawn larger.
      const angle = (2 * Math.PI * place) / stars - Math.PI / 2 + (stars === 4 ? Math.PI / 4 : 0);
      const far = stars > 1 ? star * 0.56 : 0;
      const [x, y] = [star + far * Math.cos(angle), star + far * Math.sin(angle)];
      return draw('star', x, y, stars > 1 ? star * 0.86 : star * 1.8);
    }).join(''),
  );

/** A drawing alone, to lay over anything. */
export const sticker = (drawing: string): string =>
  svg({ box: '0 0 32 32', width: 256, height: 256 }, draw(drawing, 16, 16, 32));
