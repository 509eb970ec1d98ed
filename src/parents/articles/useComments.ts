import { useEffect, useState } from 'react';
import { fetchComments } from '../../api/articles';
import { DONE, type Reply } from '../../api/ask';
import type { ArticleCommentRecord, Id, Rows } from '../../api/records';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { deedsById } from '../../app/deeds';
import { tellTrouble } from '../../app/talk';
import { useLatest } from '../../app/useLatest';
import { withFirstPage } from '../../courses/PagedRows';

/** What is said to each article meanwhile. */
const deedsOn = deedsById<Rows<ArticleCommentRecord>>();

const keyOf = ({ create_time, comment }: ArticleCommentRecord) => `${create_time} ${comment}`;

interface List {
  rows: ArticleCommentRecord[];
  next: number;
  /** Nobody knows before the first page has come. */
  hasMore?: boolean;
}
/** The comments on an article, a page at a time; from the first one again whenever the article has come anew. */
export function useComments(app: App, articleId: Id, loads: number) {
  const [list, setList] = useState<List>({ rows: [], next: 0 });
  const latest = useLatest();
  const deeds = deedsOn(articleId);
  const fetchFrom = async (offset: number): Promise<Reply | undefined> => {
    const asked = fetchComments(app, articleId, offset);
    const reply = await latest(offset ? asked : deeds.onto(asked));
    if (!reply) return undefined;
    const { result, data } = reply;
    setList((before) => {
      // What didn't come can be asked for again.
      if (result !== DONE) return { ...before, hasMore: before.hasMore ?? true };
      const known = offset < before.next && withFirstPage(data.rows, before.rows, keyOf);
      if (known) return { ...before, rows: known, next: before.next + known.length - before.rows.length };
      const next = offset + data.came;
      const rows = [...(offset ? before.rows : []), ...data.rows];
      return { rows, next, hasMore: data.came > 0 && next < data.total };
    });
    return reply;
  };
  useEffect(() => void fetchFrom(0), [articleId, loads]);
  useEffect(
    () =>
      deeds.follow((edit) =>
        setList(({ rows, next, hasMore }) => {
          const page = edit({ rows, came: next, total: next });
          return { rows: page.rows, next: page.came, hasMore };
        }),
      ),
    [deeds],
  );

  const loadMore = async (): Promise<void> => {
    const reply = await whileBusy(app, fetchFrom(list.next));
    if (reply && reply.result !== DONE) void tellTrouble(app, reply, { retry: loadMore });
  };
  /** Puts a new one first, unless `isThere` finds it. */
  const show = (comment: ArticleCommentRecord, isThere: (rows: ArticleCommentRecord[]) => boolean): void =>
    deeds.add((page) => {
      const { rows, came, total } = page;
      return isThere(rows) ? page : { rows: [comment, ...rows], came: came + 1, total: total + 1 };
    });
  return { ...list, loadMore, show };
}
