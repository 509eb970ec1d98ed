import { type Shape, shapeOf } from '../../ui/shape';

/** One part in so many of the window's width stays free beside a form. */
const PARTS: Record<Shape, number> = { phone: 6, phoneAcross: 2, tablet: 2, tabletAcross: 1.5 };

export function formWidth(width: number, height: number): number {
  const parts = PARTS[shapeOf(width, height)];
  return Math.round((width * (parts - 1)) / parts);
}
