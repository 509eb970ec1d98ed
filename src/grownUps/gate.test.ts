import { type GateQuestion, isRightAnswer, newQuestion, passcodeHint } from './gate';

const sum: GateQuestion = { kind: 'sum', digits: 2, factors: [7, 8] };

test.each([
  ['a sum', sum, '56', '55'],
  ['the oldest parent', newQuestion('BIRTH'), '1934', '1933'],
  ['the youngest parent', newQuestion('BIRTH'), '2011', '2012'],
  ['a passcode, whatever the mode', newQuestion('BIRTH', '123456'), '123456', '1980'],
])('%s passes in 2027', (_kind, question, right, wrong) =>
  expect([right, wrong].map((typed) => isRightAnswer(question, typed, 2027))).toEqual([true, false]),
);

test('hints show half of the passcode', () =>
  expect([passcodeHint('1234'), passcodeHint('123456')]).toEqual(['*2*4', '*2*45*']));
