/*
 * Checks the order of pieces, the mode at the start and the neighbours of a piece, mostly on
 * lessons written as short strings with one letter for each piece; its place in the string serves
 * as id and sort.
 */
import type { ResourceItemRecord } from '../../api/records';
import { firstFilm, isAutoAtStart, itemsInOrder, neighbourOf } from './order';

/** "v" is a film, "a" one that goes with the voice, "w" a word. */
const itemsOf = (pieces: string): ResourceItemRecord[] =>
  [...pieces].map((piece, place) => ({
    id: place,
    sort: `${place}`,
    item_type: { v: 'video', a: 'adaptor' }[piece] ?? 'vocab',
  }));

test.each([
  ['trekway', [9, 10, 11]],
  ['news', [9, 11]],
  ['science', [9, 11]],
])('what "%s" shows stands by its number, not by its text', (type, sorted) => {
  // Sorted as text, "9" would come last. For news and science the word at 10 is left out as well.
  const items = [
    { sort: '10', item_type: 'vocab' },
    { sort: '11', item_type: 'adaptor' },
    { sort: '9', item_type: 'video' },
  ];
  expect(itemsInOrder(type, items).map(({ sort }) => Number(sort))).toEqual(sorted);
});

test.each([
  ['vv', false, true],
  ['vvw', false, false],
  ['vvw', true, true],
  ['v', true, false],
  ['wvw', true, false],
  ['', true, false],
])('%s, wanted %s: film follows film is %s', (pieces, isWanted, isOn) => {
  expect(isAutoAtStart(itemsOf(pieces), isWanted)).toBe(isOn);
});

// From 0 in "vwwa" with films alone, the words at 1 and 2 are passed over and 3 is next; the
// single film of "wvw" has no neighbour on either side.
test.each([
  // All in turn
  ['vwv', 0, false, undefined, 1],
  ['vwv', 2, false, 1, undefined],
  // Films alone
  ['vwwa', 0, true, undefined, 3],
  ['vwwa', 3, true, 0, undefined],
  ['wvw', 1, true, undefined, undefined],
])('in %s at %i (films alone: %s) stand %s and %s', (pieces, place, isAuto, before, after) => {
  const items = itemsOf(pieces);
  expect([neighbourOf(items, place, -1, isAuto), neighbourOf(items, place, 1, isAuto)]).toEqual([
    before,
    after,
  ]);
});

test('a section without films begins with its first piece', () => {
  // Without a film the answer is 0, so there is still a page to begin with.
  expect(['wwv', 'ww'].map((pieces) => firstFilm(itemsOf(pieces)))).toEqual([2, 0]);
});
