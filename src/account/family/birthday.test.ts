/*
 * Checks datesAfter at each stage of a choice, against a fixed day.
 */
import { datesAfter } from './birthday';

test('a birthday is chosen part by part, and nobody is younger than two', () => {
  // Months count from 0, so this is 15 March; 730 days earlier is 2024-03-15, the latest date
  // offered.
  const now = new Date(2026, 2, 15).getTime();
  expect(datesAfter('', now)).toEqual([2024, 2023, 2022, 2021, 2020, 2019, 2018, 2017, 2016].map(String));
  expect(datesAfter('2024', now)).toEqual(['2024-01', '2024-02', '2024-03']);
  expect(datesAfter('2024-03', now).at(-1)).toBe('2024-03-15');
  expect(datesAfter('2023-02', now)).toHaveLength(28);
  expect(datesAfter('2020-02', now).at(-1)).toBe('2020-02-29');
});
