import type { Language } from '../../api/records';
import { DAY, dateFormatter, two } from '../../app/dates';

/** Whoever is younger has no place here. */
const YOUNGEST = 730 * DAY;
const YEARS = 9;
const numbers = (count: number): number[] => Array.from({ length: count }, (_, place) => place + 1);

/** What can follow a date that is half chosen, as "2021" or "2021-03": years, then months, then days. */
export function datesAfter(chosen: string, now = Date.now()): string[] {
  const latest = dateFormatter(new Date(now - YOUNGEST));
  const [year, month] = chosen.split('-').map(Number);
  if (!year) return numbers(YEARS).map((back) => `${Number(latest.slice(0, 4)) + 1 - back}`);
  const count = month ? new Date(year, month, 0).getDate() : 12;
  return numbers(count)
    .map((number) => `${chosen}-${two(number)}`)
    .filter((date) => date <= latest.slice(0, date.length));
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** The last part of a date as it is read. */
export function partText(date: string, language: Language): string {
  const parts = date.split('-').map(Number);
  const last = parts[parts.length - 1];
  if (language !== 'english') return `${last}${'年月日'[parts.length - 1]}`;
  return parts.length === 2 ? MONTHS[last - 1] : `${last}`;
}
