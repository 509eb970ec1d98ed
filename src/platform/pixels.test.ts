/*
 * Renders small drawings to PNG, decodes them to points and checks the result by reading a QR code
 * back or by looking up single colours in the bitmap made from them.
 */
import { Resvg } from '@resvg/resvg-js';
import encodeQR from 'qr';
import { decodeQR } from 'qr/decode.js';
import { isClear, onWhite, pixelsOf } from './pixels';

/** As a phone hands it over. */
const png = (drawing: string): Uint8Array =>
  new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="301" height="200">${drawing}</svg>`)
    .render()
    .asPng();

test('a code in a photo can be read from its points', () => {
  const code = encodeQR('https://plumgrove.test/hk/course/plum7', 'svg').replace('<svg', '<svg width="200"');
  expect(decodeQR(pixelsOf(png(`<rect width="301" height="200" fill="#fff"/>${code}`)))).toBe(
    'https://plumgrove.test/hk/course/plum7',
  );
});

test('what is clear becomes white, and what lies on it stays as it is', () => {
  const picture = png('<rect width="100" height="100" fill="#c80" opacity="0.5"/>');
  expect(isClear(picture)).toBe(true);
  const file = onWhite(pixelsOf(picture));
  // A row of 301 points takes 903 bytes and is padded to a multiple of four.
  const row = 904;
  // The bitmap stores blue first, so the three bytes are turned round.
  const colorAt = (x: number, y: number) => [...file.subarray(54 + y * row + 3 * x).subarray(0, 3)].reverse();
  // Blue 0 at density 128 gives 255 - 128 = 127. The last point, (300, 199), would expose a wrong
  // row length.
  expect([colorAt(50, 50), colorAt(200, 50), colorAt(300, 199)]).toEqual([
    [228, 194, 127],
    [255, 255, 255],
    [255, 255, 255],
  ]);
  expect(file).toHaveLength(54 + row * 200);
});
