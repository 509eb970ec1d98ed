/*
 * Draws the square picture of each category, 200 by 200, from ready drawings, heads of the cast
 * and smiling faces. All of them are built when the module loads, so a drawing name that does not
 * exist throws at import. The keys are more than labels: the catalogue turns them into slugs and
 * file names for the menu, in the order they have here.
 */
import { headOf } from './cast';
import { draw } from './drawings';
import { face } from './faces';
import { box, circle, faded } from './shapes';

/** The app cuts a category's picture to a circle: everything that matters stays 20 off the corners' curve. */
const category = (colour: string, content: string) =>
  box(0, 0, 200, 200, colour) + faded(0.35, circle(100, 216, 110, '#ffffff')) + content;

/**
 * Within a picture later drawings cover earlier ones, so the dog overlaps the cat and the bear,
 * and the tick lies on its clipboard. `draw` and `headOf` take the middle and the size, so 100 100
 * is the centre. The lantern's dye replaces a colour by its exact text, and one that the drawing
 * lacks would change nothing.
 */
export const categories = {
  school: category('#9bd8f5', draw('school', 100, 100, 146)),
  summer: category(
    '#a9e6ee',
    draw('umbrella-on-ground', 112, 112, 128) +
      draw('sun-with-face', 62, 62, 72) +
      draw('watermelon', 66, 140, 66),
  ),
  series: category(
    '#ffd98a',
    headOf('cat', 68, 80, 84) + headOf('bear', 134, 80, 84) + headOf('dog', 101, 134, 92),
  ),
  stories: category('#fbc0d0', draw('open-book', 100, 124, 140) + draw('sparkles', 100, 52, 64)),
  songs: category('#cfc0ef', draw('drum', 96, 120, 116) + draw('musical-notes', 130, 56, 70)),
  science: category('#b9e8c9', draw('microscope', 100, 100, 140)),
  language: category('#ffcfa3', draw('speech-balloon', 100, 98, 156) + face(100, 90, 92)),
  games: category('#a9dcf2', draw('puzzle-piece', 96, 104, 136) + face(92, 108, 66)),
  art: category('#ffe59a', draw('artist-palette', 96, 108, 138) + draw('paintbrush', 138, 68, 88)),
  parents: category(
    '#c9e8a8',
    headOf('mum', 66, 92, 96) + headOf('dad', 136, 92, 96) + draw('red-heart', 101, 150, 46),
  ),
  tasks: category(
    '#ffcfa3',
    draw('clipboard', 104, 94, 136) +
      draw('check-mark-button', 104, 88, 52) +
      draw('hand-with-fingers-splayed', 62, 136, 76, { turn: -14 }) +
      draw('hand-with-fingers-splayed', 142, 146, 54, { turn: 14, flip: true }),
  ),
  festivals: category('#f58f80', draw('red-paper-lantern', 100, 100, 156, { dye: { '#ca0b4a': '#ffd34d' } })),
};
