export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;
/** All regions lie at UTC+8, wherever this machine stands. */
const AHEAD = 8 * HOUR;

export const twoDigits = (part: number): string => `${part}`.padStart(2, '0');

/** A moment as the services write it. */
export const momentOf = (now: number): string =>
  new Date(now + AHEAD).toISOString().slice(0, 19).replace('T', ' ');
export const dayOf = (now: number): string => momentOf(now).slice(0, 10);

/** Writes days and times as the services do, counted from the day on which the cloud starts. */
export function createCalendar(now: number) {
  const date = (days: number, time = '00:00:00'): string => `${dayOf(now + days * DAY)} ${time}`;
  /** Of what has happened: never later than now. */
  const past = (days: number, time: string): string => [date(days, time), momentOf(now)].sort()[0];
  return Object.assign(date, { past });
}

export type Calendar = ReturnType<typeof createCalendar>;

/** How the services write that something never ends. */
export const never = '0000-00-00 00:00:00';
