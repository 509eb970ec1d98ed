import { useLayoutEffect } from 'react';
import { createStore, type Store } from './store';

/** How many windows lie over the screens: whoever looks at a question waits for nothing below it. */
export const openWindows = createStore(0);
/** How many menus lie open over the screen: what hovers in a corner gives way to them. */
export const openMenus = createStore(0);

/** One more, until the returned function is called. */
export function addTo(count: Store<number>): () => void {
  count.set(count.get() + 1);
  return () => count.set(count.get() - 1);
}
export const useAddedTo = (count: Store<number>, isThere = false): void =>
  useLayoutEffect(() => (isThere ? addTo(count) : undefined), [count, isThere]);
