/*
 * Checks which answers `isRightAnswer` accepts for each kind of question, and what `passcodeHint`
 * gives away. Each row pairs an accepted answer with a refused one, for the birth years right at
 * the edge of the range.
 */
import { type GateQuestion, isRightAnswer, newQuestion, passcodeHint } from './gate';

const sum: GateQuestion = { kind: 'sum', digits: 2, factors: [7, 8] };

// The year is passed in, so the rows don't age: 2027 - 90 = 1937 and 2027 - 18 = 2009 for `BIRTH`,
// 2027 - 93 = 1934 and 2027 - 16 = 2011 for `FIRSTUSE`.
test.each([
  ['a sum', sum, '56', '55'],
  ['the oldest who registers', newQuestion('BIRTH'), '1937', '1936'],
  ['the youngest who registers', newQuestion('BIRTH'), '2009', '2010'],
  ['the oldest parent on a new device', newQuestion('FIRSTUSE'), '1934', '1933'],
  ['the youngest parent on a new device', newQuestion('FIRSTUSE'), '2011', '2012'],
  ['a passcode, whatever the mode', newQuestion('BIRTH', '123456'), '123456', '1980'],
])('%s passes in 2027', (_kind, question, right, wrong) =>
  expect([right, wrong].map((typed) => isRightAnswer(question, typed, 2027))).toEqual([true, false]),
);

test('hints show half of the passcode', () =>
  expect([passcodeHint('1234'), passcodeHint('123456')]).toEqual(['*2*4', '*2*45*']));
