import { DAY } from './calendar';
import type { CompanyAnswer, Viewing, World } from './types';

/** So many resources a day, from today back, over and over. */
const A_DAY = [2, 3, 1, 4, 0, 3, 2];
const DAYS = 60;
/** From one to the next, so that each day has something of everything. */
const STEP = 41;
const MINUTES = [6.5, 9, 4.25, 12, 7.75, 5];

/** When they watched what they have seen, the latest last. */
export function createViewings(progress: World['progress'], now: number): Viewing[] {
  const seen = [...progress.keys()].map((key) => key.split('/'));
  const people = [...new Set(seen.map(([person]) => person))];
  const days = Array.from({ length: DAYS }, (_, day) => Array(A_DAY[day % A_DAY.length]).fill(day)).flat();
  return people.flatMap((person, number) => {
    const own = seen.flatMap(([one, resource]) => (one === person ? resource : []));
    return own
      .map((_, place) => ({
        person,
        resource: own[(place * STEP + number) % own.length],
        time: now - (days[place] ?? DAYS) * DAY,
        minutes: MINUTES[(place + number) % MINUTES.length],
      }))
      .reverse();
  });
}

/** Whether a parent sat beside a child, asked each time the app opened. */
export const createCompany = (children: Record<string, boolean[]>, now: number): CompanyAnswer[] =>
  Object.entries(children).flatMap(([person, answers]) =>
    answers.map((isTogether, place) => ({ person, isTogether, time: now - 3 * place * DAY })),
  );
