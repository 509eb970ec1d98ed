/*
 * Builds the markup of an A4 practice paper from a unit's words: a heading, then the exercise for
 * the grade. worksheet looks the grade up in tasks, which holds both the title and the drawing
 * function, and passes the whole word list on. colour sets two drawings straight on the sheet; the
 * other exercises build rows, in which positions count from the row's own corner.
 */
import type { Language } from '../../../deployment/types';
import { draw } from '../../making/drawings';
import { line } from '../../making/papers/colouring';
import { box, circle, moved, stroke } from '../../making/shapes';
import { words } from '../../making/words';
import type { Unit } from '../../world/series';
import { type ThingName, things } from '../../world/series/things';
import type { Grade } from '../../world/types';
import { heading } from './sheet';
import { write } from './text';

/**
 * Rows start at y 114 and leave 12 between them. Five of height 130 end at 114 + 4 × 142 + 130 =
 * 812 and four of 164 at 806, both within the sheet's 842, so one more row would run off it.
 */
const row = (place: number, height: number, content: string): string =>
  `<g transform="translate(24 ${114 + place * (height + 12)})">${box(0, 0, 547, height, '#f7f9f2', 24)}${content}</g>`;

/** Two large drawings without their colours. */
const colour = ([first, second]: ThingName[]): string =>
  line(first, 297, 300, 330) + line(second, 297, 640, 300);

/** The one on the left is there again, each time at another place among others. */
const findAgain = (all: ThingName[]): string =>
  all
    .slice(0, 5)
    .map((thing, place) => {
      // Counts on from the thing and wraps round: with six words, row 0 gets words 2, 5 and 3, and
      // row 4 gets 0, 3 and 1. No step may be a multiple of the list's length, or the thing would
      // stand among its own others.
      const others = [2, 5, 3].map((step) => all[(place + step) % all.length]);
      // Moves the answer about: rows 0 to 4 have it at index 1, 0, 3, 2 and 1.
      const choices = others.toSpliced((place * 3 + 1) % 4, 0, thing);
      const shown = choices.map((one, index) => draw(one, 210 + index * 94, 65, 70)).join('');
      return row(place, 130, draw(thing, 66, 65, 84) + stroke('M132 20V110', '#cfdcc6', 2) + shown);
    })
    .join('');

const numbers = [3, 5, 2, 4];

const count = (all: ThingName[], language: Language): string =>
  all
    .slice(0, 4)
    .map((thing, place) => {
      const number = numbers[place];
      // The largest group, five, has its last drawing at 46 + 4 × 72 = 334, clear of the digit at
      // 478.
      const shown = Array.from({ length: number }, (_, index) => draw(thing, 46 + index * 72, 82, 62)).join(
        '',
      );
      const digit = write(`${number}`, 478, 120, { language: 'english', size: 104, isDashed: true });
      return row(
        place,
        164,
        shown + digit + write(things[thing].name[language], 20, 148, { language, size: 15, anchor: 'start' }),
      );
    })
    .join('');

const squared = (x: number): string =>
  box(x, 25, 100, 100, '#ffffff', 8) +
  `<g opacity="0.6">${stroke(`M${x + 50} 25V125M${x} 75H${x + 100}`, '#cfdcc6', 1.5)}</g>`;

/** Chinese characters in their squares, English words on a line. */
function trace(all: ThingName[], language: Language): string {
  // The limits keep a word inside the row: a third square ends at 180 + 2 × 114 + 100 = 508 of
  // 547. Filtering before the cut to four lets the next short word take a long one's place.
  const short = all.filter(
    (thing) => things[thing].name[language].length <= (language === 'english' ? 10 : 3),
  );
  return short
    .slice(0, 4)
    .map((thing, place) => {
      const word = things[thing].name[language];
      const letters =
        language === 'english'
          ? stroke('M180 108H520', '#cfdcc6', 2) +
            write(word, 350, 108, { language, size: 66, isDashed: true })
          : [...word]
              .map(
                (letter, index) =>
                  squared(180 + index * 114) +
                  write(letter, 230 + index * 114, 106, { language, size: 82, isDashed: true }),
              )
              .join('');
      return row(place, 164, moved(0, 7, circle(82, 75, 60, '#ffffff') + draw(thing, 82, 75, 88) + letters));
    })
    .join('');
}

const tasks: Record<
  Grade,
  { title: ReturnType<typeof words>; draw: (all: ThingName[], language: Language) => string }
> = {
  PN: { title: words('塗上你喜歡的顏色', '涂上你喜欢的颜色', 'Colour them in'), draw: colour },
  K1: { title: words('圈出一樣的', '圈出一样的', 'Circle the same one'), draw: findAgain },
  K2: { title: words('數一數，寫一寫', '数一数，写一写', 'Count and write'), draw: count },
  K3: { title: words('看圖寫字', '看图写字', 'Write the words'), draw: trace },
};

/** A paper for each grade about the words of a unit. */
export const worksheet = ({ words: all }: Unit, grade: Grade, language: Language): string =>
  heading(tasks[grade].title, language) + tasks[grade].draw(all, language);
