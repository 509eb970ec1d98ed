/*
 * Runs written dates, shares and sums through both languages and compares the wording.
 */
import { inWords, tellLanguage } from './signs';

// The current year is left out of dates, so the clock must stand in 2027 for these expectations.
jest.useFakeTimers({ now: new Date('2027-01-04T12:00:00Z') });

// An undefined expectation falls back to the written text, which must then stay unchanged.
test.each([
  [
    '1. Frog, 5/5, 2027/01/04-01/11',
    '1. Frog, 5 of 5, January 4 to January 11',
    '1. Frog, 5，共5, 1月4日至1月11日',
  ],
  ['2026/12/31-2027/01/08', 'December 31, 2026 to January 8', '2026年12月31日至1月8日'],
  ['Marking Time: 2027-01-03 17:20:00', 'Marking Time: January 3 17:20', 'Marking Time: 1月3日 17:20'],
  ['7 x 8 =', '7 times 8 is', '7乘8是'],
  ['Sports Day (2026/27), 2345-67-89', undefined, undefined],
  ['1/2 cup, +852 5555 0100, 3.2.8, 2027-01, 09:00–18:00', undefined, undefined],
])('%s is read as people say it', (written, english = written, chinese = written) => {
  tellLanguage('english');
  expect(inWords(written)).toBe(english);
  tellLanguage('zh');
  expect(inWords(written)).toBe(chinese);
});
