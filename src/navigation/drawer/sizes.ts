import type { AppState } from '../../app/state';
import { type Shape, shapeOf } from '../../ui/shape';

/** Part of the window's width by which the app moves aside. */
export const ASIDE: Record<Shape, number> = { phone: 0.6, phoneAcross: 0.3, tablet: 0.4, tabletAcross: 0.35 };

/** The menu reaches a little below the edge of the app. */
export function menuSize({ rootViewWidth: width, rootViewHeight: height }: AppState) {
  const shape = shapeOf(width, height);
  return { shape, whole: width, width: width * ASIDE[shape] * (shape.endsWith('Across') ? 1.05 : 1.1) };
}
