/*
 * Checks displayModeOf for courses before, within and after their dates, first by the school's
 * choices and then by the tab. The day is fixed in `today`, so the results don't depend on the
 * clock.
 */
import type { CourseFilter } from '../app/courseFilter';
import { displayModeOf, type Viewer } from './publishWindow';

const today = '2024-05-10';
const pupil: Viewer = { isPupil: true, filter: 'all', today };
const window = ([from, until]: readonly string[], before = '', after = '') =>
  ({ publish_time: from, end_time: until, publish_before: before, publish_after: after }) as object;
const coming = ['2024-05-11 00:00:00', '2024-06-01 00:00:00'];
/**
 * Begins at 23:00 today and still counts as open all day, since only the first ten characters of a
 * time are compared.
 */
const open = ['2024-05-10 23:00:00', '2024-05-10 23:59:59'];
const over = ['2024-04-01 00:00:00', '2024-05-09 00:00:00'];
const endless = ['2024-04-01 00:00:00', '0000-00-00 00:00:00'];

test.each([
  ['shown before it begins', window(coming, 'Y'), 'locked'],
  ['kept back before it begins', window(coming, 'N', 'Y'), 'hidden'],
  ['without a word for the time before', window(coming, '', 'N'), 'unlocked'],
  ['on its only day', window(open, 'N', 'N'), 'unlocked'],
  ['taken away when it is over', window(over, 'Y', 'N'), 'hidden'],
  ['left open when it is over', window(over, 'N', 'Y'), 'unlocked'],
  ['without an end', window(endless, 'N', 'N'), 'unlocked'],
  ['without any dates', {}, 'unlocked'],
  ['with a switch nobody knows', window(coming, 'yes'), 'unlocked'],
])('a pupil finds a course %s %s', (_what, dates, mode) => {
  expect(displayModeOf(dates, pupil)).toBe(mode);
  // Whoever is no pupil gets past the school's choices: with the filter 'all' even a hidden course
  // is unlocked.
  expect(displayModeOf(dates, { ...pupil, isPupil: false })).toBe('unlocked');
});

test.each<[CourseFilter, string[]]>([
  ['inProgress', ['hidden', 'unlocked', 'hidden']],
  ['coming', ['locked', 'hidden', 'hidden']],
  ['finished', ['hidden', 'hidden', 'unlocked']],
])('the tab "%s" goes by the dates', (filter, modes) => {
  const all = [coming, open, over].map((dates) => window(dates, 'Y', 'Y'));
  expect(all.map((dates) => displayModeOf(dates, { ...pupil, filter }))).toEqual(modes);
  // The tab hides rows from everyone, as it is checked before isPupil. Only 'locked' differs,
  // which is kept for pupils.
  expect(all.map((dates) => displayModeOf(dates, { ...pupil, filter, isPupil: false }))).toEqual(
    modes.map((mode) => (mode === 'locked' ? 'unlocked' : mode)),
  );
});
