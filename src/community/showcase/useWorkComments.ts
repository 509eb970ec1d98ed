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

/** What has been said to a work, the newest first; the wall hears how much it is. */
export function useWorkComments(app: App, workId: Id) {
  const [comments, setComments] = useState<HighlightCommentRecord[]>([]);
  const [progress, setProgress] = useState<Progress>('busy');
  const latest = useLatest();
  const load = async (): Promise<void> => {
    const reply = await latest(fetchWorkComments(app, workId));
    if (!reply) return;
    const page = whatCame(app, reply);
    if (!page) return setProgress('failed');
    const rows = [...page.rows].sort((one, other) =>
      earlierFirst(other.last_update_time, one.last_update_time),
    );
    setComments(rows);
    setProgress('done');
    changeWork(workId, (work) => ({ ...work, num_of_comment: rows.length }));
  };
  useEffect(() => void load(), [workId]);
  const retry = () => {
    setProgress('busy');
    void load();
  };
  /** What the cloud has by now, whatever is in view. */
  const look = async (): Promise<HighlightCommentRecord[] | undefined> => {
    const { result, data } = await fetchWorkComments(app, workId);
    return result === DONE ? data.rows : undefined;
  };
  return { comments, progress, load, retry, look };
}
