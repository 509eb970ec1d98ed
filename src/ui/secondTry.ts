import { createContext, useContext, useEffect, useRef } from 'react';

/** Does something whenever there is a network again, once it can be seen. Returns how to end it. */
export type WhenNetworkBack = (does: () => void) => () => void;
/** Each screen gives its own. */
export const NetworkBack = createContext<WhenNetworkBack>(() => () => undefined);

/** What didn't come without a network comes with it: nobody has to ask for it again. */
export function useSecondTry(retry?: () => void): void {
  const whenBack = useContext(NetworkBack);
  const latest = useRef(retry);
  latest.current = retry;
  useEffect(() => whenBack(() => latest.current?.()), [whenBack]);
}
