import type { Shape } from '../../ui/shape';

/** Part of the window's width by which the app moves aside. */
export const ASIDE: Record<Shape, number> = { phone: 0.6, phoneAcross: 0.3, tablet: 0.4, tabletAcross: 0.35 };

/** The menu reaches a little below the edge of the app. */
export const menuWidth = (screenWidth: number, shape: Shape): number =>
  screenWidth * ASIDE[shape] * (shape.endsWith('Across') ? 1.05 : 1.1);
