import type { GestureResponderEvent, View } from 'react-native';
import { cornerOf } from '../platform/touches';

export interface Finger {
  id: string;
  /** In points, from the corner of the view that follows it. */
  x: number;
  y: number;
  /** It has just come down, moved or gone; the others rest. */
  isActive: boolean;
}

/**
 * Where the fingers are, seen from a view, always in the same order; once the last has gone, where that was. The location
 * that touches carry is of no use: each system measures it in another view, one of them anew at every move.
 */
export function fingersOn(view: View | null, { nativeEvent }: GestureResponderEvent): Finger[] {
  const { touches, changedTouches } = nativeEvent;
  const corner = cornerOf(view);
  return [...(touches.length ? touches : changedTouches)]
    .sort((one, other) => (one.identifier > other.identifier ? 1 : -1))
    .map(({ identifier, pageX, pageY }) => ({
      id: identifier,
      x: pageX - corner.x,
      y: pageY - corner.y,
      isActive: changedTouches.some((touch) => touch.identifier === identifier),
    }));
}
