import { renewal } from '../../platform/renewal';
import type { IconDrawing } from './drawing';
import type { IconName } from './drawings';
import first from './first';

/** Grows once, when the first icon is drawn that the sign-in doesn't need. */
let here: Partial<Record<IconName, IconDrawing>> = first;
export const drawingOf = (name: IconName): IconDrawing | undefined => here[name];
export const fetchDrawings = (): Promise<void> =>
  renewal
    .fetchPart(() => import('./others'))
    .then(
      (others) => {
        here = { ...first, ...others.default };
      },
      () => undefined,
    );
