/*
 * Plans a film that shows a word being written. Each character gets a page of eight pictures, in
 * which more and more of it appears on the squared sheet, and a last page shows the whole word
 * with its drawing. A word of two characters thus gives three pages.
 */
import type { Language } from '../../deployment/types';
import { draw } from '../making/drawings';
import { box, cut, stroke } from '../making/shapes';
import { filmView, svg } from '../making/stage';
import { type ThingName, things } from '../world/series/things';
import type { FilmOrder, Voice } from './films';
import { write } from './papers/text';

const side = 420;
const [left, top] = [600 - side / 2, 70];
/** How much of a character stands after each quarter of a second. */
const parts = [0.15, 0.35, 0.55, 0.75, 0.9, 1, 1, 1];

const sheet = [
  box(0, 0, 1200, 600, '#f3ecfc'),
  box(left, top, side, side, '#ffffff', 24),
  stroke(`M${left} ${top + side / 2}H${left + side}M600 ${top}V${top + side}`, '#f3c9c9', 4),
].join('');

/**
 * Uncovers the finished character from the top down: at part 0.35 the window is 420 × 0.35 = 147
 * high. The character itself keeps its place and size, so the pictures fit on each other.
 */
const character = (letter: string, part: number, language: Language): string =>
  cut(left, top, side, side * part, write(letter, 600, top + side * 0.83, { language, size: side * 0.86 }));

/** Writes a word on a sheet with a cross, and reads each character aloud. */
export function writing(thing: ThingName, language: Language, voice: Voice): FilmOrder {
  const word = things[thing].name[language];
  const pages = [...word].map((letter) => ({
    text: letter,
    isOnce: true,
    pictures: parts.map((part) => svg(filmView, sheet + character(letter, part, language))),
  }));
  const last = svg(
    filmView,
    box(0, 0, 1200, 600, '#f3ecfc') +
      draw(thing, 600, 210, 260) +
      write(word, 600, 500, { language, size: 140 }),
  );
  return {
    voice,
    width: filmView.width,
    height: filmView.height,
    pages: [...pages, { text: word, pictures: [last] }],
  };
}
