import type { Os } from '../e2e/devices';

interface Waiting {
  timer?: ReturnType<typeof setTimeout>;
}
const stop = (waiting?: Waiting): void => clearTimeout(waiting?.timer);

/** iOS begins what is due by the clock on the wall: once that was put back, it waits until it is as late again. */
const byTheWall =
  (isRepeated: boolean) =>
  (work: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) => {
    const waiting: Waiting = {};
    let due = Date.now() + ms;
    const look = () => {
      const left = due - Date.now();
      if (left > 0) waiting.timer = setTimeout(look, left);
      else {
        due = Date.now() + ms;
        if (isRepeated) waiting.timer = setTimeout(look, ms);
        work(...args);
      }
    };
    waiting.timer = setTimeout(look, ms);
    return waiting;
  };

export const timersOn = (os: Os) =>
  os === 'ios'
    ? {
        setTimeout: byTheWall(false),
        setInterval: byTheWall(true),
        clearTimeout: stop,
        clearInterval: stop,
      }
    : { setTimeout, clearTimeout, setInterval, clearInterval };
