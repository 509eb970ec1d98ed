import type { Language } from '../../../deployment/types';
import { fonts } from '../../making/lettering';

export interface Style {
  language: Language;
  size: number;
  colour?: string;
  anchor?: 'start' | 'middle';
  /** Only its outline, to write over. */
  isDashed?: boolean;
}

/** Letters that grow together, as in "fish" and "fly", would be drawn over each other: an invisible sign parts them. */
const parted = (text: string): string => text.replace(/f(?=[fil])/g, 'f\u200c');
const escaped = (text: string): string => parted(text).replace(/&/g, '&amp;').replace(/</g, '&lt;');

const filled = (colour: string) => `fill="${colour}"`;
const dashed = 'fill="#fafafa" stroke="#9a9aa8" stroke-width="1.5" stroke-dasharray="5 4"';

export const write = (text: string, x: number, y: number, style: Style): string =>
  `<text x="${x}" y="${y}" font-size="${style.size}" font-weight="600" font-family="${fonts[style.language]}" ` +
  `text-anchor="${style.anchor ?? 'middle'}" ${style.isDashed ? dashed : filled(style.colour ?? '#3c3c46')}>` +
  `${escaped(text)}</text>`;

/** Where a line may end: after a word, and after a Chinese character with the marks that belong to it. */
const pieces = /[「“]*[\u4e00-\u9fff][，。！？：、…」”]*|[^\s\u4e00-\u9fff「“]+\s*|[「“]/g;

const widthOf = (text: string, size: number): number =>
  [...text].reduce((sum, letter) => sum + (letter > '\u2e80' ? 1 : 0.56), 0) * size;

export function linesOf(text: string, size: number, width: number): string[] {
  const lines = [''];
  for (const piece of text.match(pieces) ?? []) {
    const line = `${lines.at(-1)}${piece}`;
    if (widthOf(line.trimEnd(), size) <= width || !lines.at(-1)) lines[lines.length - 1] = line;
    else lines.push(piece);
  }
  return lines.map((line) => line.trimEnd());
}

/** A text with its first line at y; gives its height too. */
export function paragraph(text: string, x: number, y: number, width: number, style: Style) {
  const lines = linesOf(text, style.size, width);
  const leading = style.size * 1.4;
  return {
    drawing: lines.map((line, row) => write(line, x, y + row * leading, style)).join(''),
    height: lines.length * leading,
  };
}

/** In one line around the middle of a band, or smaller in two of about the same length. */
export function caption(text: string, x: number, middle: number, width: number, style: Style): string {
  const isShort = widthOf(text, style.size) <= width;
  const size = isShort ? style.size : style.size * 0.82;
  const lines = linesOf(text, size, isShort ? width : Math.min(width, widthOf(text, size) * 0.58));
  const top = middle + size * 0.35 - ((lines.length - 1) * size * 1.25) / 2;
  return lines.map((line, row) => write(line, x, top + row * size * 1.25, { ...style, size })).join('');
}
