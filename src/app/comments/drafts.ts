import { useEffect } from 'react';
import { DONE, NO_ANSWER, type Reply } from '../../api/ask';
import { useStore } from '../../ui/store';
import type { App } from '../App';
import { act } from '../change';
import { createKept } from '../kept';

type Drafts = Partial<Record<string, string>>;
const drafts = createKept<Drafts>('plumgroveComments', {});
const change = (fields: Drafts): void => void drafts.change((all) => ({ ...all, ...fields }));

type Texts = readonly (string | null | undefined)[];
const countOf = (text: string, said: Texts): number =>
  said.filter((one) => one?.trim() === text.trim()).length;

interface Posting {
  text: string;
  send: () => Promise<Reply>;
  /** What stands there by now; nothing where that can't be found out. */
  look: () => Promise<Texts | undefined>;
  /** Shows it among what is said, unless `isThere` finds it there already. */
  show: (isThere: (said: Texts) => boolean) => void;
}
/**
 * What somebody has begun to write at a place, until it stands there or is given up: each person has one for each.
 * `said` is what can be read there.
 */
export function useCommentDraft(app: App, about: readonly unknown[], said: Texts) {
  const place = [app.state.asyncStorage.id, ...about].join('/');
  // How many had said the same before it was sent, until it is known to stand there.
  const trial = `${place}/sent`;
  const { [place]: text, [trial]: before } = useStore(drafts);
  const write = (next?: string): void => change({ [place]: next, [trial]: undefined });
  const hasArrived = Boolean(text && before && countOf(text, said) > Number(before));
  useEffect(() => void drafts.read(), []);
  useEffect(() => {
    if (hasArrived) write();
  }, [hasArrived]);

  /** Has it stand there once, also when somebody tries again after a lost answer or a reload. */
  const post = async ({ text, send, look, show }: Posting): Promise<Reply | undefined> => {
    const known = before ?? `${countOf(text, said)}`;
    const isIn = (found: Texts) => countOf(text, found) > Number(known);
    const isThere = async () => {
      const found = await look();
      return found && isIn(found);
    };
    const sendOnce = async (): Promise<Reply> => {
      change({ [trial]: known });
      const mayBeThere = before !== undefined && app.state.isNetworkConnected;
      const isSent = mayBeThere && (await isThere());
      return isSent === false ? send() : { result: isSent ? DONE : NO_ANSWER, data: undefined };
    };
    const reply = await act(app, {
      what: `comment ${place}`,
      send: sendOnce,
      isThere,
      show: () => show(isIn),
    });
    // Once somebody writes on, that is another comment.
    if (reply?.result === DONE && drafts.get()[trial] !== undefined) write();
    return reply;
  };
  return { text, write, post, isBegun: () => drafts.get()[place] !== undefined };
}
