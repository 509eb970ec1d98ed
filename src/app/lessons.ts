import type { LiveLessonRecord } from '../api/records';
import { earlierFirst } from './dates';

/** Those of today come first, then the others; of both the latest at the top. */
export function arrangeLessons(lessons: LiveLessonRecord[], today: string): LiveLessonRecord[] {
  const latestFirst = [...lessons].sort((one, other) => earlierFirst(other.start, one.start));
  const isToday = ({ start }: LiveLessonRecord) => start.slice(0, 10) === today;
  return [...latestFirst.filter(isToday), ...latestFirst.filter((lesson) => !isToday(lesson))];
}

/** Those of today count until the day is over. */
export const countUpcoming = (lessons: LiveLessonRecord[], today: string): number =>
  lessons.filter(({ start }) => start.slice(0, 10) >= today).length;
