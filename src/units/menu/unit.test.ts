/*
 * Checks the rules by which a unit's record becomes a menu: cards, marks, words, rows and papers.
 * They are plain functions, so the tests need no app and only compare results. `unit` fills in a
 * small trekway for each test to override, and `items` is shared by the tests of the rows.
 */
import type { Region, ResourceItemRecord, ResourceRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { cardsOf, gameAfterFilm, hasMark, papersOf, rowsOf, unitWords } from './unit';

const unit = (fields: Partial<ResourceRecord>): ResourceRecord => ({
  id: 1,
  type: 'trekway',
  name: '青蛙',
  ...fields,
});

// 'mc' finds its card although it is written small, while 'POSTER' and null match no code and are
// dropped.
test('cards stand in their order; sections that nobody knows have none', () => {
  const images = ['STORYBOOK', 'POSTER', null, 'mc', 'MAIN'].map((type) => ({ type, file: `${type}.png` }));
  expect(cardsOf(unit({ images })).map(({ code }) => code)).toEqual(['MAIN', 'MC', 'STORYBOOK']);
  expect(cardsOf(unit({}))).toEqual([]);
});

test('an exploration has its mark only with something to show', () => {
  const explored = (file: string | null) => unit({ section: { EXPLORE: { status: '1', file } } });
  expect([null, '', 'a.jpg'].map((file) => hasMark(explored(file), 'EXPLORE'))).toEqual([false, false, true]);
});

// In the first case the version has a name but an empty teaching point, so the unit's own steps
// in. In the second no version fits, and both come from the unit. 'CN' is found in spite of its
// capitals.
test.each<[Region, VoiceLanguage, string, string]>([
  ['hk', 'cantonese', '小青蛙', 'own'],
  ['hk', 'putonghua', '青蛙', 'own'],
  ['cn', 'putonghua', '小青蛙（简）', 'cn aim'],
  ['tw', 'english', 'Frog', 'aim'],
])('in %s a unit speaks %s', (region, voice, title, teachingPoint) => {
  const lang = [
    { lang: 'zh', name: '小青蛙', teaching_point: '' },
    { lang: 'CN', name: '小青蛙（简）', teaching_point: 'cn aim' },
    { lang: 'english', name: 'Frog', teaching_point: 'aim' },
  ];
  expect(unitWords(unit({ lang, teaching_point: 'own' }), region, voice)).toEqual({ title, teachingPoint });
});

const items: ResourceItemRecord[] = [
  { id: 1, item_type: 'video', section: 'MAIN' },
  { id: 2, item_type: 'game', section: 'MAIN' },
  { id: 3, item_type: 'game', section: 'GAME' },
  { id: 4, item_type: 'document' },
  { id: 5, item_type: 'redirect_rs' },
  { id: 6, item_type: 'redirect' },
];
// The 0 is the guide, which `rowsOf` puts in front for 'science'. Item 2 is a game of 'MAIN', so
// it is left out of the rows and comes from `gameAfterFilm` instead.
test.each([
  ['science', [0, 3, 4], 2],
  ['news', [5, 6], undefined],
  ['trekway', [], undefined],
])('beside the sections of "%s" stand %j', (type, rows, game) => {
  expect(rowsOf(type, items).map(({ id }) => id)).toEqual(rows);
  expect(gameAfterFilm(type, items)?.id).toBe(game);
});
// Leaving out `items` means that they didn't come; an empty list would give no 'missing' row.
test.each([
  ['science', ['guide', 'missing']],
  ['news', ['missing']],
  ['trekway', []],
])('where those of "%s" didn’t come, the menu says so', (type, rows) => {
  expect(rowsOf(type).map(({ item_type }) => item_type)).toEqual(rows);
});

// One count goes in as a number and the other as a string, since `papersOf` converts both. The
// worksheet depends on the type alone.
test.each([
  ['trekway', 1, ['guide', 'resource', 'worksheet']],
  ['science', 1, ['resource']],
  ['learn', 0, []],
])('behind the door of "%s" with %i of each', (type, count, names) => {
  const record = unit({ type, num_of_guide: count, num_of_resources: `${count}` });
  expect(papersOf(record, type).map(({ name }) => name)).toEqual(names);
});
