import { DONE, type Reply } from '../api/ask';
import type { Rows } from '../api/records';
import type { Progress } from './ListState';

interface Source<Row> {
  limit: number;
  fetchPage: (offset: number, limit: number) => Promise<Reply<Rows<Row>>>;
  /** The same for a row that has come anew. */
  keyOf: (row: Row) => unknown;
  /** Time to draw the list anew. */
  onChange: () => void;
}

/** A list whose first page has come anew, with what was known behind that; nothing where the two don't meet any more. */
export function withFirstPage<Row>(
  page: Row[],
  before: Row[],
  keyOf: (row: Row) => unknown,
): Row[] | undefined {
  const keys = page.map(keyOf);
  const last = before.findIndex((row) => keyOf(row) === keys.at(-1));
  if (last < 0) return undefined;
  return [...page, ...before.slice(last + 1).filter((row) => !keys.includes(keyOf(row)))];
}

/** A long list that comes page by page, as far as somebody looks. */
export class PagedRows<Row> {
  rows: Row[] = [];
  /** How many there are in all. */
  total = 0;
  progress: Progress = 'busy';
  /** Where the next page begins. */
  private next = 0;
  private isWhole = false;
  private underWay?: object;

  constructor(private readonly source: Source<Row>) {}

  /** Fetches it anew; what is shown stays until its first page is here. */
  restart = (): Promise<Reply> => this.fetch(0);
  /** The next page; nothing while another is on its way, or when all are here. */
  more = async (): Promise<Reply | undefined> =>
    this.underWay || this.isWhole ? undefined : this.fetch(this.next);
  /** Looks for what is new, which comes first. Whoever has gone further stays there. */
  catchUp = async (): Promise<Reply> => {
    const { limit, fetchPage, onChange } = this.source;
    const reply = await fetchPage(0, limit);
    if (reply.result !== DONE || this.underWay) return reply;
    this.renew(reply.data);
    onChange();
    return reply;
  };

  private async fetch(offset: number): Promise<Reply> {
    const { limit, fetchPage, onChange } = this.source;
    const page = {};
    this.underWay = page;
    const reply = await fetchPage(offset, limit);
    // The list has been begun anew meanwhile.
    if (this.underWay !== page) return reply;
    this.underWay = undefined;
    if (reply.result === DONE) this.add(reply.data, offset);
    else this.progress = 'failed';
    onChange();
    return reply;
  }
  private add({ rows, total, came }: Rows<Row>, offset: number): void {
    this.progress = 'done';
    this.rows = offset ? [...this.rows, ...rows] : rows;
    this.next = offset + this.source.limit;
    this.total = total || this.rows.length;
    this.isWhole = came === 0 || this.next >= total;
  }
  private renew(page: Rows<Row>): void {
    const rows = this.next > this.source.limit && withFirstPage(page.rows, this.rows, this.source.keyOf);
    if (!rows) return this.add(page, 0);
    this.next += rows.length - this.rows.length;
    this.total = page.total || rows.length;
    this.rows = rows;
  }
}
