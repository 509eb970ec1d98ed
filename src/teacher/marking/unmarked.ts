import { useEffect } from 'react';
import { DONE, type Reply } from '../../api/ask';
import { fetchReport, type Homework, type PupilReportRecord } from '../../api/marking';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { createStore, useStore } from '../../ui/store';
import { worksIn } from './works';

/** A piece of homework, and a class that has it. */
export interface Place extends Homework {
  class_id: Id;
}
const nameOf = ({ course_id, res_id, class_id }: Place): string => [course_id, res_id, class_id].join('/');

/** How many works wait for their teacher, by place; no number where the cloud didn't say. */
const counts = createStore<Partial<Record<string, number>>>({});
const countIn = (place: Place) => counts.get()[nameOf(place)];

/** The works of a class. Whoever fetches them, all that show the count follow. */
export async function fetchWorks(app: App, place: Place): Promise<Reply<PupilReportRecord[]>> {
  const { class_id, ...homework } = place;
  const reply = await fetchReport(app, homework, class_id);
  const count = reply.result === DONE ? worksIn('notMarked', reply.data).length : countIn(place);
  counts.set({ ...counts.get(), [nameOf(place)]: count ?? Number.NaN });
  return reply;
}
/** Whatever is in view is counted anew. */
export const forgetCounts = (): void => counts.set({});

/** How many wait in all places together, or that nobody knows; none until all have been asked about. */
export function useUnmarked(app: App, places: Place[]): number | '?' {
  const known = useStore(counts);
  // One after the other, so that a tap's own request never stands in a long line.
  const next = places.find((place) => known[nameOf(place)] === undefined);
  useEffect(() => {
    if (next) void fetchWorks(app, next);
  }, [next && nameOf(next)]);
  if (next) return 0;
  const sum = places.reduce((others, place) => others + Number(known[nameOf(place)]), 0);
  return Number.isNaN(sum) ? '?' : sum;
}
export const firstUnmarked = (places: Place[]): Place | undefined => places.find((place) => countIn(place));
