import type { LiveLessonRecord } from '../api/records';
import { earlierFirst } from './dates';

/** What is not over comes first, the nearest at the top; below it what is over, the latest first. */
export function arrangeLessons(lessons: LiveLessonRecord[], now: string): LiveLessonRecord[] {
  const nearestFirst = [...lessons].sort((one, other) => earlierFirst(one.start, other.start));
  const isOver = ({ end }: LiveLessonRecord) => end < now;
  return [...nearestFirst.filter((lesson) => !isOver(lesson)), ...nearestFirst.filter(isOver).reverse()];
}

/** Those of today count until the day is over. */
export const countUpcoming = (lessons: LiveLessonRecord[], today: string): number =>
  lessons.filter(({ start }) => start.slice(0, 10) >= today).length;
