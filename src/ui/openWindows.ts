import { useLayoutEffect } from 'react';
import { createStore } from './store';

/** How many windows lie over the screens: whoever looks at a question waits for nothing below it. */
export const openWindows = createStore(0);

/** One more, until the returned function is called. */
export function openWindow(): () => void {
  openWindows.set(openWindows.get() + 1);
  return () => openWindows.set(openWindows.get() - 1);
}
export const useOpenWindow = (isThere: boolean): void =>
  useLayoutEffect(() => (isThere ? openWindow() : undefined), [isThere]);
