/*
 * Runs the hook against a real DrawnRows and a `scrollTo` that only records, so the expected
 * offsets can be reckoned from the heights below. A test scrolls first, which makes the hook
 * remember a row, then shows other rows or columns and checks where the list was sent. After a
 * change of columns the row is brought to the edge; after a change of rows it keeps its distance
 * from the edge.
 */
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent } from 'react-native';
import { DrawnRows, lineTops } from './DrawnRows';
import { useSteadyRow } from './useSteadyRow';

// A frame that is asked for never comes, so nothing put off to one runs during a test.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
afterEach(jest.restoreAllMocks);

const letters = (text: string) => text.split('');
/** A list of letters in lines of 100 points below a header of 50, in a window of 250. */
async function open(text: string, columns: number) {
  const drawn = new DrawnRows({ offset: 0, height: 250, header: 50 }, () => undefined);
  const scrollTo = jest.fn();
  const props = { rows: letters(text), columns };
  const { result, rerender } = await renderHook(
    ({ rows, columns }: typeof props) => {
      const tops = lineTops(Array(Math.ceil(rows.length / columns)).fill(100));
      // Arranged while rendering: the layout effects of the hook ask for offsets right after, and
      // need those of the new columns.
      drawn.arrange({ tops, columns, count: rows.length });
      return useSteadyRow({ rows, keyOf: (row) => row, drawn: () => drawn, scrollTo }, [columns]);
    },
    { initialProps: props },
  );
  return {
    scrollTo,
    steady: () => result.current,
    /** The window tells where it stands, and how wide it is. */
    scroll: (offset: number, width = 300) => {
      // The offset goes in first, since `follow` reads it and the first row in view from `drawn`.
      drawn.look({ offset });
      result.current.follow({ layoutMeasurement: { width } } as NativeScrollEvent);
    },
    show: (text: string, columns: number) => rerender({ rows: letters(text), columns }),
  };
}

test('a row stays in view while the device turns, whatever the list tells meanwhile, until somebody moves it', async () => {
  const { scrollTo, steady, scroll, show } = await open('abcdefghijkl', 3);
  steady().resize(491.8095397949219);
  // Android tells the width to other decimals here.
  scroll(255, 491.80950927734375);
  // The list is cut short before it is laid out anew.
  scroll(90, 800);
  await show('abcdefghijkl', 2);
  // At 255 in three columns the held row is g, number 6, whose line begins at 250. In two columns
  // it is on the fourth line: 50 + 3 * 100 = 350.
  expect(scrollTo).toHaveBeenLastCalledWith(350);
  steady().resize(800);
  // The width fits now, but the 500 ms after the turn still run, so this scroll doesn't count
  // either.
  scroll(90, 800);
  steady().hold();
  expect(scrollTo.mock.calls).toEqual([[350], [350]]);
  steady().letGo();
  steady().hold();
  expect(scrollTo).toHaveBeenCalledTimes(2);
});

// At 260 the held row is c, which begins at 250, so its gap is -10. Behind two more rows it begins
// at 450, and 450 + 10 = 460; with one row fewer, 150 + 10 = 160. When c itself is gone there is
// nothing to follow, and the list stays put.
test.each([
  ['others come before it', 'xyabcdefgh', [[460]]],
  ['others before it go', 'bcdefgh', [[160]]],
  ['others come behind it', 'abcdefghxy', []],
  ['it goes itself', 'abdefgh', []],
])('a row that somebody looks at stays where it is when %s', async (_when, text, moves) => {
  const { scrollTo, scroll, show } = await open('abcdefgh', 1);
  scroll(260);
  await show(text, 1);
  expect(scrollTo.mock.calls).toEqual(moves);
});

test('at the top of a list something new is seen at once', async () => {
  const { scrollTo, scroll, show } = await open('abcdefgh', 1);
  // Still within the header of 50. Were a held here with its gap of 20, the new row would send the
  // list to 150 - 20 = 130.
  scroll(30);
  await show('xabcdefgh', 1);
  expect(scrollTo).not.toHaveBeenCalled();
});
