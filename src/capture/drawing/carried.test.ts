/*
 * Checks that lines written by `remarkOf` are found again by `linesIn` among the other bytes of a
 * file, and that `joined` merges a draft without doubles. `files.open` is replaced by a reader of
 * a buffer made up here.
 */
import { files } from '../../platform/files';
import { joined, linesIn, remarkOf } from './carried';
import type { Mark } from './marks';

afterEach(() => jest.restoreAllMocks());

const line = (x: number): Mark => ({
  action: 'line',
  ink: { strokeColor: 'red', strokeWidth: 3, fillColor: 'transparent' },
  path: [{ x, y: 0.123 }],
});
const drawn = { 1: [line(1)], 3: [line(2), line(3)] };

// Files this short are read whole as both ends, so the remark turns up twice; the match can't
// cross a line end and takes the first.
test.each([
  ['a picture', '\x89PNG\r\n\x1a\n…IEND', remarkOf(drawn)],
  ['a document', `%PDF-1.4\n${remarkOf(drawn)}`, '1 0 obj [ ]\n%%EOF\n'],
])('the lines of a drawing are found again in %s, none in a photo', async (_, ...parts) => {
  const contents = parts.map((part) => Buffer.from(part, 'latin1'));
  const open = (content: Buffer) => ({
    size: content.length,
    piece: async (begin: number, end: number) => content.subarray(begin, end).toString('base64'),
  });
  const reading = jest.spyOn(files, 'open').mockResolvedValue(open(Buffer.concat(contents)));
  const found = await linesIn('/documents/drawing');
  expect(found?.[3]).toEqual(
    [line(2), line(3)].map((one) => ({ ...one, path: [{ ...one.path[0], y: 0.1 }] })),
  );
  reading.mockResolvedValue(open(Buffer.from('\x89PNG')));
  expect(await linesIn('/documents/photo')).toBeUndefined();
});

test('a draft that knows nothing of what was drawn since lies on top of it, and doubles nothing', () => {
  // The mark at 1 is in both and stays once. Page numbers as keys come in rising order, hence
  // pages 1, 2, 3.
  const pages = joined(drawn, { 1: [line(1), line(4)], 2: [line(5)] });
  expect(Object.values(pages).map((marks) => marks.map(({ path }) => path[0].x))).toEqual([
    [1, 4],
    [5],
    [2, 3],
  ]);
});
