import { type Shape, shapeOf } from '../../ui/shape';

/** One part in so many of the window's width stays free beside a form. */
const PARTS: Record<Shape, number> = { phone: 6, phoneAcross: 2, tablet: 2, tabletAcross: 1.5 };

/** A keyboard makes an upright phone's window look as if it were held across: the form keeps its width then. */
const NARROWEST = 320;

export function formWidth(width: number, height: number): number {
  const part = (parts: number) => (width * (parts - 1)) / parts;
  return Math.round(Math.max(part(PARTS[shapeOf(width, height)]), Math.min(part(PARTS.phone), NARROWEST)));
}
