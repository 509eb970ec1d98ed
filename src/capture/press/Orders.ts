import type { Content } from '../../platform/files.types';
import type { PagePicture, Press, Print } from './Press.types';

interface Order {
  text: string;
  tries: number;
  done: (answer: never) => void;
  fail: (error: Error) => void;
}
/** An order that has ended one page may end the next, too. */
const MOST_TRIES = 2;

/** What the press's page is to do. To save memory the system may end it: what is undone then waits for the next. */
export class Orders implements Press {
  private readonly waiting = new Map<number, Order>();
  private isThere = false;
  private isOver = false;
  private count = 0;
  private file?: Content;

  constructor(private readonly send: (text: string) => void) {}

  open = (file: Content): Promise<number> => {
    this.file = file;
    return this.order('open', {});
  };
  page = (place: number, width: number): Promise<PagePicture> => this.order('page', { place, width });
  print = (sheet: Print): Promise<string> => this.order('print', sheet);

  begin = (): void => {
    // Some systems say it twice.
    if (this.isThere) return;
    this.isThere = true;
    for (const order of this.waiting.values()) this.give(order);
  };
  wait = (): void => {
    this.isThere = false;
    for (const [id, { tries, fail }] of this.waiting) {
      if (tries < MOST_TRIES) continue;
      this.waiting.delete(id);
      fail(new Error('too much'));
    }
  };
  fail = (): void => {
    for (const { fail } of this.waiting.values()) fail(new Error('no press'));
    this.waiting.clear();
  };
  /** Its screen has closed: whoever waits for something learns that it won't come. */
  end = (): void => {
    this.isOver = true;
    this.fail();
  };
  take = (text: string): void => {
    const { id, done, hasFailed, begin, end } = JSON.parse(text);
    if (end) return void this.hand(begin, end).catch(this.fail);
    const order = this.waiting.get(id);
    this.waiting.delete(id);
    if (hasFailed) order?.fail(new Error('no picture'));
    else order?.done(done as never);
  };

  private async hand(begin: number, end: number): Promise<void> {
    this.send(JSON.stringify({ begin, piece: await this.file?.piece(begin, end) }));
  }
  private give(order: Order): void {
    order.tries++;
    this.send(order.text);
  }
  private order<Answer>(order: keyof Press, what: object): Promise<Answer> {
    if (this.isOver) return Promise.reject(new Error('no press'));
    const id = ++this.count;
    // A new page has to open the file again.
    const text = JSON.stringify({ id, order, size: this.file?.size, ...what });
    return new Promise<Answer>((done, fail) => {
      const placed = { text, tries: 0, done, fail };
      this.waiting.set(id, placed);
      if (this.isThere) this.give(placed);
    });
  }
}
