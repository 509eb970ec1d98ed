import path from 'node:path';
import { Worker } from 'node:worker_threads';
import { fileReply } from '../files';
import { type CloudReply, plain, type Visit } from '../http';
import type { Order } from './orders';

interface Job {
  done: (bytes: Uint8Array) => void;
  fail: (fault: unknown) => void;
}

/**
 * Makes pictures, voices, films and papers when somebody asks for them, each once. They are made in a thread of its
 * own, which begins with the first of them, so that nobody else has to wait.
 */
export function createWorkshop() {
  const made = new Map<string, Promise<Uint8Array>>();
  const jobs = new Map<number, Job>();
  let last = 0;
  let worker: Worker | undefined;

  function begin(): Worker {
    const begun = new Worker(path.join(__dirname, 'worker.mjs'));
    begun.on('message', ({ number, bytes, fault }) => {
      const job = jobs.get(number);
      jobs.delete(number);
      if (bytes) job?.done(bytes);
      else job?.fail(fault);
    });
    begun.on('error', (fault) => {
      worker = undefined;
      for (const { fail } of jobs.values()) fail(fault);
      jobs.clear();
    });
    // A program that has nothing else to do may end.
    begun.unref();
    return begun;
  }

  const make = (order: Order): Promise<Uint8Array> =>
    new Promise((done, fail) => {
      worker ??= begin();
      last += 1;
      jobs.set(last, { done, fail });
      worker.postMessage({ ...order, number: last });
    });

  async function answer({ path: name, headers }: Visit): Promise<CloudReply> {
    // The drawings are many: whoever asks for nothing that is made does without them.
    const { orderFor } = require('./orders') as typeof import('./orders');
    const order = orderFor(name);
    if (!order) return plain('Not found', 404);
    const bytes = made.get(name) ?? make(order);
    made.set(name, bytes);
    // What went wrong once is tried anew the next time.
    bytes.catch(() => made.delete(name));
    return fileReply(await bytes, name, headers.range);
  }

  return { answer, close: () => worker?.terminate() };
}
