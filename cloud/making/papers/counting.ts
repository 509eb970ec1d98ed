/*
 * Lays out sheets on which a child counts drawings, reads the Chinese numeral and traces the
 * digit. A sheet stacks its rows, and a row places its parts by fixed distances from its own top
 * edge. Counts must be from 1 to 9, as there are no numerals beyond that.
 */
import { draw } from '../drawings';
import { box } from '../shapes';
import { words } from '../words';
import { type Paper, write } from './paper';
import { a4, heading } from './worksheet';

/**
 * The empty first entry lets the count itself be the index.
 */
const numerals = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'];

/** Dashed, to write over. */
const dashed = (digit: number, x: number, y: number) =>
  `<text x="${x}" y="${y}" font-size="120" text-anchor="middle" font-weight="600" font-family="Fredoka" ` +
  `fill="#fafafa" stroke="#9a9aa8" stroke-width="2" stroke-dasharray="6 5">${digit}</text>`;

/** As large as the number allows, five at most beside each other. */
function things(count: number, drawing: string, y: number): string {
  // Three large drawings end at 348 and five small ones at 354, both clear of the numeral centred
  // at 400.
  const size = count < 4 ? 94 : 56;
  // Columns run from 0 to 4, then a second line begins. Of seven things the last has i = 6: column
  // 1, second line, so x is 144 and y is 137 below the top of the row. Up to five stand on the
  // middle line at 105.
  const place = (i: number) => [
    54 + ((i % 5) + 0.5) * (size + 4),
    y + 105 + (count > 5 ? Math.floor(i / 5) * 64 - 32 : 0),
  ];
  return Array.from({ length: count }, (_, i) => draw(drawing, place(i)[0], place(i)[1], size)).join('');
}

const row = (count: number, drawing: string, y: number) =>
  box(24, y, 547, 210, '#f7f9f2', 28) +
  things(count, drawing, y) +
  write(numerals[count], 400, y + 122, 42, 'chinese', '#56a844') +
  dashed(count, 496, y + 146);

/**
 * Rows are 210 high and start every 228, at 120, 348 and 576, which leaves 18 between them.
 */
const sheet = (rows: [count: number, drawing: string][]) =>
  heading('數一數，寫一寫', 'Count and trace') +
  rows.map(([count, drawing], i) => row(count, drawing, 120 + i * 228)).join('');

export const counting: Paper = {
  slug: 'count-and-trace',
  name: words('數一數，寫一寫', '数一数，写一写', 'Count and Trace'),
  ...a4,
  pages: [
    sheet([
      [1, 'bear'],
      [2, 'red-apple'],
      [3, 'lady-beetle'],
    ]),
    sheet([
      [4, 'butterfly'],
      [5, 'tropical-fish'],
      [6, 'baby-chick'],
    ]),
    sheet([
      [7, 'star'],
      [8, 'strawberry'],
      [9, 'honeybee'],
    ]),
  ],
};
