import type { View } from 'react-native';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
/** Where a view lies, counted as `pageX` and `pageY` of touches are. React Native answers before `measure` returns. */
export function boxOf(view: View | null): Box {
  let box: Box = { x: 0, y: 0, width: 0, height: 0 };
  view?.measure((_x, _y, width, height, x, y) => {
    box = { x, y, width, height };
  });
  return box;
}
/** Phones know by a view's own word who has a finger. */
export const keepTouches = (_view: View | null): void => undefined;
/** A touch is over once one of several fingers is lifted. */
export const endsWithAnyFinger = true;
