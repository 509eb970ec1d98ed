/*
 * Puts a head on a coloured disc for each name in a table of colours. Most heads come from the
 * shared animals, while two are assembled here; both kinds meet in one lookup.
 */
import { animals, eye, head, headShape, openMouth, stalk } from './animals';
import { circle, colours, ellipse, pair, place, shape } from './svg';

const rabbit = [
  pair(
    place(ellipse(0, 0, 11, 30, '#e9dff2') + ellipse(0, 4, 5, 20, '#ffb7d5'), { x: -25, y: -44, turn: -12 }),
  ),
  shape(headShape, '#f6f0fb'),
  pair(ellipse(-37, 16, 8, 5.5, '#ffb7d5')),
  eye(-22, 0) + eye(22, 0) + openMouth,
  ellipse(0, 13, 5, 3.6, '#e8607a'),
  stalk,
].join('');

const panda = [
  pair(circle(-38, -32, 16, colours.ink)),
  shape(headShape, '#fffdf8'),
  pair(place(ellipse(0, 0, 13, 17, '#6a5a72'), { x: -23, y: 2, turn: 18 })),
  pair(ellipse(-39, 21, 7, 5, '#ffb3a3')),
  eye(-22, 0) + eye(22, 0) + openMouth + ellipse(0, 12, 7, 5, colours.ink),
  stalk,
].join('');

/**
 * The order here is the order of the exported faces. Each name needs an entry in heads, and the
 * cast in the lookup keeps the compiler from noticing a gap.
 */
const grounds = {
  cat: '#ffe3ea',
  bear: '#fdebc8',
  dragon: '#fff0b8',
  dog: '#cfeafb',
  rabbit: '#c9ecd6',
  panda: '#d9e6a8',
};
/**
 * The local heads are spread last, so they would win over an animal of the same name.
 */
const heads = { ...Object.fromEntries(animals.map((animal) => [animal, head(animal)])), rabbit, panda };

/** Who stands for a member of a family without a photo; 120 square. */
export const faces = Object.entries(grounds).map(([name, ground]) => ({
  name,
  drawing:
    circle(60, 60, 60, ground) + place(heads[name as keyof typeof heads], { x: 60, y: 67, scale: 0.74 }),
}));
