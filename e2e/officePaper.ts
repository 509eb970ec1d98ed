/*
 * Builds a small PDF in memory, with one page that is only a compressed black and white image and
 * one whose text names a font without embedding it. The image's bytes are put together once when
 * the module loads, and officePaper wraps them in a new document at each call.
 */
import { PDFDocument, PDFName, PDFString } from 'pdf-lib';

const SIDE = 64;
/** As fax machines and scanners pack paper: a black bar from a quarter to three quarters of each line. */
const BAR = `0011010100000011010101${'111'.repeat(SIDE - 1)}000000000001000000000001`;
/**
 * The last group is filled up with zeros on its right: the 235 bits of BAR give 29 whole bytes,
 * and the remaining 001 becomes 00100000, or 32.
 */
const bytesOf = (bits: string): number[] =>
  (bits.match(/.{1,8}/g) ?? []).map((byte) => Number.parseInt(byte.padEnd(8, '0'), 2));
/**
 * Four bytes, highest first, with the upper two fixed at zero, so a value must stay below 65536;
 * 64 gives 0, 0, 0, 64.
 */
const number = (value: number): number[] => [0, 0, value >> 8, value & 255];
/**
 * The length is taken from the content itself, so both stay in step: 16 bytes of frame and three
 * zeros are announced as 19.
 */
const part = (place: number, kind: number, ...content: number[]): number[] => [
  ...[...number(place), kind, 0, 1],
  ...[...number(content.length), ...content],
];
const frame = [SIDE, SIDE, 0, 0].flatMap(number);
const scan = new Uint8Array([
  ...part(0, 48, ...frame, 0, 0, 0),
  ...part(1, 38, ...frame, 0, 1, ...bytesOf(BAR)),
]);

/** What an office sends: a scanned page, and one in Chinese that leaves the letters to whoever reads it. */
export async function officePaper(): Promise<Buffer> {
  const paper = await PDFDocument.create();
  const { context } = paper;
  const addPage = (drawing: string) => {
    const { node } = paper.addPage([100, 100]);
    node.set(PDFName.of('Contents'), context.register(context.stream(drawing)));
    return node;
  };
  const picture = {
    Subtype: 'Image',
    Width: SIDE,
    Height: SIDE,
    ColorSpace: 'DeviceGray',
    BitsPerComponent: 1,
  };
  const scanned = context.stream(scan, { Type: 'XObject', ...picture, Filter: 'JBIG2Decode' });
  addPage('100 0 0 100 0 0 cm /Scan Do').setXObject(PDFName.of('Scan'), context.register(scanned));

  const BaseFont = 'STSong-Light';
  // Plain strings would become PDF names in context.obj, so these two are made strings by hand.
  const letters = { Registry: PDFString.of('Adobe'), Ordering: PDFString.of('GB1'), Supplement: 2 };
  const font = { Type: 'Font', Subtype: 'CIDFontType0', BaseFont, CIDSystemInfo: letters, DW: 1000 };
  const written = { Type: 'Font', Subtype: 'Type0', BaseFont, Encoding: 'GBK-EUC-H' };
  const song = context.obj({ ...written, DescendantFonts: [context.register(context.obj(font))] });
  // Two characters of two bytes each, 40 points wide by DW, fill the page from 10 to 90.
  addPage('BT /Song 40 Tf 10 35 Td <C3B7C9AD> Tj ET').setFontDictionary(
    PDFName.of('Song'),
    context.register(song),
  );
  return Buffer.from(await paper.save());
}
