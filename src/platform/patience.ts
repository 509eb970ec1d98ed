/** Longer nothing may move before a transfer counts as broken: some networks swallow it without a word. */
const LONGEST_STILLNESS = 60_000;
const STEP = 5000;

interface Patience {
  /** How long nothing may move at first, in milliseconds. */
  first?: number;
  /** Whoever wanted the transfer may end it, too. */
  stop?: AbortSignal;
}
/**
 * Ends a transfer by its signal once nothing has moved for too long. It counts in steps: a device that has slept, and wakes
 * with all its timers due, has slept through one of them at most.
 */
export function patience({ first = LONGEST_STILLNESS, stop }: Patience = {}) {
  const ended = new AbortController();
  let left = first;
  let step: ReturnType<typeof setTimeout>;
  const end = () => ended.abort();
  const wait = () => {
    step = setTimeout(() => {
      left -= STEP;
      if (left > 0) wait();
      else end();
    }, STEP);
  };
  wait();
  if (stop?.aborted) end();
  stop?.addEventListener('abort', end);
  return {
    signal: ended.signal,
    giveUp: end,
    moved() {
      left = LONGEST_STILLNESS;
    },
    end() {
      clearTimeout(step);
      stop?.removeEventListener('abort', end);
    },
  };
}
