import { type CloudReply, type CloudRequest, html, json } from './http';

export interface Fault {
  /** The end of a request's path; a text that ends in "/" stands for all below that folder. */
  path: string | RegExp;
  /**
   * late: answers, but after `ms`; minus: result -1; html: a page where data was asked for; empty: no rows; lost: does
   * what it was asked for, but nobody hears of it.
   */
  how: 'late' | 'minus' | 'html' | 'broken' | 'empty' | 'lost' | { result: number; data?: unknown };
  /** Wait before the answer; 3000 when it is to be late. */
  ms?: number;
  /** Wait until this has come about, in place of a time. */
  until?: Promise<unknown>;
  /** How often; until `heal` when left out. */
  times?: number;
}

/** A connection that ends before the reply is whole. */
export class BrokenConnection extends Error {
  constructor(readonly begun?: CloudReply) {
    super('The connection broke off.');
  }
}

export function createFaults() {
  let faults: Fault[] = [];
  return {
    /** What is told last comes first. */
    fail: (fault: Fault): void => {
      faults = [{ ...fault }, ...faults];
    },
    heal: (): void => {
      faults = [];
    },
    take: (path: string): Fault | undefined => {
      const fault = faults.find((one) => one.times !== 0 && fits(one.path, path));
      if (fault?.times) fault.times -= 1;
      return fault;
    },
  };
}

function fits(rule: Fault['path'], path: string): boolean {
  if (rule instanceof RegExp) return rule.test(path);
  return path.endsWith(rule) || (rule.endsWith('/') && path.includes(rule));
}

export async function failing(
  { how, until, ms = how === 'late' && !until ? 3000 : 0 }: Fault,
  request: CloudRequest,
  answer: () => Promise<CloudReply>,
): Promise<CloudReply> {
  await until;
  if (ms) await new Promise((done) => setTimeout(done, ms));
  if (how === 'late') return answer();
  if (how === 'minus') return json({ result: -1 });
  if (how === 'html') return html('<!doctype html><title>Sorry</title><h1>We will be back soon.</h1>');
  if (how === 'empty') return withoutRows(await answer());
  if (how === 'lost') {
    await answer();
    throw new BrokenConnection();
  }
  // What only reads breaks off half-way; what changes something breaks off before it is done.
  if (how === 'broken') throw new BrokenConnection(request.method === 'GET' ? await answer() : undefined);
  return json(how);
}

function withoutRows(full: CloudReply): CloudReply {
  const { data, ...rest } = JSON.parse(`${full.body}`);
  return json({ ...rest, data: Array.isArray(data) ? [] : { ...data, total: 0, unread: 0, rows: [] } });
}
