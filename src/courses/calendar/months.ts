import { dateFormatter, two } from '../../app/dates';

/** "2024-03" of a day. */
export const monthOf = (day: string): string => day.slice(0, 7);

/** So many months after another one, or before it. */
export function monthAfter(month: string, count: number): string {
  const [year, number] = month.split('-').map(Number);
  return monthOf(dateFormatter(new Date(year, number - 1 + count, 1)));
}
export function monthsBetween(month: string, other: string): number {
  const [[year, number], [otherYear, otherNumber]] = [month, other].map((one) => one.split('-').map(Number));
  return (otherYear - year) * 12 + otherNumber - number;
}

/** The days of a month in weeks that begin on Sunday; empty places before the first and after the last. */
export function weeksOf(month: string): (string | undefined)[][] {
  const [year, number] = month.split('-').map(Number);
  const before = new Date(year, number - 1, 1).getDay();
  const count = new Date(year, number, 0).getDate();
  const dayAt = (place: number): string | undefined => {
    const day = place - before + 1;
    return day > 0 && day <= count ? `${month}-${two(day)}` : undefined;
  };
  return Array.from({ length: Math.ceil((before + count) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => dayAt(week * 7 + weekday)),
  );
}
