import { DONE } from '../../api/ask';
import type { Id } from '../../api/records';
import {
  fetchHighlights,
  type HighlightRecord,
  REACTIONS,
  type Reaction,
  sendReaction,
} from '../../api/showcase';
import type { App } from '../../app/App';
import { wish } from '../../app/change';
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

const SEVERAL = 50;
/** The cloud is asked for a work by the child's name; the wall then shows what it has. */
async function look(app: App, { ur_id: id, name }: HighlightRecord): Promise<HighlightRecord | undefined> {
  const { data } = await fetchHighlights(app, 0, SEVERAL, { grade_id: '', class_id: '', search: name ?? '' });
  const found = data.rows.find(({ ur_id }) => ur_id === id);
  if (found) changeWork(id, () => found);
  return found;
}

/** What somebody has chosen for a work, on its way to the cloud. */
export const choices = createStore<readonly { id: Id; kind?: Reaction }[]>([]);
/** The wall shows a reaction once the cloud has taken it. Until then the same touch again changes nothing. */
export async function react(app: App, work: HighlightRecord, kind?: Reaction): Promise<void> {
  const id = work.ur_id;
  if (choices.get().some((one) => one.id === id && one.kind === kind)) return;
  const choice = { id, kind };
  choices.set([...choices.get().filter((one) => one.id !== id), choice]);
  const reply = await wish(app, {
    what: `reaction to ${id}`,
    send: () => sendReaction(app, id, kind),
    isThere: async () => {
      const found = await look(app, work);
      return found && found.user_like?.type === kind;
    },
    looksWhenRefused: true,
  });
  choices.set(choices.get().filter((one) => one !== choice));
  if (!reply) return;
  if (reply.result === DONE) return changeWork(id, (one) => withReaction(one, kind));
  await tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void react(app, work, kind) });
}
