/*
 * Draws icons from the first set at once and fetches the others when a name is missing from it.
 * The table is shared by all icons and lies outside React's state, so each waiting icon redraws
 * itself once the fetch has settled.
 */
import { useEffect, useReducer } from 'react';
import type { IconDrawing } from './drawing';
import first from './first';
import type { IconName } from './useDrawing';

/** Grows once, when the first icon is drawn that the sign-in doesn't need. */
let here: Partial<Record<IconName, IconDrawing>> = first;
/**
 * A failed import is swallowed here, so the promise resolves either way.
 */
export const fetchDrawings = (): Promise<void> =>
  import('./others').then(
    (others) => {
      here = { ...first, ...others.default };
    },
    () => undefined,
  );

export function useDrawing(name: IconName): IconDrawing | undefined {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isMissing = !here[name];
  useEffect(() => {
    if (isMissing) void fetchDrawings().then(redraw);
  }, [isMissing]);
  return here[name];
}
