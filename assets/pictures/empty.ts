/*
 * Joins pieces of SVG markup into ready strings, one for each picture, once when the module loads.
 * The order of the pieces is the order of depth: SVG paints later elements over earlier ones, so
 * moving an entry changes what covers what.
 */
import { figure, head } from './animals';
import { cloud, leaf, tuft } from './grove';
import { box, colours, ellipse, emoji, line, pair, place } from './svg';

/**
 * Shared by both pictures that are 320 wide, hence its middle at 160.
 */
const ground = ellipse(160, 236, 150, 20, '#c9ebb4');

/**
 * Drawn around its own zero point, so that one call of place can move and tilt the whole tablet.
 */
const sleepingTablet = [
  box(-42, -30, 84, 60, 10, colours.ink) + box(-34, -22, 68, 44, 4, '#cfe5fb'),
  pair(line('M-20-4Q-14 2-8-4', colours.ink, 3)) + line('M-5 8Q0 12 5 8', colours.ink, 3),
].join('');

/** The plug is out: 320 by 260. */
export const offline = [
  place(cloud(110, '#dcebf7'), { x: 70, y: 56 }) + place(cloud(80, '#e6f1fa'), { x: 262, y: 80 }),
  ground,
  line('M74 184C74 250 120 244 160 240S236 244 262 218', colours.ink, 6),
  place(emoji('electric-plug', 56), { x: 74, y: 166 }),
  place(sleepingTablet, { x: 262, y: 200, turn: 6 }),
  place(figure('dog', 'thinking', 'thinking'), { x: 160, y: 126 }),
].join('');

/** A cat that looks for something under a leaf: 320 by 260. */
export const nothingHere = [
  ground,
  place(tuft('#9fd386'), { x: 50, y: 228 }) + place(tuft('#9fd386'), { x: 262, y: 236 }),
  place(head('cat', 'thinking'), { x: 168, y: 194, scale: 1.1 }),
  place(leaf(250), { x: 42, y: 122, turn: 4 }),
  line('M42 122Q22 150 26 212', '#4aa93b', 9),
  ellipse(104, 156, 15, 11, '#f0912a') + ellipse(238, 142, 15, 11, '#f0912a'),
].join('');

/**
 * Later coins cover earlier ones. The index also sets the turn, 46 for the third coin, so
 * reordering the list changes both.
 */
const heap = [
  [58, 140],
  [88, 150],
  [236, 146],
  [208, 152],
  [72, 122],
  [224, 128],
] as const;
/** A bear among its coins: 300 by 170. */
export const coins = [
  place(figure('bear', 'happy', 'waving'), { x: 150, y: 66, scale: 0.9 }),
  ...heap.map(([x, y], count) => place(emoji('coin', 46), { x, y, turn: count * 23 })),
  place(emoji('sparkles', 34), { x: 44, y: 60 }) + place(emoji('sparkles', 26), { x: 254, y: 76 }),
].join('');
