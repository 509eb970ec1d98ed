/*
 * Covers what drawing does without a screen: how a `Sketch` gathers and takes back marks, which
 * outline each kind of mark gets, how places in a window become places on the sheet, and which
 * pens result from choosing tools and colours. The sketch tests mostly tell marks apart by the x
 * of their first point, so the expected lists show the order of drawing.
 */
import { type Ink, type Mark, outlineOf, type Point } from './marks';
import { type BoardTool, chooseColor, chooseTool, colorsFor, NEW_PEN, type Pen } from './pen';
import { Sketch } from './Sketch';
import { isOn, pointOn } from './sheet';

const ink: Ink = { strokeColor: 'red', strokeWidth: 3, fillColor: 'transparent' };
const at = (x: number, y: number): Point => ({ x, y });

function draw(sketch: Sketch, ...points: Point[]): void {
  const [first, ...rest] = points;
  sketch.begin('polyline', ink, [first]);
  for (const point of rest) sketch.extend(point);
  sketch.end();
}
const startsOf = (sketch: Sketch) => sketch.marks.get().map(({ path }) => path[0].x);

describe('a sketch', () => {
  test('each gesture leaves one mark with every point, and undo takes the newest away', () => {
    const changed = jest.fn();
    const sketch = new Sketch(1, changed);
    draw(sketch, at(1, 1), at(2, 2), at(3, 3));
    draw(sketch, at(5, 5));
    expect(sketch.marks.get().map(({ path }) => path.length)).toEqual([3, 1]);
    sketch.undo();
    expect(startsOf(sketch)).toEqual([1]);
    sketch.undo();
    sketch.undo();
    // Two finished marks and three undos make five calls: the last undo finds no mark left, but
    // `changed` is told all the same.
    expect([sketch.isDrawn, changed.mock.calls.length]).toEqual([false, 5]);
  });

  test('a gesture that nobody ended is kept when the next begins, or the page turns', () => {
    const sketch = new Sketch();
    sketch.begin('line', ink, [at(1, 1)]);
    // `begin` ends the open line first, so that it is kept ahead of the new mark.
    draw(sketch, at(2, 2));
    expect(startsOf(sketch)).toEqual([1, 2]);
    sketch.begin('line', ink, [at(3, 3)]);
    // The open mark is finished before the page changes, so the one at 3 lands on page 1.
    sketch.turnTo(2);
    expect(startsOf(sketch)).toEqual([]);
    // The finger still moves, but what it drew lies on the other page.
    sketch.extend(at(9, 9));
    sketch.end();
    expect(startsOf(sketch)).toEqual([]);
    sketch.turnTo(1);
    expect(startsOf(sketch)).toEqual([1, 2, 3]);
  });

  test('pages have their own marks; to empty one leaves the others', () => {
    const sketch = new Sketch();
    draw(sketch, at(1, 1));
    sketch.turnTo(3);
    draw(sketch, at(3, 3));
    sketch.empty();
    // `isDrawn` looks at all pages: page 1 still has its mark, though page 3, the one in view, is
    // empty.
    expect([sketch.isDrawn, startsOf(sketch)]).toEqual([true, []]);

    const later = new Sketch();
    // A new sketch stands on page 1, so that page comes into view although the earlier sketch was
    // left on page 3.
    later.restore(JSON.parse(JSON.stringify(sketch.pages)));
    expect(startsOf(later)).toEqual([1]);
  });

  test('a mark keeps the pen that it was drawn with', () => {
    const sketch = new Sketch();
    draw(sketch, at(1, 1));
    sketch.begin('line', { ...ink, strokeColor: 'blue' }, [at(2, 2)]);
    sketch.end();
    expect(sketch.marks.get().map((mark) => mark.ink.strokeColor)).toEqual(['red', 'blue']);
  });
});

// A line drops the points between its ends. The ellipse has radii of 20 / 2 = 10 and is closed by
// two half arcs at the middle height, 30. A single dot becomes a line without length, which shows
// thanks to the round caps. The last path bends at 10 0 towards 10 5, the middle of the next two
// points.
test.each<[Mark['action'], Point[], string]>([
  ['rectangle', [at(10, 20), at(5, 8)], 'M10 20H5V8H10Z'],
  ['line', [at(0, 0), at(7, 7), at(3, 4)], 'M0 0L3 4'],
  ['ellipse', [at(30, 40), at(10, 20)], 'M30 30A10 10 0 1 0 10 30A10 10 0 1 0 30 30Z'],
  ['polyline', [at(4, 4)], 'M4 4L4 4'],
  ['polyline', [at(0, 0), at(10, 0), at(10, 10)], 'M0 0Q10 0 10 5L10 10'],
])('a %s that goes anywhere has an outline', (action, path, outline) =>
  expect(outlineOf({ action, path, ink })).toBe(outline),
);

test('a place on the sheet stays the same when the device is turned', () => {
  const sheet = { ratio: 0.5 };
  const upright = { width: 400, height: 800 };
  const across = { width: 800, height: 400 };
  // Places count from the centre of the window. Upright, 400 pixels show 1000 units, so 100
  // becomes 500 + 100 * 2.5 = 750. Across, the sheet is 200 pixels wide, so 50 becomes 500 + 50 *
  // 5 = 750, and 150 becomes 1250, beyond the edge.
  expect(pointOn(sheet, upright, at(100, 200))).toEqual(at(750, 1500));
  expect(pointOn(sheet, across, at(50, 100))).toEqual(at(750, 1500));
  expect(isOn(sheet, pointOn(sheet, across, at(150, 0)))).toBe(false);
});

describe('the pen', () => {
  const after = (...tools: BoardTool[]) => tools.reduce(chooseTool, NEW_PEN);
  const colored = (pen: Pen, settingMode: Pen['settingMode'], color: string) =>
    chooseColor({ ...pen, settingMode }, color);

  test('outline and inside are never both without a colour', () => {
    // The new pen has no fill, so taking the outline away turns the fill black; taking that away
    // brings back a black outline.
    const box = colored(after('rectangle'), 'strokeColor', 'transparent');
    expect(box).toMatchObject({ strokeColor: 'transparent', fillColor: 'black' });
    expect(colored(box, 'fillColor', 'transparent')).toMatchObject({
      strokeColor: 'black',
      fillColor: 'transparent',
    });
  });
  test.each<[string, BoardTool[]]>([
    ['the pencil', ['polyline']],
    ['the line', ['line']],
    ['the hand, put down again', ['scrollable', 'scrollable']],
  ])('%s after a box without an outline draws a line that can be seen', (_what, tools) => {
    const box = colored(after('rectangle'), 'strokeColor', 'transparent');
    const pen = tools.reduce(chooseTool, box);
    expect(pen).toMatchObject({ strokeColor: 'black', fillColor: 'transparent' });
    // Without an inside, `transparent` isn't offered for the stroke, which leaves 10 of the 11
    // colours.
    expect([colorsFor(pen).length, colorsFor(box).length]).toEqual([10, 11]);
  });
});
