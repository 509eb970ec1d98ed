import { readFileSync } from 'node:fs';

const FOLDER = 'node_modules/@expo-google-fonts/fredoka';
/** The file of each font that the app brings along. */
const fonts: Record<string, string> = {
  Fredoka: `${FOLDER}/500Medium/Fredoka_500Medium.ttf`,
  FredokaBold: `${FOLDER}/600SemiBold/Fredoka_600SemiBold.ttf`,
};
/** The same for the style of a page. */
export const fontFaces = (): string =>
  Object.entries(fonts)
    .map(
      ([name, file]) =>
        `@font-face { font-family: ${name}; src: url(data:font/ttf;base64,${readFileSync(file, 'base64')}) }`,
    )
    .join('\n');

/** The measures of a font at a size of one. */
interface Face {
  /** By letter. */
  widths: Map<number, number>;
  lineHeight: number;
  /** From the middle of a line down to where its letters stand. */
  foot: number;
}
const faces = new Map<string, Face>();

export function faceOf(family: unknown): Face {
  const name = fonts[family as string] ? (family as string) : 'Fredoka';
  const face = faces.get(name) ?? read(fonts[name] as string);
  faces.set(name, face);
  return face;
}

/** Only what a line needs: the tables that lead from a letter to its width. */
function read(file: string): Face {
  const font = readFileSync(file);
  const tables = new Map<string, number>();
  for (let at = 12; at < 12 + 16 * font.readUInt16BE(4); at += 16)
    tables.set(font.toString('latin1', at, at + 4), font.readUInt32BE(at + 8));
  const table = (name: string) => tables.get(name) as number;
  const unit = font.readUInt16BE(table('head') + 18);
  const hhea = table('hhea');
  const widthOf = (glyph: number): number =>
    font.readUInt16BE(table('hmtx') + 4 * Math.min(glyph, font.readUInt16BE(hhea + 34) - 1)) / unit;
  const [above, below, between] = [4, 6, 8].map((place) => font.readInt16BE(hhea + place) / unit);
  return {
    widths: new Map(glyphsIn(font, table('cmap')).map(([letter, glyph]) => [letter, widthOf(glyph)])),
    lineHeight: above - below + between,
    foot: (above + below) / 2,
  };
}

/** Which picture stands for which letter: runs of letters, each with a step from one to the other. */
function glyphsIn(font: Buffer, cmap: number): [letter: number, glyph: number][] {
  const places = Array.from({ length: font.readUInt16BE(cmap + 2) }, (_, at) =>
    font.readUInt32BE(cmap + 8 + 8 * at),
  );
  const runs = cmap + (places.find((place) => font.readUInt16BE(cmap + place) === 4) as number);
  const length = font.readUInt16BE(runs + 6);
  const glyphs: [number, number][] = [];
  for (let at = runs + 14; at < runs + 14 + length; at += 2) {
    const [end, begin, step, offset] = [0, length + 2, 2 * length + 2, 3 * length + 2].map((column) =>
      font.readUInt16BE(at + column),
    );
    for (let letter = begin; letter <= end && letter < 0xffff; letter++) {
      const place = at + 3 * length + 2 + offset + 2 * (letter - begin);
      glyphs.push([letter, ((offset ? font.readUInt16BE(place) : letter) + step) % 0x10000]);
    }
  }
  return glyphs;
}
