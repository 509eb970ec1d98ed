import { DONE, type Reply } from '../../api/ask';
import { fetchCompletion } from '../../api/courses';
import { fetchParentChildTime, fetchUsage, fetchWeek } from '../../api/diary';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { timeFormatter } from '../../app/dates';
import { say } from '../../app/talk';
import { achievementTexts } from './texts';

/** What is asked about somebody's learning, apart from what they have watched. */
const QUESTIONS = {
  medals: fetchCompletion,
  company: fetchParentChildTime,
  week: fetchWeek,
  today: (app: App) => fetchUsage(app, 'DAY'),
  sevenDays: (app: App) => fetchUsage(app, 'WEEK'),
  thirtyDays: (app: App) => fetchUsage(app, 'MONTH'),
};
export type LearningQuestion = keyof typeof QUESTIONS;
/** The answers that have come so far. */
export type Learning = { [Asked in LearningQuestion]?: Awaited<ReturnType<(typeof QUESTIONS)[Asked]>> };

export const hasMedals = ({ state }: App): boolean =>
  Boolean(state.asyncStorage.role_group_list?.includes('USER_RESOURCE'));
export const isPupil = ({ state }: App): boolean => state.asyncStorage.type === 'STUDENT';

/** Asks everything at the same time; each answer is taken as soon as it is here. */
export const askAll = (
  app: App,
  take: (question: LearningQuestion, asked: Promise<Reply>) => unknown,
): Promise<Reply>[] =>
  (Object.keys(QUESTIONS) as LearningQuestion[])
    .filter(
      (question) => (question !== 'medals' || hasMedals(app)) && (question !== 'company' || isPupil(app)),
    )
    .map((question) => {
      const asked = QUESTIONS[question](app);
      void take(question, asked);
      return asked;
    });

/** An answer that doesn't come leaves the one before it. */
export const withAnswer = (learning: Learning, question: LearningQuestion, reply: Reply): Learning =>
  reply.result === DONE || !learning[question] ? { ...learning, [question]: reply } : learning;

/** Nothing while an answer is on its way, or when it didn't come. */
export const recordsIn = <Entry>(reply?: Reply<Entry[]>): Entry[] | undefined =>
  reply?.result === DONE ? reply.data : undefined;

export const minutesIn = (records: { duration: Id }[]): number =>
  records.reduce((sum, { duration }) => sum + Number(duration), 0);

/** To the second: 01:15:30. */
export const exactTime = (minutes: Id): string =>
  timeFormatter((Math.round(Number(minutes) * 100) * 60) / 100);

/** As people say it: 1 h 15 min. */
export function spokenTime(app: App, minutes: number): string {
  const whole = Math.round(minutes);
  const names = { hours: Math.floor(whole / 60), minutes: whole % 60 };
  return say(app, achievementTexts, whole < 60 ? 'minutes' : 'hours', names);
}
