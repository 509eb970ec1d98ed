import { useEffect, useRef, useState } from 'react';
import { DONE } from '../../api/ask';
import type { Id } from '../../api/records';
import { fetchWorkComments, type HighlightCommentRecord } from '../../api/showcase';
import type { App } from '../../app/App';
import { earlierFirst } from '../../app/dates';
import type { Progress } from '../../courses/ListState';
import { changeWork } from './works';

/** What has been said to a work, the newest first; the wall hears how much it is. */
export function useWorkComments(app: App, workId: Id) {
  const [comments, setComments] = useState<HighlightCommentRecord[]>([]);
  const [progress, setProgress] = useState<Progress>('busy');
  const asked = useRef(0);
  const load = async (): Promise<void> => {
    asked.current += 1;
    const mine = asked.current;
    const { result, data } = await fetchWorkComments(app, workId);
    if (mine !== asked.current) return;
    if (result !== DONE) return setProgress('failed');
    const rows = [...data.rows].sort((one, other) =>
      earlierFirst(other.last_update_time, one.last_update_time),
    );
    setComments(rows);
    setProgress('done');
    changeWork(workId, (work) => ({ ...work, num_of_comment: rows.length }));
  };
  useEffect(() => {
    void load();
    return () => {
      asked.current += 1;
    };
  }, [workId]);
  const retry = () => {
    setProgress('busy');
    void load();
  };
  return { comments, progress, load, retry };
}
