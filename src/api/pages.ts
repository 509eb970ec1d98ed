import { DONE, type Reply } from './ask';
import type { Id, Rows } from './records';

/**
 * A whole list that comes a page at a time. The first page says how many there are; the others are fetched side by
 * side. One that doesn't come leaves no half list.
 */
export async function fetchAllRows<Row>(
  limit: number,
  fetchPage: (offset: number) => Promise<Reply<Rows<Row>>>,
): Promise<Reply<Row[]>> {
  const first = await fetchPage(0);
  if (first.result !== DONE) return { result: first.result, data: [] };
  const { rows, total, came } = first.data;
  const more = came ? Math.ceil(total / limit) - 1 : 0;
  const offsets = Array.from({ length: Math.max(0, more || 0) }, (_, page) => (page + 1) * limit);
  const others = await Promise.all(offsets.map(fetchPage));
  const failed = others.find(({ result }) => result !== DONE);
  if (failed) return { result: failed.result, data: [] };
  return { result: DONE, data: [...rows, ...others.flatMap(({ data }) => data.rows)] };
}

/**
 * A whole list from a service that gives as many rows at a time as it likes: each request begins where the one before
 * has ended.
 */
export async function fetchRowsInTurn<Row extends { id: Id }>(
  fetchPage: (offset: number) => Promise<Reply<Rows<Row>>>,
): Promise<Reply<Row[]>> {
  const rows = new Map<string, Row>();
  for (let offset = 0; ; ) {
    const before = rows.size;
    const { result, data } = await fetchPage(offset);
    if (result !== DONE) return { result, data: [] };
    for (const row of data.rows) rows.set(String(row.id), row);
    offset += data.came;
    if (rows.size === before || offset >= data.total) return { result, data: [...rows.values()] };
  }
}
