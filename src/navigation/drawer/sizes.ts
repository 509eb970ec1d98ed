import { shapeIn } from '../../app/layout';
import type { AppState } from '../../app/state';
import type { Shape } from '../../ui/shape';

/** Part of the window's width by which the app moves aside. */
const ASIDE: Record<Shape, number> = { phone: 0.6, phoneAcross: 0.3, tablet: 0.4, tabletAcross: 0.35 };

/** The menu reaches a little below the edge of the app. */
export function menuSize(state: AppState) {
  const shape = shapeIn(state);
  const whole = state.rootViewWidth;
  const aside = whole * ASIDE[shape];
  return { shape, whole, aside, width: aside * (shape.endsWith('Across') ? 1.05 : 1.1) };
}
