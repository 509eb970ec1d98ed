import { useEffect, useState } from 'react';
import { fetchComments } from '../../api/articles';
import { DONE, type Reply } from '../../api/ask';
import type { ArticleCommentRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { tellTrouble } from '../../app/talk';
import { useLatest } from '../../app/useLatest';

/** The comments on an article, a page at a time; from the first one again whenever the article has come anew. */
export function useComments(app: App, articleId: Id, loads: number) {
  const [list, setList] = useState({ rows: [] as ArticleCommentRecord[], next: 0, hasMore: false });
  const latest = useLatest();
  const fetchFrom = async (offset: number): Promise<Reply | undefined> => {
    const reply = await latest(fetchComments(app, articleId, offset));
    if (!reply) return undefined;
    const { result, data } = reply;
    setList((before) => {
      // What didn't come can be asked for again.
      if (result !== DONE) return { ...before, hasMore: true };
      const next = offset + data.came;
      const rows = [...(offset ? before.rows : []), ...data.rows];
      return { rows, next, hasMore: data.came > 0 && next < data.total };
    });
    return reply;
  };
  useEffect(() => void fetchFrom(0), [articleId, loads]);

  const loadMore = async (): Promise<void> => {
    const reply = await whileBusy(app, fetchFrom(list.next));
    if (reply && reply.result !== DONE) void tellTrouble(app, reply, { retry: loadMore });
  };
  return { ...list, loadMore };
}
