/*
 * Draws children's pictures and crafts as SVG strings, all built once when the module loads and
 * the same at every run. Small helpers draw a motif at a point, `made` gives it a material, and
 * `sheet` lays it on a tilted paper of 960 by 700 whose top left corner is then the origin.
 * 'plate-lion' has no sheet, so it uses the coordinates of the whole photo and is centred on 600
 * 450. The materials are references by id, so the drawings need the definitions that `savePhoto`
 * puts in front of them.
 */
import { draw } from '../drawings';
import { box, circle, ellipse, moved, path, scattered, stroke } from '../shapes';
import { made, sheet } from './photo';

/** A shape filled the way a child does: back and forth, not quite to the edges. */
function scribble(x: number, y: number, width: number, height: number, colour: string): string {
  // About one line for every 11 units, drawn 9 wide, so the ground shows through between them. A
  // width of 176 gives 16 lines that each move 11 to the right.
  const turns = Math.round(width / 11);
  // Starting at the bottom left, even lines run up to `y` and odd ones back down to `y + height`.
  // The last one ends at exactly `x + width`.
  const zigzag = Array.from(
    { length: turns },
    (_, i) => `L${x + ((i + 1) * width) / turns} ${i % 2 ? y + height : y}`,
  ).join('');
  return stroke(`M${x} ${y + height}${zigzag}`, colour, 9);
}

/**
 * Nine rays, 40 degrees apart, close the full turn of 360. Each is drawn straight down from the
 * centre and then turned about it; with a radius of 62 it runs from 80 to 132, which leaves a gap
 * of 18 around the sun.
 */
const rays = (x: number, y: number, r: number, colour: string) =>
  Array.from({ length: 9 }, (_, i) => moved(x, y, stroke(`M0 ${r + 18}V${r + 70}`, colour, 10), i * 40)).join(
    '',
  );

/**
 * `x` and `y` are the middle of the blossom, and the stem goes 74 down from there. The order
 * matters: the petals cover the top of the stem, and the yellow disc covers the inner ends of the
 * petals.
 */
