import { DONE, type Reply } from '../api/ask';
import type { Rows } from '../api/records';
import type { Progress } from './ListState';

interface Source<Row> {
  limit: number;
  fetchPage: (offset: number, limit: number) => Promise<Reply<Rows<Row>>>;
  /** Time to draw the list anew. */
  onChange: () => void;
}

/** A long list that comes page by page, as far as somebody looks. */
export class PagedRows<Row> {
  rows: Row[] = [];
  /** How many there are in all. */
  total = 0;
  progress: Progress = 'busy';
  private pages = 0;
  private isWhole = false;
  private underWay?: object;

  constructor(private readonly source: Source<Row>) {}

  /** Fetches it anew; what is shown stays until its first page is here. */
  restart = (): Promise<Reply> => {
    this.pages = 0;
    return this.fetch();
  };
  /** The next page; nothing while another is on its way, or when all are here. */
  more = async (): Promise<Reply | undefined> => (this.underWay || this.isWhole ? undefined : this.fetch());

  private async fetch(): Promise<Reply> {
    const { limit, fetchPage, onChange } = this.source;
    const page = {};
    this.underWay = page;
    const reply = await fetchPage(this.pages * limit, limit);
    // The list has been begun anew meanwhile.
    if (this.underWay !== page) return reply;
    this.underWay = undefined;
    this.progress = reply.result === DONE ? 'done' : 'failed';
    if (reply.result === DONE) this.add(reply.data);
    onChange();
    return reply;
  }
  private add({ rows, total, came }: Rows<Row>): void {
    this.rows = this.pages ? [...this.rows, ...rows] : rows;
    this.pages++;
    this.total = total || this.rows.length;
    this.isWhole = came === 0 || this.pages * this.source.limit >= total;
  }
}
