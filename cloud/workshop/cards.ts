import { draw } from '../making/drawings';
import { line } from '../making/papers/colouring';
import { box, circle, faded } from '../making/shapes';
import { svg, type View } from '../making/stage';

const view: View = { box: '0 0 400 300', width: 480, height: 360 };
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

/** A drawing alone, to lay over anything. */
export const sticker = (drawing: string): string =>
  svg({ box: '0 0 32 32', width: 256, height: 256 }, draw(drawing, 16, 16, 32));
