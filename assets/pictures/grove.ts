/*
 * Supplies the plants, hills, skies and small ornaments from which the larger scenes are composed,
 * each as a string of SVG markup. Most are drawn at one fixed size around or upon a zero point and
 * then scaled, so callers only choose a size and a place. Nothing here is truly random: the same
 * arguments give the same drawing.
 */
import { box, circle, colours, ellipse, line, place, shape } from './svg';

/**
 * The fractional part of a large number, so at least 0 and below 1. Math.abs is needed because %
 * keeps the sign of a negative sine.
 */
const wobble = (step: number) => Math.abs(Math.sin(step * 12.9898) * 43758.5453) % 1;

/** Points spread evenly over a unit square, without a visible pattern and the same each time. */
export const scatter = (count: number, start = 0) =>
  Array.from({ length: count }, (_, index) => {
    // Counting goes on from start, so scatter(14) uses steps 1 to 14 and scatter(14, 14) uses 15
    // to 28, without repeating a point of the first call.
    const step = index + start + 1;
    return {
      x: (step * 0.754877 + wobble(step) * 0.14) % 1,
      y: (step * 0.56984 + wobble(step + 0.5) * 0.14) % 1,
    };
  });

/**
 * The petals reach about 10 from the middle, so dividing by 20 makes size roughly the final width:
 * 30 gives a scale of 1.5.
 */
export const blossom = (size: number, petal = colours.blossom) =>
  place(
    [0, 72, 144, 216, 288].map((turn) => place(ellipse(0, -5.6, 4.4, 5, petal), { turn })).join('') +
      circle(0, 0, 3, '#fff3b8'),
    { scale: size / 20 },
  );

export const plum = (size: number) =>
  place(
    circle(0, 0, 10, colours.plum) +
      ellipse(-3.6, -3.6, 2.8, 2, '#c58ac6', 'transform="rotate(-40 -3.6 -3.6)"') +
      line('M0-9Q0-13 3-15', colours.bark, 2) +
      shape('M2-13C5-19 12-19 15-17C12-12 7-11 2-13Z', '#8ddb74'),
    { scale: size / 20 },
  );

/**
 * Grows from its base at the zero point to x 100, so a length of 250 means a scale of 2.5 and a
 * turn swings the leaf around its base.
 */
export const leaf = (length: number, fill = '#6fd05c', rib = '#4aa93b') =>
  place(shape('M0 0C8-34 60-44 100-30C84 12 34 26 0 0Z', fill) + line('M4-1Q44-20 82-26', rib, 4), {
    scale: length / 100,
  });

export interface Greens {
  crown: string;
  light: string;
  shade: string;
  /** The colour of the trunk. */
  bark?: string;
  /** Too far away to see blossoms and plums. */
  bare?: boolean;
}
/**
 * Leaves out bark and bare on purpose of the defaults: trunk then falls back to its own colour,
 * and tree adds fruits and flowers.
 */
const summer: Greens = { crown: '#63c74e', light: '#7dd567', shade: '#4fb03d' };

/** The crown alone, 200 wide around its middle. */
export const crown = ({ crown, light, shade } = summer) =>
  [
    circle(-58, 26, 42, shade) + circle(58, 26, 42, shade) + ellipse(0, 44, 56, 40, shade),
    circle(-60, 8, 40, crown) + circle(60, 8, 40, crown) + circle(0, 16, 58, crown),
    circle(-34, -32, 44, crown) + circle(34, -32, 44, crown) + circle(0, -44, 42, crown),
    circle(-38, -40, 26, light) + circle(-4, -56, 22, light) + circle(-62, -4, 18, light),
  ].join('');

/**
 * Its top at -70 stays hidden: tree raises the crown by 118, so the crown's lowest point, 84 below
 * its middle, comes to -34 and is painted over the trunk.
 */
export const trunk = (colour = colours.bark) =>
  shape('M-13-70C-10-40-12-16-26 0H26C12-16 10-40 13-70Z', colour);

