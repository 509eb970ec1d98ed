import type { PupilReportRecord } from '../../api/marking';
import { marksOf } from './marks';

test.each([
  ['2024-10-08T10:00', '2025-07-31 23:59'],
  ['2025-01-01T00:00', '2025-07-31 23:59'],
  ['2025-07-31T23:00', '2025-07-31 23:59'],
  ['2025-08-01T08:00', '2026-07-31 23:59'],
])('a work that is marked at %s hangs on the wall until the school year ends', (now, until) => {
  const marks = marksOf({} as PupilReportRecord, new Date(`${now}+08:00`));
  expect([marks.from, marks.until]).toEqual([now.replace('T', ' '), until]);
});
