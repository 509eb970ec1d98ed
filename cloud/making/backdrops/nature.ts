/*
 * Builds pieces of outdoor scenery as strings of SVG that a backdrop joins with plus signs, so
 * what comes later is painted over what came earlier. Most pieces are drawn around 0 0 in units of
 * their own, with up as negative y, and then handed to `moved` with a scale worked out from the
 * size asked for. The flowers and stars instead spread over a stage 1200 wide, from places that
 * `scattered` gives. The hills reach 2100 to the right of their start, so a shift from 0 to 900
 * leaves no gap at either side.
 */
import { circle, ellipse, faded, moved, path, scattered, stroke } from '../shapes';

/** Gentle waves or hills over the whole stage, down to its lower edge. */
export const hills = (top: number, height: number, colour: string, shift = 0) =>
  path(`M${-shift} ${top}q150 ${-2 * height} 300 0${'t300 0'.repeat(6)}V620H${-shift}Z`, colour);

/**
 * The outline is roughly 100 units across, so `size` is about the width on the stage: 120 gives a
 * scale of 1.2.
 */
export const cloud = (x: number, y: number, size: number, colour = '#ffffff') => {
  const puffs = path(
    'M-46 20a20 20 0 0 1 4 -39a28 28 0 0 1 52 -8a22 22 0 0 1 34 17a16 16 0 0 1 -2 30Z',
    colour,
  );
  return moved(x, y, puffs, 0, size / 100);
};

/**
 * The pale halo comes first so that the disc covers its middle; for r = 42 it reaches 60.9 from
 * the centre.
 */
export const sun = (x: number, y: number, r: number) =>
  faded(0.45, circle(x, y, r * 1.45, '#fff1b0')) + circle(x, y, r, '#ffd34d');

/**
 * In the tree's own units, with the foot of the trunk at 0 0. Each place lies within a circle of
 * the crown, so move them together with it.
 */
const plums = [
  [-34, -112],
  [2, -136],
  [36, -108],
  [-8, -92],
  [22, -78],
];

/**
 * The top circle of the crown ends at -168, hence the division by 170. At a height of 440
 * everything grows about 2.6 times, the plums too.
 */
export function plumTree(x: number, y: number, height: number): string {
  const trunk = path('M-9 0L-6 -78H6L10 0Z', '#8a5a3c') + stroke('M0 -50L20 -78M0 -56L-18 -80', '#8a5a3c', 7);
  const crown =
    circle(-26, -96, 38, '#5cae4a') + circle(26, -96, 40, '#5cae4a') + circle(0, -128, 40, '#6fc25b');
  const fruit = plums.map(([px, py]) => circle(px, py, 7.5, '#8e4a8f')).join('');
  return moved(x, y, trunk + crown + fruit, 0, height / 170);
}

const flower = (x: number, y: number, petals: string) =>
  stroke(`M${x} ${y}v12`, '#4f9c45', 3) + circle(x, y, 6, petals) + circle(x, y, 2.4, '#fff4c2');

/**
 * `z` picks the petals: 0.5 gives index 1, yellow. It has to stay below 1, since index 3 has no
 * colour. The flowers' middles lie between `top` and 590.
 */
export const flowers = (count: number, top: number) =>
  scattered(count, 4)
    .map(({ x, y, z }) =>
      flower(x * 1200, top + y * (590 - top), ['#ffffff', '#ffd34d', '#f7a8c8'][Math.floor(z * 3)]),
    )
    .join('');

/**
 * The long arc stops short of a full round and leaves a notch at the right. The darker ellipse
 * sits 8 lower and is painted first, as a shadow on the water.
 */
export function lilyPad(x: number, y: number, width: number): string {
  const leaf =
    path('M0 0L46 -8A50 16 0 1 0 48 6Z', '#4fae55') +
    stroke('M0 0L-34 2M0 0L-8 11M0 0L-12 -11', '#7cca6c', 2);
  return moved(x, y, ellipse(0, 8, 50, 15, '#3b93a8') + leaf, 0, width / 100);
}

/**
 * The tallest stalk ends at -92 and its brown head adds 18, which makes the 110 that the height is
 * divided by. The third stalk has no head.
 */
export function reeds(x: number, y: number, height: number): string {
  const stalks = stroke('M0 0Q-6 -50 -4 -92M14 0Q16 -40 24 -72M-14 0Q-20 -36 -30 -56', '#5aa552', 5);
  return moved(x, y, stalks + stroke('M-4 -92v-18M24 -72v-16', '#8a5a3c', 11), 0, height / 110);
}

/**
 * Here `size` is a plain factor, not a width, and the point is the middle of the lowest and
 * largest bubble.
 */
export const bubbles = (x: number, y: number, size = 1) =>
  moved(
    x,
    y,
    faded(0.75, circle(0, 0, 13, '#d9f6ff') + circle(18, -34, 9, '#d9f6ff') + circle(-4, -62, 6, '#d9f6ff')),
    0,
    size,
  );

/**
 * One number sets both size and colour, so the yellow stars are also the largest: above 0.7 the
 * radius is more than 3.56, up to 4.4.
 */
export const stars = (count: number, below = 600) =>
  scattered(count, 2)
    .map(({ x, y, z }) => circle(x * 1200, y * below, 1.6 + z * 2.8, z > 0.7 ? '#ffe9a0' : '#ffffff'))
    .join('');
