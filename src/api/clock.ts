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
