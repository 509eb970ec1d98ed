import { type DependencyList, useEffect, useState } from 'react';
import type { Reply } from '../api/ask';

/**
 * The answer to a question that a part of a screen asks when it opens, and whenever one of `asked` changes; nothing while
 * it is on its way. The second thing asks anew from the beginning.
 */
export function useReply<T>(
  ask: () => Promise<Reply<T>>,
  asked: DependencyList,
): [Reply<T> | undefined, () => void] {
  const [reply, setReply] = useState<Reply<T>>();
  const [tries, setTries] = useState(0);
  useEffect(() => {
    let isWanted = true;
    void ask().then((answer) => isWanted && setReply(answer));
    return () => {
      isWanted = false;
    };
  }, [...asked, tries]);
  const askAnew = () => {
    setReply(undefined);
    setTries(tries + 1);
  };
  return [reply, askAnew];
}
