/*
 * Checks the period that marksOf gives a record without times of its own: from the current minute,
 * seconds cut off, to the coming 31 July.
 */
import type { PupilReportRecord } from '../../api/marking';
import { marksOf } from './marks';

test.each([
  ['2024-10-08 10:00', '2025-07-31 23:59'],
  ['2025-01-01 00:00', '2025-07-31 23:59'],
  ['2025-07-31 23:00', '2025-07-31 23:59'],
  ['2025-08-01 08:00', '2026-07-31 23:59'],
])('a work that is marked at %s hangs on the wall until the school year ends', (now, until) => {
  const marks = marksOf({} as PupilReportRecord, `${now}:30`);
  expect([marks.from, marks.until]).toEqual([now, until]);
});
