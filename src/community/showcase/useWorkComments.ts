import { useEffect, useState } from 'react';
import { DONE } from '../../api/ask';
import type { Id } from '../../api/records';
import { fetchWorkComments, type HighlightCommentRecord } from '../../api/showcase';
import type { App } from '../../app/App';
import { earlierFirst } from '../../app/dates';
import { useLatest } from '../../app/useLatest';
import { whatCame } from '../../app/whatCame';
import type { Progress } from '../../courses/ListState';
import { changeWork } from './works';

/** What has been said to a work, the newest first. */
export function useWorkComments(app: App, workId: Id) {
  const [comments, setComments] = useState<HighlightCommentRecord[]>([]);
  const [progress, setProgress] = useState<Progress>('busy');
  const latest = useLatest();
  /** The wall hears how much it is, whatever is in view by then. */
  const fetchAll = async () => {
    const reply = await fetchWorkComments(app, workId);
    const { result, data } = reply;
    if (result === DONE) changeWork(workId, (work) => ({ ...work, num_of_comment: data.rows.length }));
    return reply;
  };
  const load = async (): Promise<void> => {
    const reply = await latest(fetchAll());
    if (!reply) return;
    const page = whatCame(app, reply);
    if (!page) return setProgress('failed');
    const rows = [...page.rows].sort((one, other) =>
      earlierFirst(other.last_update_time, one.last_update_time),
    );
    setComments(rows);
    setProgress('done');
  };
  useEffect(() => void load(), [workId]);
  const retry = () => {
    setProgress('busy');
    void load();
  };
  const look = async (): Promise<HighlightCommentRecord[] | undefined> => {
    const { result, data } = await fetchAll();
    return result === DONE ? data.rows : undefined;
  };
  return { comments, progress, load, retry, look };
}
