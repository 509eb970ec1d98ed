import type { LiveLessonRecord } from '../api/records';

const dayOf = ({ start }: LiveLessonRecord): string => start.slice(0, 10);

/** Today's lessons first, then the others; in each group the latest first. */
export function arrangeLessons(lessons: LiveLessonRecord[], today: string): LiveLessonRecord[] {
  // Dates in this form sort as plain text; the rules of a language would cost the first picture time.
  const latestFirst = [...lessons].sort((one, other) => (one.start < other.start ? 1 : -1));
  const isToday = (lesson: LiveLessonRecord) => dayOf(lesson) === today;
  return [...latestFirst.filter(isToday), ...latestFirst.filter((lesson) => !isToday(lesson))];
}

/** Those of today count until the day is over. */
export const countUpcoming = (lessons: LiveLessonRecord[], today: string): number =>
  lessons.filter((lesson) => dayOf(lesson) >= today).length;
