const SECOND = 1000;

/**
 * Runs every second, and tells how many milliseconds have passed since the last time; much more than a second after the
 * device has slept. Turning its clock back wins nothing.
 */
export function everySecond(work: (passed: number) => void): () => void {
  let last = Date.now();
  const timer = setInterval(() => {
    const now = Date.now();
    const passed = now < last ? SECOND : now - last;
    last = now;
    work(passed);
  }, SECOND);
  return () => clearInterval(timer);
}
