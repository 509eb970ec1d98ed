/** In milliseconds: so long after each break the network may be back. */
const RESTS = [500, 2000, 6000];

/**
 * Takes up a transfer that has broken off for as long as more of it comes. Where nobody can go on from there it begins anew,
 * but once only. `attempt` tells how much has come by then; one that never tells anything hasn't begun.
 */
export async function persist(
  attempt: (tell: (loaded: number) => void) => Promise<unknown>,
  signal: AbortSignal,
): Promise<void> {
  let loaded = -1;
  let isAnew = false;
  const rests = [...RESTS];
  for (;;) {
    const before = loaded;
    try {
      await attempt((now) => {
        isAnew ||= now < before;
        loaded = now;
      });
      return;
    } catch (error) {
      if (loaded !== before) rests.splice(0, Infinity, ...RESTS);
      const rest = rests.shift();
      if (signal.aborted || loaded < 0 || isAnew || !rest) throw error;
      await new Promise((done) => setTimeout(done, rest));
    }
  }
}
