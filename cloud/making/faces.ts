import { ellipse, moved, stroke } from './shapes';

export const smile = (x: number, y: number, width: number, colour = '#402a32') =>
  stroke(`M${x - width / 2} ${y}q${width / 2} ${width * 0.55} ${width} 0`, colour, width * 0.16);

/** Two eyes, a smile and red cheeks for things that have no face; about as wide as the size. */
export const face = (x: number, y: number, size: number, turn = 0) =>
  moved(
    x,
    y,
    ellipse(-26, -8, 6, 9, '#402a32') +
      ellipse(26, -8, 6, 9, '#402a32') +
      ellipse(-42, 8, 9, 6, '#ff8f8f') +
      ellipse(42, 8, 9, 6, '#ff8f8f') +
      smile(0, 4, 26),
    turn,
    size / 100,
  );
