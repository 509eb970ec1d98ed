import { DONE, type Reply } from '../api/ask';
import { fetchBookmarkedResources, setBookmark } from '../api/courses';
import type { BookmarkRecord, Id, Rows } from '../api/records';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { wish } from '../app/change';
import { sameMember } from '../app/errand';
import { tellTrouble } from '../app/talk';
import { createStore } from '../ui/store';

/** Numbers of the resources that somebody has bookmarked: whatever lists them shows the same. */
export const bookmarks = createStore<readonly number[]>([]);
let whose: Id | undefined;

export async function fetchBookmarks(app: App): Promise<Reply<Rows<BookmarkRecord>>> {
  const { id } = app.state.asyncStorage;
  if (id !== whose) bookmarks.set([]);
  whose = id;
  const isSame = sameMember(app);
  const reply = await fetchBookmarkedResources(app);
  if (reply.result === DONE && isSame()) bookmarks.set(reply.data.rows.map(({ res_id }) => Number(res_id)));
  return reply;
}

/** Sets or takes away a bookmark under the busy sign; `onDone` runs when the cloud has taken it. */
export async function changeBookmark(
  app: App,
  resId: number,
  isSet: boolean,
  onDone?: () => void,
): Promise<void> {
  const isThere = async () =>
    (await fetchBookmarks(app)).result === DONE ? bookmarks.get().includes(resId) === isSet : undefined;
  const send = () => setBookmark(app, resId, isSet);
  const reply = await whileBusy(
    app,
    wish(app, { what: `bookmark ${resId}`, send, isThere, looksWhenRefused: true }),
  );
  if (!reply) return;
  if (reply.result !== DONE) {
    const retry = () => void changeBookmark(app, resId, isSet, onDone);
    return tellTrouble(app, reply, { refusal: 'putDataFailure', retry });
  }
  const others = bookmarks.get().filter((id) => id !== resId);
  bookmarks.set(isSet ? [...others, resId] : others);
  onDone?.();
}
