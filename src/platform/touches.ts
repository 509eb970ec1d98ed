import type { View } from 'react-native';

/** Where a view begins, counted as `pageX` and `pageY` of touches are. React Native answers before `measure` returns. */
export function cornerOf(view: View | null): { x: number; y: number } {
  let corner = { x: 0, y: 0 };
  view?.measure((_x, _y, _width, _height, x, y) => {
    corner = { x, y };
  });
  return corner;
}
/** Phones know by a view's own word who has a finger. */
export const keepTouches = (_view: View | null): void => undefined;
