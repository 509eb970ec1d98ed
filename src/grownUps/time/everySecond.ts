const SECOND = 1000;
/** More than this between two ticks, and the device has slept. */
export const NAP = 5 * SECOND;

/**
 * Runs every second, by a clock that nobody sets, and tells how many milliseconds have passed. While a device sleeps that
 * clock may stand still: `onNap` is told when the other one has moved on, or has been put on by somebody.
 */
export function everySecond(
  work: (passed: number) => void,
  onNap?: (sleptSince: number) => void,
): () => void {
  let last = performance.now();
  let lastSeen = Date.now();
  const timer = setInterval(() => {
    const now = performance.now();
    const passed = now - last;
    const since = lastSeen;
    last = now;
    lastSeen = Date.now();
    if (lastSeen - since - passed > NAP) onNap?.(since);
    work(passed);
  }, SECOND);
  return () => clearInterval(timer);
}
