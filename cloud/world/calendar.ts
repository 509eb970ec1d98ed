export const twoDigits = (part: number): string => `${part}`.padStart(2, '0');

/** Writes days and times as the services do, counted from the day on which the cloud starts. */
export function createCalendar(now: number) {
  return (days: number, time = '00:00:00'): string => {
    const day = new Date(now);
    day.setDate(day.getDate() + days);
    return `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())} ${time}`;
  };
}

export type Calendar = ReturnType<typeof createCalendar>;

/** The moment itself. */
export const momentOf = (now: number): string =>
  createCalendar(now)(0, new Date(now).toTimeString().slice(0, 8));

/** How the services write that something never ends. */
export const never = '0000-00-00 00:00:00';
