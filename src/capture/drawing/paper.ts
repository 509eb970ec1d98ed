import { fetchLatest } from '../../media/download/storedFiles';
import { base64OfBytes, bytesOfPicture } from '../../platform/base64';
import { files } from '../../platform/files';
import { uprightPhoto } from '../../platform/photo';
import type { Jpeg } from '../../platform/photo.types';
import type { Matrix, Press, PrintLayer } from '../press/Press.types';
import type { Background } from '../sources/Backgrounds';
import { lineOf, type Mark, outlineOf, SHEET_WIDTH } from './marks';
import { type DrawingSheet, sheetHeight } from './sheet';

/** What a drawing lies on: its pages, the first being 1. */
export interface Paper {
  count: number;
  sheetAt(page: number): Promise<DrawingSheet>;
}
/** In pixels: fine enough for small print, and for looking closer. */
const PRINT_WIDTH = 1600;

/** What comes from the web is fetched first: a picture of another host could be seen, but not taken along. */
async function fileOf(address: string, isWanted: () => boolean): Promise<string> {
  if (!/^https?:/i.test(address)) return address;
  const path = await fetchLatest(address, { isWanted });
  if (!path) throw new Error('not fetched');
  return path;
}

export async function openPaper(
  press: Press,
  { address, isPdf }: Background,
  isWanted: () => boolean,
): Promise<Paper> {
  const path = await fileOf(address, isWanted);
  if (isPdf) {
    const count = await press.open(await files.open(path));
    const sheets = new Map<number, Promise<DrawingSheet>>();
    return {
      count,
      sheetAt(page) {
        const sheet = sheets.get(page) ?? press.page(page, PRINT_WIDTH).then(sheetWith);
        sheets.set(page, sheet);
        // What has failed once may succeed the next time.
        sheet.catch(() => sheets.delete(page));
        return sheet;
      },
    };
  }
  const { bytes, ...size } = await uprightPhoto(path, PRINT_WIDTH);
  const sheet = sheetWith({ ...size, picture: `data:image/jpeg;base64,${base64OfBytes(bytes)}` });
  return { count: 1, sheetAt: async () => sheet };
}
const sheetWith = ({
  picture,
  width,
  height,
}: {
  picture: string;
  width: number;
  height: number;
}): DrawingSheet => ({
  picture,
  ratio: width / height,
});

/** The sheet and what has been drawn on it, as one picture. */
export async function printSheet(
  press: Press,
  sheet: DrawingSheet,
  marks: readonly Mark[],
  type: 'image/png' | 'image/jpeg',
): Promise<Jpeg> {
  const scale = PRINT_WIDTH / SHEET_WIDTH;
  const matrix: Matrix = [scale, 0, 0, scale, 0, 0];
  const [width, height] = [PRINT_WIDTH, Math.round(sheetHeight(sheet) * scale)];
  const layers: PrintLayer[] = marks.map((mark) => ({
    matrix,
    path: outlineOf(mark),
    fill: mark.ink.fillColor,
    stroke: mark.ink.strokeColor,
    line: lineOf(mark),
  }));
  if (sheet.picture)
    layers.unshift({ matrix, picture: sheet.picture, box: [0, 0, SHEET_WIDTH, sheetHeight(sheet)] });
  const picture = await press.print({ width, height, type, layers });
  return { bytes: bytesOfPicture(picture), width, height };
}
