import { useEffect, useRef } from 'react';
import { waits } from './waits';

/** Nobody waits without end for a page of the web: one that isn't there in time isn't coming. */
export function useGiveUp(isAwaited: boolean, giveUp: () => void): void {
  const latest = useRef(giveUp);
  latest.current = giveUp;
  useEffect(() => {
    if (!isAwaited) return;
    const limit = setTimeout(() => latest.current(), waits.pageGivesUp);
    return () => clearTimeout(limit);
  }, [isAwaited]);
}
