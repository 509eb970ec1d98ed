/*
 * Keeps the bookmarked numbers in one shared store. fetchBookmarks fills it with the cloud's list,
 * which passes through deeds first; changeBookmark sends a change, and its show edits the store
 * and hands the same edit to deeds.
 */
import { DONE, type Reply } from '../api/ask';
import { fetchBookmarkedResources, setBookmark } from '../api/courses';
import { isSameId } from '../api/ids';
import type { BookmarkRecord, Id } from '../api/records';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { wish } from '../app/change';
import { createDeeds } from '../app/deeds';
import { tellChange } from '../app/standing';
import { tellTrouble } from '../app/talk';
import { createStore } from '../ui/store';

/** Numbers of the resources that somebody has bookmarked: whatever lists them shows the same. */
export const bookmarks = createStore<readonly number[]>([]);
let whose: Id | undefined;
const deeds = createDeeds<readonly number[]>();

const numbersIn = ({ result, data }: Reply<BookmarkRecord[]>) => ({
  result,
  data: data.map(({ res_id }) => Number(res_id)),
});

export async function fetchBookmarks(app: App): Promise<Reply<BookmarkRecord[]>> {
  const { id } = app.state.asyncStorage;
  // Another account's bookmarks go before the answer is here, so they don't stay if the fetch
  // fails.
  if (!isSameId(id, whose)) bookmarks.set([]);
  whose = id;
  const asked = fetchBookmarkedResources(app);
  const { result, data: numbers } = await deeds.onto(asked.then(numbersIn));
  if (result === DONE) bookmarks.set(numbers);
  return asked;
}

/** Sets or takes away a bookmark under the busy sign. It shows once the cloud has taken it. */
export async function changeBookmark(app: App, resId: number, isSet: boolean): Promise<void> {
  // True or false only where the list could be fetched; undefined keeps "not known" apart from
  // "no".
  const isThere = async () =>
    (await fetchBookmarks(app)).result === DONE ? bookmarks.get().includes(resId) === isSet : undefined;
  const send = () => setBookmark(app, resId, isSet);
  // Taking the number out first keeps it from standing twice: setting 7 in [3, 7] gives [3, 7],
  // taking it away gives [3].
  const edit = (all: readonly number[]) => [...all.filter((id) => id !== resId), ...(isSet ? [resId] : [])];
  const show = () => {
    bookmarks.set(edit(bookmarks.get()));
    deeds.add(edit);
    tellChange('bookmarks');
  };
  const reply = await whileBusy(
    app,
    wish(app, { what: `bookmark ${resId}`, send, isThere, looksWhenRefused: true, show }),
  );
  if (!reply || reply.result === DONE) return;
  const retry = () => void changeBookmark(app, resId, isSet);
  await tellTrouble(app, reply, { refusal: 'putDataFailure', retry });
}
