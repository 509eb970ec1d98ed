/*
 * Checks optionSize against rooms from small phones to a tablet: the columns chosen, that rows
 * never grow wider than the room, and whether all fits its height.
 */
import { OPTION_GAP, optionSize } from './optionSize';

test.each([
  ['a phone', 4, { width: 358, height: 480 }, 2, true],
  ['a small phone', 4, { width: 288, height: 280 }, 2, true],
  ['the smallest, where they scroll', 4, { width: 288, height: 180 }, 2, false],
  ['a phone held across', 4, { width: 740, height: 160 }, 4, true],
  ['the smallest, held across', 4, { width: 464, height: 100 }, 4, true],
  ['a tablet', 4, { width: 788, height: 800 }, 2, true],
  ['many on a small phone, which scroll', 9, { width: 288, height: 280 }, 3, false],
])('on %s the options fill the room and stay inside', (_, count, room, columns, fits) => {
  const size = optionSize(count, room);
  expect(size.columns).toBe(columns);
  expect(columns * (size.width + OPTION_GAP) - OPTION_GAP).toBeLessThanOrEqual(room.width);
  const rows = Math.ceil(count / columns);
  // Nine options in three columns, 92 high, need 3 * 104 - 12 = 300 of 280, so they scroll.
  expect(rows * (size.height + OPTION_GAP) - OPTION_GAP <= room.height).toBe(fits);
});
