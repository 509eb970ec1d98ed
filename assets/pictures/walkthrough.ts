/*
 * Draws the square pages of a walkthrough as SVG strings, once, when the module loads. Each page
 * starts with a spot of colour and lays its pieces over it in the order of the list, later ones
 * covering earlier ones. Parts such as the signs, the clock and the keypad are drawn around their
 * own zero point, so that a page can move and scale them as a whole. A part has to stand above the
 * page that uses it, because the constants are worked out from top to bottom.
 */
import { figure, glasses, head } from './animals';
import { mark } from './brand';
import { fence, hill, leaf, sky, sparkle, tree } from './grove';
import { box, circle, colours, ellipse, emoji, framed, line, place, shape, text } from './svg';

/** Every page is 300 square: a soft spot of colour with the scene standing out of it. */
const spot = (colour: string) =>
  shape(
    'M150 22C222 8 288 66 284 146C282 226 226 284 148 280C66 278 14 226 18 148C20 76 78 34 150 22Z',
    colour,
  );

const inHand = (drawing: string, x: number, y: number, size: number, turn = 0) =>
  place(emoji(drawing, size), { x, y, turn });

/**
 * The squared step bends the row into an arch: the middle star sits at 150, 34, the outer ones at
 * 66, 62 and 234, 62, turned by 16 degrees to either side.
 */
const stars = [-2, -1, 0, 1, 2]
  .map((step) => inHand('star', 150 + step * 42, 34 + step * step * 7, 36, step * 8))
  .join('');

const safeGrove = [
  spot('#e3f5d8'),
  ellipse(150, 236, 132, 26, '#a5dc8c'),
  place(mark, { x: 150, y: 146, scale: 0.9 }),
  place(fence(8, 31), { x: 150, y: 258 }),
  inHand('shield', 244, 214, 66),
  line('M231 213L241 224L258 202', '#fff', 8),
  stars,
].join('');

const family =
  place(head('bear', 'laughing') + glasses, { x: -20, y: -8, scale: 0.56 }) +
  place(head('bear'), { x: 26, y: 14, scale: 0.4 });
/**
 * The white disc is 7 wider than the coloured one and shows as a rim.
 */
const signOf = (colour: string, drawing: string) =>
  circle(0, 0, 62, '#fff') + circle(0, 0, 55, colour) + drawing;
const withParent = signOf('#cfe5fb', family);
const alone = signOf('#cdeebf', place(head('cat'), { y: 8, scale: 0.66 }));

/**
 * The signs are painted after the paths and hide their upper ends: a sign reaches down to y 146, a
 * path ends at 130. A dash of 1 looks like a dot here, because line gives its strokes round ends.
 */
const twoPaths = [
  spot('#fdf0d5'),
  ellipse(150, 264, 112, 16, '#f6dca8'),
  line('M150 250C150 200 84 196 74 130', '#fff', 40) + line('M150 250C150 200 216 196 226 130', '#fff', 40),
  line('M150 262C150 200 84 196 74 130', colours.blue, 5, 'stroke-dasharray="1 14"'),
  line('M150 262C150 200 216 196 226 130', colours.green, 5, 'stroke-dasharray="1 14"'),
  place(withParent, { x: 74, y: 84 }) + place(alone, { x: 226, y: 84 }),
  place(figure('bear', 'thinking', 'thinking') + glasses, { x: 126, y: 196, scale: 0.72 }),
  place(figure('bear', 'happy', 'waving'), { x: 184, y: 220, scale: 0.5, flip: true }),
].join('');

/**
 * Drawn from its upper left corner, since framed cuts its window from 0, 0. The size of 168 by 108
 * must match the call of framed, and the shift by -84, -54 there is half of it.
 */
const tabletView = [
  sky(168, 108, ['#c4ebff', '#f3fbe8']) + hill(168, 108, [76, 66, 78], '#a5dc8c'),
  place(tree(), { x: 26, y: 80, scale: 0.36 }),
  place(figure('dragon', 'laughing'), { x: 110, y: 50, scale: 0.46 }),
].join('');
const turnArrow =
  line('M0-96A96 96 0 0 1 92-30', colours.orange, 11) + line('M70-42L94-26L106-52', colours.orange, 11);

/**
 * The dashed outline has the measures of the tablet with width and height exchanged, so it reads
 * as the same device held upright.
 */
const sideways = [
  spot('#dcedfb'),
  place(
    box(
      -66,
      -100,
      132,
      200,
      18,
      '#fff',
      'fill-opacity=".6" stroke="#a9cdee" stroke-width="5" stroke-dasharray="12 10"',
    ),
    { x: 150, y: 150 },
  ),
  place(
    box(-100, -66, 200, 132, 18, colours.ink) + place(framed(tabletView, 168, 108, 8), { x: -84, y: -54 }),
    { x: 150, y: 166 },
  ),
  place(turnArrow, { x: 158, y: 140 }),
].join('');

