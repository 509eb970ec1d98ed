import { useCallback, useLayoutEffect, useRef } from 'react';

/** Tells whenever it is asked whether the component is still there. */
export function useIsHere(): () => boolean {
  const isHere = useRef(false);
  useLayoutEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return useCallback(() => isHere.current, []);
}
