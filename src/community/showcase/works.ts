import { DONE } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { Id, Rows } from '../../api/records';
import {
  fetchHighlights,
  type HighlightRecord,
  REACTIONS,
  type Reaction,
  sendReaction,
} from '../../api/showcase';
import type { App } from '../../app/App';
import { underWay, wish } from '../../app/change';
import { createDeeds } from '../../app/deeds';
import { tellTrouble } from '../../app/talk';
import { createStore } from '../../ui/store';

/** The works on the wall. The page of a work changes them too. */
export const works = createStore<HighlightRecord[]>([]);
const deeds = createDeeds<Rows<HighlightRecord>>();

export function changeShownWork(id: Id, change: (work: HighlightRecord) => HighlightRecord): void {
  const edit = (all: HighlightRecord[]) =>
    all.map((work) => (isSameId(work.ur_id, id) ? change(work) : work));
  works.set(edit(works.get()));
  deeds.add((page) => ({ ...page, rows: edit(page.rows) }));
}
export const fetchShownWorks = (...asked: Parameters<typeof fetchHighlights>) =>
  deeds.onto(fetchHighlights(...asked));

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
  const found = data.rows.find(({ ur_id }) => isSameId(ur_id, id));
  if (found) changeShownWork(id, () => found);
  return found;
}

/** Takes the reaction back. */
export const NONE = 'NONE';
export const reactionTo = (id: Id): string => `reaction to ${id}`;
/** The counts follow once the cloud has taken it. Until then the same touch again changes nothing. */
export async function react(app: App, work: HighlightRecord, kind?: Reaction): Promise<void> {
  const id = work.ur_id;
  const [what, aim] = [reactionTo(id), kind ?? NONE];
  if (underWay(app, what) === aim) return;
  const reply = await wish(app, {
    what,
    aim,
    show: () => changeShownWork(id, (one) => withReaction(one, kind)),
    send: () => sendReaction(app, id, kind),
    isThere: async () => {
      const found = await look(app, work);
      return found && found.user_like?.type === kind;
    },
    looksWhenRefused: true,
  });
  if (!reply || reply.result === DONE) return;
  await tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void react(app, work, kind) });
}