const fruits = [
  [-58, 14],
  [-24, 40],
  [20, 14],
  [56, 30],
  [-10, -22],
  [44, -26],
  [-52, -30],
]
  .map(([x, y]) => place(plum(22), { x, y }))
  .join('');
const flowers = [
  [-78, 2],
  [-30, 8],
  [-34, -54],
  [14, -54],
  [74, 0],
  [24, 54],
  [20, -18],
]
  .map(([x, y]) => place(blossom(20), { x, y }))
  .join('');

/** A tree of the grove, 200 wide, standing on its zero point. */
export const tree = (greens = summer) =>
  trunk(greens.bark) + place(crown(greens) + (greens.bare ? '' : fruits + flowers), { y: -118 });

/**
 * Spans 92 before scaling, from -44 to 48, so a width of 230 gives 2.5.
 */
export const cloud = (width: number, fill = '#fff') =>
  place(
    circle(-26, 0, 18, fill) +
      circle(0, -10, 26, fill) +
      circle(28, -2, 20, fill) +
      box(-44, -4, 92, 22, 11, fill),
    {
      scale: width / 92,
    },
  );

export const tuft = (colour: string) => line('M-8 0Q-9-9-14-12M0 0V-15M8 0Q9-9 14-12', colour, 4);

/** A hill from edge to edge whose back rises and falls as the heights say. */
export function hill(width: number, bottom: number, heights: number[], fill: string) {
  // Needs at least two heights. Three heights over a width of 240 lie 120 apart.
  const step = width / (heights.length - 1);
  const points = heights.map((y, index) => ({ x: index * step, y }));
  // Because slice drops the first point, points[index] is the one before the current. Both control
  // points sit halfway across, each level with its own end, so the back runs flat through every
  // height and the pieces meet without a kink. From 0,146 to 120,134 this gives C60 146 60 134 120
  // 134.
  const curve = points.slice(1).map(({ x, y }, index) => {
    const from = points[index];
    const middle = (from.x + x) / 2;
    return `C${middle} ${from.y} ${middle} ${y} ${x} ${y}`;
  });
  return shape(`M0 ${heights[0]}${curve.join('')}V${bottom}H0Z`, fill);
}

/**
 * The box finds its gradient through the fixed id, so keep to one sky in a document. At least two
 * colours are needed, as the offsets divide by the number of stops less one.
 */
export function sky(width: number, height: number, stops: string[]) {
  const rows = stops.map(
    (colour, index) => `<stop offset="${index / (stops.length - 1)}" stop-color="${colour}"/>`,
  );
  return `<linearGradient id="sky" x2="0" y2="1">${rows.join('')}</linearGradient>${box(0, 0, width, height, 0, 'url(#sky)')}`;
}

export const sun = circle(0, 0, 46, '#fff2b0') + circle(0, 0, 34, '#ffd95c');

const fencePost = shape(
  'M-8 0V-44Q-8-48-5-51L0-56L5-51Q8-48 8-44V0Z',
  '#fff',
  'stroke="#e3d3c0" stroke-width="2"',
);

export const fence = (posts: number, gap = 30) => {
  // Five posts at the default gap make 150: the posts stand from -60 to 60 and the rails run on
  // for 15 at either end.
  const width = (posts - 1) * gap + 30;
  const rail = (y: number) => box(-width / 2, y, width, 8, 4, '#fff', 'stroke="#e3d3c0" stroke-width="2"');
  const row = Array.from({ length: posts }, (_, index) =>
    place(fencePost, { x: (index - (posts - 1) / 2) * gap }),
  );
  return rail(-36) + rail(-18) + row.join('');
};

export const sparkle = (size: number, fill = '#ffd95c') =>
  place(shape('M0-10C1.5-3 3-1.5 10 0C3 1.5 1.5 3 0 10C-1.5 3-3 1.5-10 0C-3-1.5-1.5-3 0-10Z', fill), {
    scale: size / 20,
  });
