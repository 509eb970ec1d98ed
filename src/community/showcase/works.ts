import { DONE } from '../../api/ask';
import type { Id } from '../../api/records';
import { type HighlightRecord, REACTIONS, type Reaction, sendReaction } from '../../api/showcase';
import type { App } from '../../app/App';
import { tellTrouble } from '../../app/talk';
import { createStore } from '../../ui/store';

/** The works on the wall. The page of a work changes them too. */
export const works = createStore<HighlightRecord[]>([]);

export const changeWork = (id: Id, change: (work: HighlightRecord) => HighlightRecord): void =>
  works.set(works.get().map((work) => (work.ur_id === id ? change(work) : work)));

export const COUNTS = { HEART: 'num_of_heart', LIKE: 'num_of_like', FUN: 'num_of_fun' } as const;

/** Somebody's reaction takes the place of the one before; without a kind none is left. */
export function withReaction(work: HighlightRecord, kind?: Reaction): HighlightRecord {
  const before = work.user_like?.type;
  const counts = REACTIONS.map((one) => [
    COUNTS[one],
    Number(work[COUNTS[one]] ?? 0) - Number(one === before) + Number(one === kind),
  ]);
  return { ...work, ...Object.fromEntries(counts), user_like: kind ? { type: kind } : null };
}

const underWay = new Set<Id>();
/** The wall shows a reaction once the cloud has taken it. Until then further touches do nothing. */
export async function react(app: App, id: Id, kind?: Reaction): Promise<void> {
  if (underWay.has(id)) return;
  underWay.add(id);
  const reply = await sendReaction(app, id, kind);
  underWay.delete(id);
  if (reply.result === DONE) return changeWork(id, (work) => withReaction(work, kind));
  await tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void react(app, id, kind) });
}
