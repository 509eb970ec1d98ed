import type { Os } from '../e2e/devices';
import { clock } from './clock';

interface Waiting {
  timer?: ReturnType<typeof setTimeout>;
  look: () => void;
}
/** What the apps on iPhones wait for. */
const awaited = new Set<Waiting>();
const stop = (waiting?: Waiting): void => {
  if (!waiting) return;
  clearTimeout(waiting.timer);
  awaited.delete(waiting);
};
/** Such a device has slept: all that has fallen due begins at once. */
export function wake(): void {
  for (const { timer, look } of [...awaited]) {
    clearTimeout(timer);
    look();
  }
}

/** iOS begins what is due by the clock on the wall: once that was put back, it waits until it is as late again. */
const byTheWall =
  (isRepeated: boolean) =>
  (work: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) => {
    let due = Date.now() + ms;
    const look = () => {
      const left = due - Date.now();
      if (left > 0) waiting.timer = setTimeout(look, left);
      else {
        due = Date.now() + ms;
        if (isRepeated) waiting.timer = setTimeout(look, ms);
        else awaited.delete(waiting);
        work(...args);
      }
    };
    const waiting: Waiting = { timer: setTimeout(look, ms), look };
    awaited.add(waiting);
    return waiting;
  };

type Begin = (work: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) => unknown;
export function timersOn(os: Os, isOver: () => boolean) {
  clock.onRelease(() => awaited.clear());
  /** Nothing begins in an app that has ended. */
  const alive =
    (begin: Begin): Begin =>
    (work, ...more) =>
      begin((...args) => isOver() || work(...args), ...more);
  const own =
    os === 'ios'
      ? {
          setTimeout: byTheWall(false),
          setInterval: byTheWall(true),
          clearTimeout: stop,
          clearInterval: stop,
        }
      : { setTimeout, clearTimeout, setInterval, clearInterval };
  return { ...own, setTimeout: alive(own.setTimeout), setInterval: alive(own.setInterval as Begin) };
}
