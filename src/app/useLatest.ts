import { useRef } from 'react';
import { useIsHere } from '../ui/useIsHere';

/** As `Screen.latest`, for a part of a screen: nothing comes back once it is gone, or has asked anew. */
export function useLatest() {
  const isHere = useIsHere();
  const asked = useRef<Promise<unknown>>(undefined);
  return async <T>(answer: Promise<T>): Promise<T | undefined> => {
    asked.current = answer;
    const found = await answer;
    return isHere() && asked.current === answer ? found : undefined;
  };
}
