/*
 * Drives PagedRows with pages of two rows whose answers the test gives by hand, so that requests
 * can overlap or be answered in the wrong order. The calls on the list are not awaited, since they
 * settle only once answer has been called. The offsets then show which pages were asked for, and
 * so also which calls asked for nothing.
 */
import type { Reply } from '../api/ask';
import type { Rows } from '../api/records';
import { PagedRows } from './PagedRows';

type Page = Reply<Rows<number>>;
const page = (rows: number[], total = 5): Page => ({ result: 1, data: { total, rows, came: rows.length } });

/** A list of pages of two; each answer is given by the test. */
function listOfTwo() {
  const answers: ((reply: Page) => void)[] = [];
  const fetchPage = jest.fn((_offset: number) => new Promise<Page>((answer) => answers.push(answer)));
  const list = new PagedRows<number>({ limit: 2, fetchPage, keyOf: (row) => row, onChange: () => undefined });
  const answer = async (reply: Page, place = answers.length - 1) => {
    answers[place](reply);
    await Promise.resolve();
    await Promise.resolve();
  };
  return { list, answer, offsets: () => fetchPage.mock.calls.map(([offset]) => offset) };
}

test('pages come one at a time until all are here, also where one has gaps or must be asked for again', async () => {
  const { list, answer, offsets } = listOfTwo();
  void list.restart();
  void list.more();
  await answer(page([1, 2]));
  void list.more();
  await answer({ result: -1 } as Page);
  expect([list.rows, list.progress]).toEqual([[1, 2], 'failed']);
  // The failed page didn't move the next offset, so 2 is asked for again.
  void list.more();
  await answer(page([3]));
  void list.more();
  // Offsets go by the limit, not by the rows that came: after [3] alone the next page still begins
  // at 4. Then 4 + 2 reaches the total of 5, and the last call asks for nothing.
  await answer(page([5]));
  void list.more();
  expect([list.rows, list.total, offsets()]).toEqual([[1, 2, 3, 5], 5, [0, 2, 2, 4]]);
});

test('a list that never says how long it is ends with an empty page', async () => {
  const { list, answer, offsets } = listOfTwo();
  void list.restart();
  // No offset compares as at least NaN, so only a page with came 0 can end this list.
  await answer(page([1, 2], Number.NaN));
  void list.more();
  await answer(page([], Number.NaN));
  void list.more();
  expect([list.rows, offsets()]).toEqual([
    [1, 2],
    [0, 2],
  ]);
});

test('what an older run still brings counts no more', async () => {
  const { list, answer } = listOfTwo();
  void list.restart();
  void list.restart();
  await answer(page([8, 9]), 1);
  await answer(page([1, 2]), 0);
  expect(list.rows).toEqual([8, 9]);
});

test('what is new comes first, and whoever has gone further stays there; all new, it begins anew', async () => {
  const { list, answer, offsets } = listOfTwo();
  void list.restart();
  await answer(page([4, 3]));
  void list.more();
  await answer(page([2, 1]));
  void list.catchUp();
  // The old rows join on at 4, and the one row more moves the next offset from 4 to 5.
  await answer(page([5, 4], 6));
  expect(list.rows).toEqual([5, 4, 3, 2, 1]);
  void list.more();
  await answer(page([0], 6));
  expect([list.rows, offsets()]).toEqual([
    [5, 4, 3, 2, 1, 0],
    [0, 2, 0, 5],
  ]);
  void list.catchUp();
  await answer({ result: -1 } as Page);
  expect([list.rows.length, list.progress]).toEqual([6, 'done']);
  void list.catchUp();
  await answer(page([9, 8], 10));
  expect(list.rows).toEqual([9, 8]);
});
