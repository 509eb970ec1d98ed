import { CLOUD_ZONE, clock } from '../api/clock';

/** In milliseconds. */
export const DAY = 24 * 3_600_000;

/** 7 reads 07. */
export const two = (value: number): string => String(value).padStart(2, '0');

/** 2024-03-05, by the device's own clock. */
export const dateFormatter = (date: Date): string =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** 2024-03-05 09:07:03 */
export const datetimeFormatter = (date: Date): string =>
  `${dateFormatter(date)} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;

/** What time it is, as the cloud writes it: 2024-03-05 09:07:03. */
export const cloudTime = (now = clock.now()): string =>
  new Date(now + CLOUD_ZONE).toISOString().slice(0, 19).replace('T', ' ');
export const cloudDay = (now?: number): string => cloudTime(now).slice(0, 10);

/** Sorts times in these forms as plain text: the rules of a language would cost a long list its time. */
export const earlierFirst = (one = '', other = ''): number => Number(one > other) - Number(one < other);

/** 01:02:05; hours may pass 24. */
export const timeFormatter = (seconds: number): string =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60].map(two).join(':');
/** 05:07; an hour reads 60:00. */
export const clockText = (seconds: number): string =>
  [Math.floor(seconds / 60), Math.floor(seconds) % 60].map(two).join(':');

export interface DateDiff {
  diff: number;
  ms: number;
  s: number;
  m: number;
  h: number;
  d: number;
}
/** Not-a-number when a text is no date. A start after the end gives negative parts. */
export function dateDiff(start: string, end: string): DateDiff | number {
  const diff = new Date(end).getTime() - new Date(start).getTime();
  if (Number.isNaN(diff)) return Number.NaN;
  return {
    diff,
    ms: Math.floor(diff % 1000),
    s: Math.floor((diff / 1000) % 60),
    m: Math.floor((diff / 60_000) % 60),
    h: Math.floor((diff / 3_600_000) % 24),
    d: Math.floor(diff / DAY),
  };
}
