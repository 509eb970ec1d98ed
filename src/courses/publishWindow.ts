import type { PublishWindow } from '../api/records';
import type { CourseFilter } from '../app/courseFilter';

export type DisplayMode = 'unlocked' | 'locked' | 'hidden';
type Period = 'before' | 'within' | 'after';

/** How the services write that there is no date. */
const NO_TIME = '0000-00-00 00:00:00';
const dayOf = (time: string | null | undefined): string =>
  time && time !== NO_TIME ? time.slice(0, 10) : '';
/** 2026/12/31-2027/01/08, or 2027/01/02-01/09 within a year, unless all of it is wanted. */
export function datesOf(window: PublishWindow, isWhole = false): string {
  const [start, end] = [window.publish_time, window.end_time].map((time) => dayOf(time).replaceAll('-', '/'));
  const isShort = !isWhole && start.slice(0, 4) === end.slice(0, 4);
  return start && end ? `${start}-${isShort ? end.slice(5) : end}` : start;
}

function periodOf({ publish_time, end_time }: PublishWindow, today: string): Period {
  if (today < (dayOf(publish_time) || '2000-01-01')) return 'before';
  return today <= (dayOf(end_time) || '2999-12-31') ? 'within' : 'after';
}

/** What a pupil finds outside the window, by the school's choice for that time; all else is open. */
const PUPIL: Record<Period, Record<string, DisplayMode>> = {
  before: { Y: 'locked', N: 'hidden' },
  within: {},
  after: { N: 'hidden' },
};
const PERIOD_OF_FILTER: Partial<Record<CourseFilter, Period>> = {
  inProgress: 'within',
  coming: 'before',
  finished: 'after',
};

export interface Viewer {
  isPupil: boolean;
  filter: CourseFilter;
  /** 2024-03-05 */
  today: string;
}
/** Whether someone sees a row of a course list and may open it. */
export function displayModeOf(window: PublishWindow, { isPupil, filter, today }: Viewer): DisplayMode {
  const period = periodOf(window, today);
  const wanted = PERIOD_OF_FILTER[filter];
  if (wanted && wanted !== period) return 'hidden';
  if (!isPupil) return 'unlocked';
  const choice = period === 'before' ? window.publish_before : window.publish_after;
  return PUPIL[period][choice || ''] ?? 'unlocked';
}
