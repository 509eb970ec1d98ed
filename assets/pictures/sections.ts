/*
 * Composes the pictures for a course's sections and for the other menu entries as SVG strings,
 * once, when the module loads. A held thing carries its drawing together with a reach, so that one
 * function can set the paws at the sides of whatever it is given. Face, thing and paws are painted
 * in that order, which leaves the paws lying over what they hold.
 */
import { type Animal, coats, glasses, head, type Mood, plumFace } from './animals';
import { box, circle, colours, emoji, pair, place, text } from './svg';

interface Thing {
  drawing: string;
  /** From its middle to where it is held. */
  reach: number;
}
/**
 * The card spans -38 to 38, so a reach of 40 sets the middle of each paw 2 units outside its edge.
 */
export const wordCard: Thing = {
  drawing: [
    box(-38, -24, 76, 54, 10, colours.orange) + box(-32, -18, 64, 42, 6, '#fff'),
    text('Aa', { y: 15, size: 34, fill: colours.ink }),
  ].join(''),
  reach: 40,
};
/**
 * Without a reach the paws sit at the sides of the emoji's box: the open book of 78 gets 39. The
 * light bulb of 72 is given 24, which brings them in to x 76 and 124.
 */
const thing = (name: string, size: number, reach = size / 2): Thing => ({
  drawing: emoji(name, size),
  reach,
});

/** Somebody who holds something up, 200 square. */
const holding = (face: string, paws: string, { drawing, reach }: Thing) =>
  [
    place(face, { x: 100, y: 82, scale: 1.22 }),
    place(drawing, { x: 100, y: 162 }),
    place(pair(circle(-reach, 0, 12, paws)), { x: 100, y: 166 }),
  ].join('');

const animalHolding = (animal: Animal, mood: Mood, held: Thing) =>
  holding(head(animal, mood), coats[animal].shade, held);

/** Who waits for the child in each section of a course. */
export const sections = {
  MAIN: animalHolding('dog', 'happy', thing('clapper-board', 68, 32)),
  VOCAB: animalHolding('cat', 'happy', wordCard),
  MC: animalHolding('dragon', 'happy', thing('puzzle-piece', 70, 32)),
  EXTEND: animalHolding('bear', 'thinking', thing('light-bulb', 72, 24)),
  STORYBOOK: holding(plumFace, '#7d3f80', thing('open-book', 78)),
  EXPLORE: [
    place(emoji('backpack', 118), { x: 92, y: 96 }),
    place(emoji('magnifying-glass-tilted-left', 88), { x: 142, y: 142 }),
    place(emoji('butterfly', 48), { x: 158, y: 40, turn: 14 }),
  ].join(''),
};

/** What a menu offers beside the sections, 200 square. */
export const extras = {
  guide: place(head('bear', 'happy') + glasses, { x: 100, y: 104, scale: 1.5 }),
  document: place(emoji('memo', 150), { x: 100, y: 100 }),
  game: place(emoji('video-game', 160), { x: 100, y: 100 }),
  redirect: place(emoji('globe-showing-asia-australia', 150), { x: 100, y: 100 }),
  redirect_rs: place(emoji('sailboat', 150), { x: 100, y: 100 }),
};
