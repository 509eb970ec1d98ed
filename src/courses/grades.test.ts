/*
 * Checks grade names by region.
 */
import type { SchoolClassRecord } from '../api/records';
import { gradeName, gradeOfClass } from './grades';

test('in Malaysia a grade has the same name wherever it is shown', () => {
  // 'K1,K2' becomes 'N2,K1' in one pass: the new K1 isn't translated again. P1 isn't in the table
  // and stays.
  expect(['PN', 'K1', 'k2', 'K3', 'K1,K2', 'P1'].map((grade) => gradeName('my', grade))).toEqual([
    ...['N1', 'N2', 'K1', 'K2', 'N2,K1', 'P1'],
  ]);
  const middle = { grade_type: 'K2', grade_name: 'Middle' } as SchoolClassRecord;
  expect([gradeOfClass('my', middle), gradeOfClass('hk', middle)]).toEqual(['K1', 'Middle']);
  expect(gradeName('hk', 'K2')).toBe('K2');
});
