import type { Text } from '../words';

/** Something to print or to read on the screen. Sizes are in points. */
export interface Paper {
  slug: string;
  name: Text;
  width: number;
  height: number;
  /** SVG, as large as the paper. */
  pages: string[];
}

const fonts = { chinese: 'Noto Sans CJK HK', english: 'Fredoka' };

export const write = (
  text: string,
  x: number,
  y: number,
  size: number,
  language: keyof typeof fonts,
  colour = '#3c3c46',
) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" text-anchor="middle" font-weight="600" ` +
  `font-family="${fonts[language]}">${text}</text>`;