/**
 * Each dot is drawn at twelve o'clock and turned about the centre by 30 degrees an hour. Hours 0,
 * 3, 6 and 9 leave no remainder and get the larger dot.
 */
const hours = Array.from({ length: 12 }, (_, hour) =>
  place(circle(0, -62, hour % 3 ? 3 : 5, '#cdb3ce'), { turn: hour * 30 }),
);
/**
 * The green quarter runs from twelve to three, between the two hands. It comes before the hour
 * dots, which lie within its radius of 68 and would vanish beneath it.
 */
const clock = [
  circle(0, 0, 92, colours.plum) + circle(0, 0, 76, '#fff'),
  shape('M0 0V-68A68 68 0 0 1 68 0Z', '#bfe8ae'),
  hours.join(''),
  line('M0 0V-50', colours.ink, 8) + line('M0 0H38', colours.ink, 8) + circle(0, 0, 8, colours.orange),
  line('M0-92Q0-106 8-114', colours.bark, 8) +
    place(leaf(56, '#8fdb6c', '#5db944'), { x: 4, y: -104, turn: 8 }),
].join('');

const playTime = [
  spot('#f3e3f3'),
  place(clock, { x: 136, y: 152 }),
  place(figure('dog', 'happy', 'waving'), { x: 238, y: 190, scale: 0.72 }),
].join('');

const filmsAndGames = [
  spot('#fde7d0'),
  ellipse(150, 262, 120, 16, '#f8d4ae'),
  place(figure('cat', 'laughing', 'down'), { x: 96, y: 150, scale: 0.98 }),
  place(figure('dragon', 'happy', 'down'), { x: 208, y: 150, scale: 0.98 }),
  inHand('clapper-board', 92, 224, 72, -6),
  inHand('video-game', 210, 226, 78, 6),
  inHand('musical-note', 150, 52, 30, 8),
  place(sparkle(26), { x: 44, y: 84 }) + place(sparkle(20), { x: 262, y: 76 }),
].join('');

const key = (digit: number) => {
  // Counting from zero turns a digit into column and row: 6 becomes 5, column 2 and row 1, thus x
  // 34 and y 0.
  const x = -34 + ((digit - 1) % 3) * 34;
  const y = -34 + Math.floor((digit - 1) / 3) * 34;
  // The text sits 7 lower than the circle's middle because its y is the baseline, not the centre
  // of the digit.
  return (
    circle(x, y, 14.5, digit === 4 ? '#ffd95c' : '#fff') +
    text(String(digit), { x, y: y + 7, size: 20, fill: colours.ink })
  );
};
const keypad = [
  box(-60, -88, 120, 152, 22, colours.green),
  box(-46, -76, 92, 24, 12, '#fff') + [-24, -8, 8].map((x) => circle(x, -64, 5, colours.ink)).join(''),
  place([1, 2, 3, 4, 5, 6, 7, 8, 9].map(key).join(''), { y: 6 }),
].join('');

/**
 * The arm is drawn after the keypad, whose left edge is near x 149; otherwise the end of the arm
 * at 168 would be hidden.
 */
const parentsOnly = [
  spot('#e3f5d8'),
  ellipse(150, 262, 120, 16, '#c4e8b2'),
  place(figure('bear', 'happy', 'down') + glasses, { x: 92, y: 146, scale: 1.1 }),
  place(keypad, { x: 214, y: 160, scale: 1.08 }),
  line('M122 210Q150 216 168 190', '#a06a44', 16),
  inHand('locked', 258, 76, 58, 10),
].join('');

/**
 * The knob of the switch is a white disc over a wider, half clear one that sits 2 lower and serves
 * as its shadow.
 */
const switching = [
  spot('#dcedfb'),
  box(26, 92, 248, 124, 62, '#fff') + box(34, 100, 232, 108, 54, colours.green),
  place(head('bear', 'laughing') + glasses, { x: 82, y: 156, scale: 0.5 }) +
    place(head('bear'), { x: 124, y: 170, scale: 0.36 }),
  circle(212, 156, 50, '#3f9f2e', 'opacity=".5"') + circle(212, 154, 48, '#fff'),
  place(head('cat'), { x: 212, y: 162, scale: 0.66 }),
  line('M104 62Q150 34 196 62', colours.orange, 10) + line('M196 38V63L171 66', colours.orange, 10),
  line('M196 246Q150 274 104 246', colours.blue, 10) + line('M104 270V245L129 242', colours.blue, 10),
].join('');

export const walkthrough = [safeGrove, twoPaths, sideways, playTime, filmsAndGames, parentsOnly, switching];
