/*
 * Drives the queue of orders without a real page: what it sends is parsed into a list, and answers
 * are fed back by id. The tests play the page's life through begin, wait and end.
 */
import { Orders } from './Orders';
import type { Print } from './Press.types';

const file = { size: 9, piece: async (begin: number, end: number) => `${begin}-${end}` };
const print: Print = { width: 1, height: 1, type: 'image/png', layers: [] };

function press() {
  const sent: { id: number; order: string; size?: number }[] = [];
  const orders = new Orders((text) => sent.push(JSON.parse(text)));
  // Answers the order sent last; an earlier one has to be answered by its own id.
  const answer = (done: unknown) => orders.take(JSON.stringify({ id: sent.at(-1)?.id, done }));
  return { orders, sent, answer };
}

test('what the system has ended a page in the middle of waits for the next one, which can open the document again', async () => {
  const { orders, sent, answer } = press();
  const count = orders.open(file);
  expect(sent).toEqual([]);
  orders.begin();
  answer(3);
  expect(await count).toBe(3);

  const page = orders.page(2, 100);
  orders.wait();
  const picture = orders.print(print);
  // Only open and page have gone out; print is held until the next begin.
  expect(sent).toHaveLength(2);
  orders.begin();
  // The page order goes out again with its old id, and its size lets the new page ask for the
  // file.
  expect(sent.slice(2)).toMatchObject([{ order: 'page', size: 9 }, { order: 'print' }]);
  answer('picture');
  orders.take(JSON.stringify({ id: sent[1].id, done: 'page' }));
  expect([await page, await picture]).toEqual(['page', 'picture']);
});

test('an order that ends the page each time fails', async () => {
  const { orders } = press();
  const picture = orders.print(print);
  // Two rounds use up both tries, so the second wait rejects the order.
  for (const _ of 'ab') {
    orders.begin();
    orders.wait();
  }
  await expect(picture).rejects.toThrow();
});

test('nobody waits for a press whose screen has closed', async () => {
  const { orders } = press();
  orders.begin();
  const before = orders.print(print);
  orders.end();
  for (const picture of [before, orders.print(print)]) await expect(picture).rejects.toThrow();
});
