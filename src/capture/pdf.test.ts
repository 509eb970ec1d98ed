/*
 * Builds one PDF from three sizes of the same photo, then checks it twice: with pdf-lib, and by
 * following its table by hand. The second check matters because a forgiving reader can find
 * objects even when the offsets are wrong.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { PDFDocument, PDFRawStream } from 'pdf-lib';
import { pdfOf } from './pdf';

const photo = new Uint8Array(readFileSync(path.join(__dirname, '../../cloud/media/photos/paper-fish.jpg')));
const SIZES = [
  [400, 300],
  [300, 400],
  [1000, 1000],
];
const pictures = SIZES.map(([width, height]) => ({ bytes: photo, width, height }));
/**
 * Latin-1 makes each character one byte, so offsets counted in string lengths hold in the file.
 */
const file = Buffer.concat(
  pdfOf(pictures, 400, '%a remark\n').map((part) => Buffer.from(part as string, 'latin1')),
);

test('a document has a page for each photo, in order and in its shape, with the photo untouched', async () => {
  const document = await PDFDocument.load(file, { throwOnInvalidObject: true });
  // Heights follow from 400 wide: 400 × 400 / 300 is 533.33, and the square becomes 400 × 1001 /
  // 1000 = 400.4.
  expect(document.getPages().map((page) => [page.getWidth(), page.getHeight()])).toEqual([
    [400, 300],
    [400, expect.closeTo(533.33, 1)],
    [400, 400.4],
  ]);
  const streams = document.context.enumerateIndirectObjects().map(([, object]) => object);
  const photos = streams.filter((one) => one instanceof PDFRawStream && one.contents.length === photo.length);
  expect(photos).toHaveLength(3);
  for (const one of photos) expect(Buffer.compare((one as PDFRawStream).contents, photo)).toBe(0);
});

test('its table says where each part begins: readers that trust it find everything', () => {
  const text = file.toString('latin1');
  const [, start] = /startxref\n(\d+)\n%%EOF\n$/.exec(text) ?? [];
  expect(text.slice(Number(start), Number(start) + 5)).toBe('xref\n');
  const rows = text.slice(Number(start)).match(/^\d{10} 00000 n $/gm) ?? [];
  // Catalog, page list and three objects per photo make 11; the free entry ends in "f" and isn't
  // matched.
  expect(rows).toHaveLength(2 + 3 * SIZES.length);
  for (const [place, row] of rows.entries())
    expect(text.startsWith(`${place + 1} 0 obj\n`, Number.parseInt(row, 10))).toBe(true);
});
