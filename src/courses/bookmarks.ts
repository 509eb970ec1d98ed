import { ask, DONE, identity, place, type Reply } from '../api/ask';
import type { Id, Rows } from '../api/records';
import type { App } from '../app/App';
import { tellTrouble } from '../home/alerts';

const MOST = 100;

/** Numbers of the bookmarked resources. */
export async function loadBookmarks(app: App): Promise<Reply<number[]>> {
  const fields = { ...identity(app), ...place(app), offset: 0, limit: MOST };
  const { result, data } = await ask<Rows<{ res_id: Id }>>(
    app,
    'resource',
    '/user_favourite/get_list',
    fields,
  );
  return {
    result,
    data: (result === DONE && data?.rows ? data.rows : []).map(({ res_id }) => Number(res_id)),
  };
}

/** Sets or takes away a bookmark under the spinner; `onDone` runs when the cloud has taken it. */
export async function changeBookmark(
  app: App,
  resId: number,
  isSet: boolean,
  onDone: () => void,
): Promise<void> {
  app.setState({ isRefreshing: true });
  const fields = { ...identity(app), res_id: resId, ...place(app) };
  const reply = await ask(app, 'resource', `/user_favourite/${isSet ? 'add' : 'delete'}`, fields);
  app.setState({ isRefreshing: false });
  if (reply.result === DONE) onDone();
  else await tellTrouble(app, reply, 'putDataFailure', () => void changeBookmark(app, resId, isSet, onDone));
}

export const withBookmark = (marked: number[], resId: number, isSet: boolean): number[] =>
  isSet ? [...marked, resId] : marked.filter((id) => id !== resId);
