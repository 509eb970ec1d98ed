import { repeatEvery } from '../../app/repeatEvery';

const SECOND = 1000;
/** A longer pause between two ticks is none of the app's making. */
const NAP = 5 * SECOND;

/**
 * Runs every second, by a clock that nobody sets, and tells how many milliseconds have passed. After a pause `onNap` runs
 * in its place: the device has slept, another window was in use, or somebody has set the device's clock.
 */
export function everySecond(work: (passed: number) => void, onNap: () => void): () => void {
  let last = performance.now();
  let lastSeen = Date.now();
  const look = () => {
    const passed = performance.now() - last;
    const seen = Date.now() - lastSeen;
    last += passed;
    lastSeen += seen;
    if (Math.max(passed, seen) > NAP) onNap();
    else work(passed);
  };
  return repeatEvery(SECOND, look);
}
