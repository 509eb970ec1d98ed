const last = new Map<string, Promise<unknown>>();

/** Begins when everything that this page has begun before under the same name has ended, well or not. */
export function inTurnHere<T>(name: string, work: () => Promise<T>): Promise<T> {
  const mine = (last.get(name) ?? Promise.resolve()).then(work);
  last.set(
    name,
    mine.catch(() => undefined),
  );
  return mine;
}
