import { useEffect, useState } from 'react';
import { waits } from './waits';

/** Whether somebody has waited for long. */
export function useIsLong(isAwaited: boolean): boolean {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    setLong(false);
    if (!isAwaited) return;
    const limit = setTimeout(() => setLong(true), waits.pageIsLong);
    return () => clearTimeout(limit);
  }, [isAwaited]);
  return isLong && isAwaited;
}
