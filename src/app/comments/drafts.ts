import { useEffect } from 'react';
import { useStore } from '../../ui/store';
import type { App } from '../App';
import { createKept } from '../kept';

const drafts = createKept<Partial<Record<string, string>>>('plumgroveComments', {});

/** What somebody has begun to write at a place, until it is sent or given up: each person has one for each. */
export function useCommentDraft(
  { state }: App,
  ...about: unknown[]
): [text: string | undefined, keep: (text?: string) => void] {
  useEffect(() => void drafts.read(), []);
  const place = [state.asyncStorage.id, ...about].join('/');
  const keep = (text?: string): void =>
    void drafts.change(({ [place]: _before, ...others }) =>
      text === undefined ? others : { ...others, [place]: text },
    );
  return [useStore(drafts)[place], keep];
}
