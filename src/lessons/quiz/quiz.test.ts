/*
 * Checks the rules of a quiz without drawing anything: which options a child sees, how they are
 * marked while an answer goes from open to given to shown, how the score is counted, and which
 * records belong to a question. The first three tests build their options from short strings, with
 * each option's place as its text.
 */
import type { QuizAnswerRecord } from '../../api/series';
import { type Answer, optionMark, scoreOf } from './marking';
import { fewOf, type Option, questionIn } from './questions';

/** "r" is a right option, "w" a wrong one. */
const optionsOf = (kinds: string): Option[] =>
  [...kinds].map((kind, place) => ({ text: `${place}`, clips: [], isRight: kind === 'r' }));
const questionOf = (kinds: string) => ({ text: '', clips: [], options: optionsOf(kinds) });

// Of "wwwwr" the right option at place 4 takes the seat of place 3; "wrwwwr" keeps its first four,
// as one of them is right already.
test.each([
  ['wwwwr', '0124'],
  ['wrwwwr', '0123'],
  ['wwwwww', '0123'],
  ['wr', '01'],
])('of %s a child sees the options %s: a right one is always there', (kinds, shown) => {
  expect(
    fewOf(optionsOf(kinds))
      .map(({ text }) => text)
      .join(''),
  ).toBe(shown);
});

// At "given" only the picked option is judged; the right ones are pointed out at "shown". "www"
// has none to point out.
test.each<[string, Answer, string]>([
  ['wrw', { stage: 'open' }, 'free free free'],
  ['wrw', { stage: 'open', picked: 0 }, 'picked idle idle'],
  ['wrw', { stage: 'given', picked: 0 }, 'wrong idle idle'],
  ['wrw', { stage: 'shown', picked: 0 }, 'wrong right idle'],
  ['rrw', { stage: 'shown', picked: 1 }, 'right right idle'],
  ['www', { stage: 'shown', picked: 2 }, 'idle idle wrong'],
])('options %s with the answer %j are marked %s', (kinds, answer, marks) => {
  const question = questionOf(kinds);
  expect(question.options.map((_, place) => optionMark(question, answer, place)).join(' ')).toBe(marks);
});

test('only right answers count, and what was never answered doesn’t', () => {
  const questions = ['rw', 'wr', 'rw', 'ww'].map(questionOf);
  const answers: Answer[] = [0, 0, 0, 1].map((picked) => ({ picked, stage: 'shown' }));
  expect([scoreOf(questions, answers), scoreOf(questions, [])]).toEqual([2, 0]);
});

test('a question finds its answers by their number, in the language of the lesson', () => {
  // The ids 7 and '7' count as the same. A record without a version in the lesson's script shows
  // its own name.
  const answers: QuizAnswerRecord[] = [
    { question_id: 7, name: 'own', is_correct: 'Y', lang: [{ lang: 'zh', name: '蛙' }] },
    { question_id: '8', name: 'other', is_correct: 'Y' },
    {
      question_id: '7',
      name: 'own',
      is_correct: 'N',
      lang: [{ lang: 'cn', name: '猫', file: 'https://host/cat.png' }],
    },
  ];
  const optionsIn = (region: 'hk' | 'cn', rsLanguage: 'cantonese' | 'putonghua') =>
    questionIn({ region, rsLanguage }, { id: '7' }, answers).options.map(({ text, isRight }) => [
      text,
      isRight,
    ]);
  expect(optionsIn('hk', 'cantonese')).toEqual([
    ['蛙', true],
    ['own', false],
  ]);
  expect(optionsIn('cn', 'putonghua')).toEqual([
    ['own', true],
    ['猫', false],
  ]);
});
