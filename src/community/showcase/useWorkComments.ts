/*
 * Loads the comments on a work, sorts them and tells the wall their number. Loads pass through
 * fetchAll, which joins the reply with the edits noted in `deeds`; `show` adds to those edits, and
 * following them changes the rows on display. catchUp updates list and progress, and take also
 * reports the outcome to whatCame.
 */
import { useEffect, useRef, useState } from 'react';
import { DONE, type Reply } from '../../api/ask';
import type { Id, Rows } from '../../api/records';
import { fetchWorkComments, type HighlightCommentRecord } from '../../api/showcase';
import type { App } from '../../app/App';
import { askAgain } from '../../app/askAgain';
import { earlierFirst } from '../../app/dates';
import { deedsById } from '../../app/deeds';
import { keepUpToDate } from '../../app/standing';
import { useLatest } from '../../app/useLatest';
import { whatCame } from '../../app/whatCame';
import { type Progress, withoutAnswer } from '../../courses/ListState';
import { useIsHere } from '../../ui/useIsHere';
import { changeShownWork } from './works';

/** What is said to each work meanwhile. */
const deedsOn = deedsById<HighlightCommentRecord[]>();

const rowsIn = ({ data, ...reply }: Reply<Rows<HighlightCommentRecord>>) => ({ ...reply, data: data.rows });
/**
 * Sorts a copy, because sort changes its array in place. Swapping the two arguments turns
 * earlierFirst round.
 */
const newestFirst = (rows: HighlightCommentRecord[]) =>
  [...rows].sort((one, other) => earlierFirst(other.last_update_time, one.last_update_time));

/** What has been said to a work, the newest first. */
export function useWorkComments(app: App, workId: Id, isOnTop: () => boolean) {
  const [comments, setComments] = useState<HighlightCommentRecord[]>([]);
  const [progress, setProgress] = useState<Progress>('busy');
  const latest = useLatest();
  const isHere = useIsHere();
  const deeds = deedsOn(workId);
  // The rows last counted; undefined until a load has succeeded.
  const known = useRef<HighlightCommentRecord[]>(undefined);
  /** The wall hears how much it is, whatever is in view by then. */
  const count = (rows: HighlightCommentRecord[]): void => {
    known.current = rows;
    changeShownWork(workId, (work) => ({ ...work, num_of_comment: rows.length }));
  };
  const fetchAll = async () => {
    const reply = await deeds.onto(fetchWorkComments(app, workId).then(rowsIn));
    // Counts before `latest` decides, so a reply that catchUp drops still updates the wall.
    if (reply.result === DONE) count(reply.data);
    return reply;
  };
  // The default starts a new fetch on each call. Without a reply nothing changes, and after a
  // failed one the rows on display stay.
  const catchUp = async (asked = fetchAll()) => {
    const reply = await latest(asked);
    if (reply?.result === DONE) setComments(newestFirst(reply.data));
    if (reply) setProgress(reply.result === DONE ? 'done' : withoutAnswer);
    return reply;
  };
  const take = async (asked = fetchAll()): Promise<void> => {
    const reply = await catchUp(asked);
    if (reply) whatCame(app, reply);
  };
  useEffect(() => void take(), [workId]);
  // Uses catchUp and not take, so these loads do not go to whatCame.
  useEffect(() => keepUpToDate({ app, isOnTop }, undefined, () => catchUp()), [workId]);
  useEffect(() => deeds.follow((edit) => setComments((rows) => newestFirst(edit(rows)))), [deeds]);
  const retry = () => {
    setProgress('busy');
    void take();
  };
  // Leaves the displayed list alone; only the count follows.
  const look = async (): Promise<HighlightCommentRecord[] | undefined> => {
    const { result, data } = await fetchAll();
    return result === DONE ? data : undefined;
  };
  /** Shows what has been said, changed or taken back. */
  const show = (edit: (rows: HighlightCommentRecord[]) => HighlightCommentRecord[]): void => {
    deeds.add(edit);
    // With 4 known comments, an edit that removes one sets the wall to 3.
    if (known.current) count(edit(known.current));
  };
  return {
    comments,
    progress,
    load: () => take(),
    retry,
    look,
    show,
    correct: () => take(askAgain(fetchAll, isHere)),
  };
}
