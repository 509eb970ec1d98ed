import { useEffect, useRef } from 'react';

/** As `Screen.latest`, for a part of a screen: nothing comes back once it is gone, or has asked anew. */
export function useLatest() {
  const asked = useRef<Promise<unknown>>(undefined);
  useEffect(
    () => () => {
      asked.current = undefined;
    },
    [],
  );
  return async <T>(answer: Promise<T>): Promise<T | undefined> => {
    asked.current = answer;
    const found = await answer;
    return asked.current === answer ? found : undefined;
  };
}
