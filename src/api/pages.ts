import { DONE, type Reply } from './ask';
import type { Rows } from './records';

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
  const rows = first.data?.rows ?? [];
  const more = rows.length ? Math.ceil(Number(first.data.total) / limit) - 1 : 0;
  const offsets = Array.from({ length: Math.max(0, more || 0) }, (_, page) => (page + 1) * limit);
  const others = await Promise.all(offsets.map(fetchPage));
  const failed = others.find(({ result }) => result !== DONE);
  if (failed) return { result: failed.result, data: [] };
  return { result: DONE, data: [...rows, ...others.flatMap(({ data }) => data?.rows ?? [])] };
}
