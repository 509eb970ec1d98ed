/** Longer nothing may move before a transfer counts as broken: some networks swallow it without a word. */
const LONGEST_STILLNESS = 60_000;

/** Ends a transfer by its signal once nothing has moved for too long. */
export function patience() {
  const stalled = new AbortController();
  let waiting: ReturnType<typeof setTimeout>;
  const moved = () => {
    clearTimeout(waiting);
    waiting = setTimeout(() => stalled.abort(), LONGEST_STILLNESS);
  };
  moved();
  return { signal: stalled.signal, moved, end: () => clearTimeout(waiting) };
}
