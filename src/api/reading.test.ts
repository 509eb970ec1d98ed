/*
 * Sends raw replies through recordWith, listWith and rowsWith and checks what is left of them.
 * Each reply is first written as JSON and parsed by readReply, so the readers see data as it comes
 * off the wire.
 */
import type { Reply } from './ask';
import { readReply } from './ask';
import { listWith, recordWith, rowsWith } from './reading';
import type { Id, Rows } from './records';

interface Family {
  id: Id;
  name: string;
  members?: { id: Id }[] | null;
}
const reply = (data: unknown, result = 1) => readReply(JSON.stringify({ result, data }));

test('a row that lacks something is left out, and the next page still begins behind all that came', () => {
  const rows = [null, { id: 0, name: 'Plum' }, { id: 2 }, { id: 3, name: '' }, { id: 4, name: null }];
  const page: Reply<Rows<Family>> = rowsWith<Rows<Family>>('id', 'name')(reply({ total: '9', rows }));
  // Id 0 counts as there: only undefined, null and empty text don't. `came` is 5, the length
  // before sifting, though one row stays.
  expect(page).toEqual({ result: 1, data: { total: 9, rows: [{ id: 0, name: 'Plum' }], came: 5 } });
});

test('so are those in the lists of a record; a list that is none isn’t there', () => {
  const family = recordWith<Family>('id', { members: ['id'] });
  expect(family(reply({ id: 1, members: [{ id: 5 }, {}, null] })).data).toEqual({
    id: 1,
    members: [{ id: 5 }],
  });
  // The reader sets members to undefined, which toEqual overlooks and toStrictEqual wouldn't.
  expect(family(reply({ id: 1, members: '' })).data).toEqual({ id: 1 });
});

test.each([
  ['a record', recordWith<Family>(), undefined],
  ['a record of use', recordWith<Family>('name'), { id: 1 }],
  ['a list', listWith<Family>(), undefined],
  ['a list', listWith<Family>(), { id: 1 }],
  ['a page', rowsWith<Rows<Family>>(), undefined],
])('"done" without %s is no answer', (_what, read, data) => {
  // JSON drops an undefined field, so null is sent in its place.
  expect(read(reply(data ?? null)).result).toBe(-1);
});

test('a refusal keeps its number and its words; lists are always there', () => {
  // recordWith checks needs only when the result is 1, so the missing id changes nothing here.
  expect(recordWith<Family>('id')(reply({ name: 'Frog' }, 1403))).toEqual({
    result: 1403,
    data: { name: 'Frog' },
  });
  expect(listWith()(reply(null, 24))).toMatchObject({ result: 24, data: [] });
  expect(rowsWith()(reply(null, 24))).toMatchObject({ result: 24, data: { rows: [] } });
  // An empty array is still data, so the result stays 1; total becomes NaN.
  expect(rowsWith()(reply([]))).toMatchObject({ result: 1, data: { rows: [], came: 0 } });
});
