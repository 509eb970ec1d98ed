import { fetchLatest } from '../../media/download/storedFiles';
import { files } from '../../platform/files';
import { isWebAddress } from '../../platform/fileTypes';
import type { Pages } from './Sketch';

const SIGN = '%lines ';
/** In bytes: so much of each end of a file is looked at. */
const END = 1_500_000;

/** A tenth of a unit is finer than anybody draws. */
const round = (_name: string, value: unknown) =>
  typeof value === 'number' ? Math.round(value * 10) / 10 : value;

/**
 * A drawing takes its lines along, as a remark that no viewer shows: whoever goes on with it on any device can take back
 * each of them. It stands before the pages of a document, and after a picture.
 */
export const remarkOf = (pages: Pages): string =>
  `${SIGN}${JSON.stringify(
    Object.entries(pages).filter(([, marks]) => marks.length),
    round,
  )}\n`;

/** The lines of which a drawing was made; nothing of any other file. */
export async function linesIn(address: string): Promise<Pages | undefined> {
  const path = isWebAddress(address) ? await fetchLatest(address) : address;
  if (!path) throw new Error('not fetched');
  const file = await files.open(path);
  const ends = [
    await file.piece(0, Math.min(END, file.size)),
    await file.piece(Math.max(0, file.size - END), file.size),
  ];
  const [, lines] =
    ends
      .map(atob)
      .join('')
      .match(new RegExp(`${SIGN}(\\[.*\\])\n`)) ?? [];
  return lines ? Object.fromEntries(JSON.parse(lines)) : undefined;
}

/** What wasn't finished lies on what the drawing holds by now. */
export function joined(earlier: Pages = {}, draft: Pages = {}): Pages {
  const all = { ...earlier };
  for (const [page, marks] of Object.entries(draft)) {
    const there = earlier[Number(page)] ?? [];
    const known = new Set(there.map((mark) => JSON.stringify(mark, round)));
    all[Number(page)] = [
      ...there,
      ...marks.filter((mark: object) => !known.has(JSON.stringify(mark, round))),
    ];
  }
  return all;
}
