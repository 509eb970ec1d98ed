/** Where things are at a moment of a film. Times are in seconds. */

export const swing = (seconds: number, period: number, reach: number, shift = 0) =>
  Math.sin(((seconds + shift) / period) * 2 * Math.PI) * reach;

/** 0 before the first moment, 1 after the second, gently between. */
export function progress(seconds: number, from: number, to: number): number {
  const part = Math.min(1, Math.max(0, (seconds - from) / (to - from)));
  return part * part * (3 - 2 * part);
}

export const between = (part: number, from: number, to: number) => from + (to - from) * part;

/** Little jumps on the spot: never below 0. */
export const bounce = (seconds: number, period: number, height: number) =>
  Math.abs(Math.sin((seconds / period) * Math.PI)) * height;

export interface Stop {
  at: number;
  x: number;
  y: number;
}

/** Someone who waits at each stop and leaps to the next, landing there at its time. */
export function leap(
  seconds: number,
  stops: Stop[],
  height: number,
  takes = 0.7,
): { x: number; y: number; up: number } {
  const next = stops.findIndex(({ at }) => at > seconds);
  if (next < 1) return { ...(next ? stops[stops.length - 1] : stops[0]), up: 0 };
  const [from, to] = [stops[next - 1], stops[next]];
  const part = Math.max(0, 1 - (to.at - seconds) / takes);
  const up = Math.sin(part * Math.PI);
  return { x: between(part, from.x, to.x), y: between(part, from.y, to.y) - up * height, up };
}