const daisy = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}V${y + 74}M${x} ${y + 50}q20 -22 30 -10`, '#3f9a4a', 8) +
  [0, 60, 120, 180, 240, 300].map((turn) => moved(x, y, ellipse(0, -20, 10, 15, colour), turn)).join('') +
  circle(x, y, 10, '#ffd23d');

/**
 * The origin is in the body, with the head 84 above it and the feet 130 below, all multiplied by
 * `size`. To stand someone on the ground, count back from the feet: 440 with a size of 1.35 puts
 * them at 440 + 175.5 = 615.5, inside the green band that starts at 600. Limbs come first so that
 * the clothes hide where they join, and the hair comes after the face so that it lies on top.
 */
const person = (x: number, y: number, size: number, colour: string, hair: string, skirt: boolean) =>
  moved(
    x,
    y,
    stroke('M-16 60V130M16 60V130M-16 130h-16M16 130h16M-28 -6L-74 30M28 -6L74 30', '#5a4037', 9) +
      (skirt ? path('M0 -40L50 72H-50Z', colour) : box(-32, -36, 64, 104, colour, 8)) +
      circle(0, -84, 44, '#ffdcc2') +
      stroke(hair, '#3a2a24', 11) +
      circle(-15, -88, 5, '#2b2b33') +
      circle(15, -88, 5, '#2b2b33') +
      stroke('M-18 -68Q0 -48 18 -68', '#d8433f', 6),
    0,
    size,
  );

/**
 * Both hair lines use the units of `person`, where the head is a circle of 44 around 0 -84. They
 * follow that circle, so they have to change with it.
 */
const shortHair = 'M-40 -102Q-30 -134 0 -130Q30 -134 40 -102M-24 -124l6 18M0 -130v20M24 -124l-6 18';
const longHair = 'M-44 -50Q-60 -130 0 -132Q60 -130 44 -50M-20 -122Q0 -104 24 -122';

/**
 * The point at the bottom lies 30 times `size` below `y`, not on it.
 */
const heart = (x: number, y: number, size: number) =>
  moved(x, y, path('M0 30C-60 -10 -30 -50 0 -20C30 -50 60 -10 0 30Z', '#f2494b'), 0, size);

/**
 * Gives every matching fill the same colour, so that the drawing becomes one flat print of a hand.
 * The pattern finds only fills written as attributes with lower-case hex digits; others keep their
 * colour.
 */
const hand = (x: number, y: number, size: number, colour: string, turn: number) =>
  draw('hand-with-fingers-splayed-light', x, y, size, { turn }).replace(
    /fill="#[0-9a-f]{3,6}"/g,
    `fill="${colour}"`,
  );

/**
 * Half a disc with its straight side at `x` and its round side to the right, where the fish has
 * its tail.
 */
const scale = (x: number, y: number, colour: string) =>
  made('glued', path(`M${x} ${y - 44}a44 44 0 0 1 0 88Z`, colour));

/**
 * A strip of the mane, drawn upwards from the centre of the plate and then turned around it. It
 * begins 210 from the centre while the plate has a radius of 232, so the plate, drawn later, hides
 * the inner ends. The 24 strips of 15 degrees make the full circle.
 */
const strip = (turn: number, colour: string) =>
  moved(600, 450, made('glued', path('M-26 -210L-34 -352Q0 -384 34 -352L26 -210Z', colour)), turn);

/**
 * The shape has to be drawn around 0 0, as the three stamps below are; otherwise the turn would
 * also carry it away from `x` and `y`.
 */
const print = (x: number, y: number, shape: string, colour: string, turn: number) =>
  moved(x, y, path(shape, colour), turn);

const star = 'M0 -52L15 -17L52 -15L23 9L33 46L0 25L-33 46L-23 9L-52 -15L-15 -17Z';
const flower =
  'M0 -16C-20 -70 20 -70 0 -16C50 -46 60 -6 14 -4C56 20 24 52 6 12C0 62 -40 48 -10 8C-58 18 -56 -26 -14 -6C-50 -44 -16 -62 0 -16Z';
/**
 * Body and leaf are two closed outlines in one path, so a single colour fills both, as with one
 * stamp.
 */
const fruit = 'M0 -36C-50 -60 -60 46 0 48C60 46 50 -60 0 -36ZM-4 -44q4 -24 22 -24l-8 26Z';

/** Paintings and crafts of the children, as their parents photograph them. */
export const crafts = {
  'sunny-house': sheet(
    '#fffdf6',
    -2.5,
    made(
      'crayon',
      circle(160, 156, 62, '#ffc61a') +
        rays(160, 156, 62, '#ff9d1a') +
        scribble(30, 560, 900, 110, '#6cc24a') +
        scribble(330, 330, 300, 240, '#f7a13d') +
        stroke('M330 330H630V570H330Z', '#a8552a', 10) +
        scribble(392, 250, 176, 76, '#e0483e') +
        stroke('M290 336L480 176L670 336Z', '#b52e2e', 11) +
        box(446, 460, 70, 112, '#7a4a2b', 6) +
        box(356, 380, 66, 62, '#7cc8f0') +
        box(544, 380, 66, 62, '#7cc8f0') +
        stroke('M389 380v62M356 411h66M577 380v62M544 411h66', '#ffffff', 6) +
        daisy(120, 490, '#f27ab0') +
        daisy(220, 510, '#9a62c9') +
        daisy(750, 500, '#f2494b') +
        daisy(860, 480, '#f27ab0') +
        stroke('M700 130q40 -50 80 0q40 -40 70 6q30 44 -30 50H690q-50 -20 10 -56', '#5aaee6', 10),
    ),
  ),
  'handprint-tree': sheet(
    '#fbf7ea',
    1.8,
    made(
      'paint',
      path(
        'M440 690Q470 520 452 400L360 300L392 282L470 350L480 240H516L522 360L610 270L640 294L548 410Q536 540 570 690Z',
        '#8a5a3c',
      ) +
        [
          [300, 270, -50, '#56c244'],
          [390, 160, -24, '#f2b93b'],
          [510, 120, 4, '#e8604c'],
          [630, 170, 28, '#56c244'],
          [710, 280, 54, '#e59800'],
          [250, 400, -74, '#f2b93b'],
          [750, 410, 78, '#8e4a8f'],
          [580, 260, 14, '#f2b93b'],
          [420, 280, -12, '#e59800'],
        ]
          .map(([x, y, turn, colour]) => hand(Number(x), Number(y), 170, String(colour), Number(turn)))
          .join('') +
        scribble(60, 640, 840, 40, '#8fca6a'),
    ),
  ),
  'paper-fish': sheet(
    '#4aa5d8',
    -1.2,
    made('glued', path('M0 600Q120 560 240 600T480 600T720 600T960 600V700H0Z', '#f3d79a')) +
      made('glued', path('M120 610Q70 480 130 380Q180 480 150 610Z', '#3f9f6a')) +
      made('glued', path('M190 620Q160 520 220 450Q250 540 220 620Z', '#62bf7f')) +
      made('glued', path('M690 330L880 200Q850 330 880 460Z', '#f27a3d')) +
      made('glued', ellipse(500, 330, 250, 160, '#ffb938')) +
      [0, 1, 2, 3]
        .map((i) =>
          [250, 330, 410]
            .map((y) =>
              scale(
                480 + i * 52 + (y === 330 ? 22 : 0),
                y,
                ['#f2605c', '#ffe08a', '#8e4a8f', '#56c244'][(i + y) % 4],
              ),
            )
            .join(''),
        )
        .join('') +
      made('glued', circle(360, 290, 34, '#ffffff')) +
      circle(352, 292, 16, '#2b2b33') +
      stroke('M282 380Q310 404 344 392', '#b5452a', 9) +
      [
        [170, 210, 26],
        [210, 140, 18],
        [180, 80, 12],
      ]
        .map(([x, y, r]) => made('glued', circle(x, y, r, '#d9f2fb')))
        .join(''),
  ),
  'plate-lion':
    Array.from({ length: 24 }, (_, i) => strip(i * 15, ['#f08a2c', '#ffc03d', '#d9622b'][i % 3])).join('') +
    made('lying', circle(600, 450, 232, '#fff3d6')) +
    Array.from({ length: 48 }, (_, i) => moved(600, 450, stroke('M0 -196V-222', '#eadbb4', 4), i * 7.5)).join(
      '',
    ) +
    circle(600, 450, 186, '#ffe2a0') +
    made(
      'crayon',
      circle(530, 410, 17, '#2b2b33') +
        circle(670, 410, 17, '#2b2b33') +
        path('M566 464Q600 450 634 464L600 504Z', '#b5452a') +
        stroke('M600 504V530Q566 570 534 540M600 530Q634 570 666 540', '#5a4037', 9) +
        stroke('M500 500L410 482M500 522L412 530M700 500L790 482M700 522L788 530', '#5a4037', 6) +
        circle(500, 480, 24, '#ff9d9d') +
        circle(700, 480, 24, '#ff9d9d'),
    ),
  'my-family': sheet(
    '#fffdf8',
    2.2,
    made(
      'crayon',
      scribble(30, 600, 900, 70, '#8fd06a') +
        person(190, 440, 1.35, '#3f86d6', shortHair, false) +
        person(410, 450, 1.25, '#e0508a', longHair, true) +
        person(600, 500, 0.9, '#f2a01e', longHair, true) +
        person(760, 520, 0.78, '#56b544', shortHair, false) +
        stroke('M832 470Q860 400 850 330', '#5a4037', 6) +
        ellipse(852, 270, 44, 56, '#f2494b') +
        heart(300, 130, 1.3) +
        heart(520, 100, 0.9) +
        heart(700, 150, 1.1) +
        stroke('M60 90q30 -40 64 0q34 -30 56 8', '#5aaee6', 10),
    ),
  ),
  'potato-prints': sheet(
    '#fdf6e6',
    -1.6,
    made(
      'paint',
      scattered(28, 6)
        .map(({ x, z }, i) => {
          // The 28 prints fill 7 columns and 4 rows. Number 9 falls in column 2 of row 1, which is
          // placed at 358 270.
          const [column, row] = [i % 7, Math.floor(i / 7)];
          // One step across or down moves on by one of three shapes, so neighbours in a row or
          // column differ. Number 9 has 2 + 1 = 3, which wraps to the star.
          const shape = [star, flower, fruit][(column + row) % 3];
          // Colours move on by one across and by two down, out of five, so they don't repeat next
          // to each other either, nor run in step with the shapes.
          const colour = ['#e8604c', '#3f86c9', '#8e4a8f', '#f2a01e', '#4aa84a'][(column + row * 2) % 5];
          // Only the tilt is scattered, the grid itself is regular. `x` and `z` lie from 0 to
          // below 1, so the tilt goes from -25 to just under 35 degrees.
          return print(110 + column * 124, 110 + row * 160, shape, colour, (x - 0.5) * 50 + z * 10);
        })
        .join(''),
    ),
  ),
};
