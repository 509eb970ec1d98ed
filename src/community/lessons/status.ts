import type { Language, LiveLessonRecord, MeetingRecord } from '../../api/records';
import { type DateDiff, dateDiff } from '../../app/dates';
import { textOf } from '../../app/pack';
import { lessonTexts } from './texts';

export type LessonStatus = 'inProgress' | 'comingToday' | 'comingSoon' | 'finished';

/** Days and times in this form compare as plain text. */
export const dayOf = (time: string): string => time.slice(0, 10);

export function lessonStatus({ start, end }: LiveLessonRecord, now: string): LessonStatus {
  if (end < now) return 'finished';
  if (start <= now) return 'inProgress';
  return dayOf(start) === dayOf(now) ? 'comingToday' : 'comingSoon';
}

/** Where to go, while the lesson is held and its meeting is arranged. */
export const openMeeting = (lesson: LiveLessonRecord, now: string): MeetingRecord | undefined =>
  lesson.status === 'DONE' && lessonStatus(lesson, now) === 'inProgress'
    ? lesson.third_party?.[0]
    : undefined;

const periodOf = (hour: number) => (hour < 12 ? 'am' : hour < 18 ? 'pm' : 'night');

/** 上午9:05至晚上6:30, or 9:05a.m. to 6:30p.m. */
export function periodText({ start, end }: LiveLessonRecord, language: Language): string {
  const say = (key: ReturnType<typeof periodOf> | 'to') => textOf(lessonTexts, language, key);
  const clock = (time: string): string => {
    const [hour, minutes] = time.slice(11).split(':');
    const shown = `${Number(hour) % 12 || 12}:${minutes}`;
    const period = say(periodOf(Number(hour)));
    return language === 'english' ? shown + period : period + shown;
  };
  return clock(start) + say('to') + clock(end);
}

/** How long it has been going on: 1h5m3s. */
export function elapsedText({ start }: LiveLessonRecord, now: string, language: Language): string {
  // Both are the cloud's: in the device's own zone an hour may be missing between them.
  const isoOf = (time: string) => `${time.replace(' ', 'T')}Z`;
  const { d, h, m, s } = dateDiff(isoOf(start), isoOf(now)) as DateDiff;
  const parts = [
    { count: d, unit: 'day', isShown: d > 0 },
    { count: h, unit: 'hour', isShown: h > 0 },
    { count: m, unit: 'minute', isShown: true },
    { count: s, unit: 'second', isShown: true },
  ] as const;
  const shown = parts.filter(({ isShown }) => isShown);
  return shown.map(({ count, unit }) => count + textOf(lessonTexts, language, unit)).join('');
}
