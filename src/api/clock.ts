/** All regions lie at UTC+8, and so do the days and times that the cloud writes, wherever the device is. */
export const CLOUD_ZONE = 8 * 60 * 60_000;
/** A moment as the cloud tells it: in milliseconds, or as 2024-03-05 09:07:03. */
export function momentIn(time?: number | string): number {
  const isWritten = /^[\d-]{10} [\d:]+$/.test(`${time}`);
  return isWritten
    ? Date.parse(`${time}`.replace(' ', 'T').concat('Z')) - CLOUD_ZONE
    : new Date(time ?? Number.NaN).getTime();
}

/** How far the cloud's clock is ahead of the device's, in milliseconds, as far as that is known. */
let ahead = 0;
/** The cloud minds a quarter of an hour. */
const TOLERATED = 5 * 60_000;

export const clock = {
  now: (): number => Date.now() + ahead,
  /** Another whenever the clock was found to be wrong. */
  setting: (): number => ahead,
  isWrong: (): boolean => ahead !== 0,
  set(time: number): void {
    const fault = time - clock.now();
    if (Math.abs(fault) > TOLERATED) ahead += fault;
  },
};
