import { useEffect } from 'react';
import { DONE, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { fetchReport, type Homework, type PupilReportRecord } from '../../api/marking';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { createDeeds } from '../../app/deeds';
import { ofApp } from '../../app/ofApp';
import { createStore, useStore } from '../../ui/store';
import { worksIn } from './works';

/** A piece of homework, and a class that has it. */
export interface ClassHomework extends Homework {
  class_id: Id;
}
const nameOf = ({ course_id, res_id, class_id }: ClassHomework): string =>
  [course_id, res_id, class_id].join('/');

interface Count {
  /** No number where the cloud didn't say. */
  waiting: number;
  asked: number;
}
/** How many works wait for their teacher, by place. */
const countsOf = ofApp(() => createStore<Partial<Record<string, Count>>>({}));
const countIn = (app: App, place: ClassHomework) => countsOf(app).get()[nameOf(place)];

let lastAsked = 0;
/** Grows with every question: what was asked before is older. */
export const nextQuestion = (): number => ++lastAsked;

/** What teachers do to the works meanwhile. */
export const workDeeds = createDeeds<PupilReportRecord[]>();
export const changePupilWork = (id: Id, fields: Partial<PupilReportRecord>): void =>
  workDeeds.add((all) => all.map((one) => (isSameId(one.ur_id, id) ? { ...one, ...fields } : one)));

/** The works of a class. Whoever fetches them, all that show the count follow. */
export async function fetchClassWorks(app: App, place: ClassHomework): Promise<Reply<PupilReportRecord[]>> {
  const { class_id, ...homework } = place;
  const asked = nextQuestion();
  const reply = await workDeeds.onto(fetchReport(app, homework, class_id));
  const waiting = reply.result === DONE ? worksIn('notMarked', reply.data).length : Number.NaN;
  const counts = countsOf(app);
  if (asked > (countIn(app, place)?.asked ?? 0))
    counts.set({ ...counts.get(), [nameOf(place)]: { waiting, asked } });
  return reply;
}

/**
 * How many wait in all places together, or that nobody knows; none until all have been asked about. What was asked before
 * `since` is asked anew, and shows until there is an answer.
 */
export function useUnmarked(app: App, places: ClassHomework[], since: number): number | '?' {
  const known = useStore(countsOf(app));
  // One after the other, so that a tap's own request never stands in a long line.
  const next = places.find((place) => (known[nameOf(place)]?.asked ?? 0) < since);
  useEffect(() => {
    if (next) void fetchClassWorks(app, next);
  }, [next && nameOf(next), since]);
  const waiting = places.map((place) => known[nameOf(place)]?.waiting);
  if (waiting.includes(undefined)) return 0;
  const sum = waiting.reduce<number>((others, count) => others + Number(count), 0);
  return Number.isNaN(sum) ? '?' : sum;
}
export const firstUnmarked = (app: App, places: ClassHomework[]): ClassHomework | undefined =>
  places.find((place) => countIn(app, place)?.waiting);
