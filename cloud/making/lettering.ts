import { Resvg } from '@resvg/resvg-js';

const rounded = require.resolve('@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf');
const drawn = new Map<string, string>();

/** Where commas stand, and how some characters are drawn, differs between Hong Kong and the mainland. */
export const fonts = { zh: 'Noto Sans CJK HK', cn: 'Noto Sans CJK SC', english: 'Fredoka' };

/** Text as outlines, with the middle of its foot at the point: looking for fonts in every frame of a film is slow. */
export function lettering(text: string, x: number, y: number, size: number, font: string): string {
  const content =
    `<text x="${x}" y="${y}" font-size="${size}" fill="#3c3c46" text-anchor="middle" font-weight="600" ` +
    `font-family="${font}">${text}</text>`;
  const outlines = drawn.get(content) ?? outlinesOf(content);
  drawn.set(content, outlines);
  return outlines;
}

const outlinesOf = (content: string) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="600" viewBox="0 0 1200 600">${content}</svg>`,
    {
      font: { loadSystemFonts: true, fontFiles: [rounded] },
    },
  )
    .toString()
    .replace(/<\/?svg[^>]*>/g, '');
