import { DONE, type Reply } from '../api/ask';
import type { Id } from '../api/records';

type Edit<T> = (before: T) => T;
/** What has been done to something in the cloud, for all that shows it. */
export interface Deeds<T> {
  /** Shows it at once. The edit may meet what has been changed already. */
  add(edit: Edit<T>): void;
  /** `show` runs with each, until the returned function is called. */
  follow(show: (edit: Edit<T>) => void): () => void;
  /** An answer, with what has been done since it was asked for: it takes nothing back. */
  onto(answer: Promise<Reply<T>>): Promise<Reply<T>>;
}

export function createDeeds<T>(): Deeds<T> {
  const followers = new Set<(edit: Edit<T>) => void>();
  const follow: Deeds<T>['follow'] = (show) => {
    followers.add(show);
    return () => void followers.delete(show);
  };
  return {
    add: (edit) => {
      for (const show of [...followers]) show(edit);
    },
    follow,
    onto: async (answer) => {
      const since: Edit<T>[] = [];
      const end = follow((edit) => since.push(edit));
      const reply = await answer.finally(end);
      if (reply.result !== DONE) return reply;
      return { ...reply, data: since.reduce((data, edit) => edit(data), reply.data) };
    },
  };
}

/** The same for each of many, by its id. */
export function deedsById<T>(): (id: Id) => Deeds<T> {
  const all = new Map<string, Deeds<T>>();
  return (id) => {
    const deeds = all.get(`${id}`) ?? createDeeds<T>();
    all.set(`${id}`, deeds);
    return deeds;
  };
}
