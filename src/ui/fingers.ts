import type { GestureResponderEvent, GestureResponderHandlers, View } from 'react-native';
import { boxOf, endsWithAnyFinger } from '../platform/touches';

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
  const corner = boxOf(view);
  return [...(touches.length ? touches : changedTouches)]
    .sort((one, other) => (one.identifier > other.identifier ? 1 : -1))
    .map(({ identifier, pageX, pageY }) => ({
      id: identifier,
      x: pageX - corner.x,
      y: pageY - corner.y,
      isActive: changedTouches.some((touch) => touch.identifier === identifier),
    }));
}

/** What a screen reader presses knows of no fingers. */
export const isDown = (id: string | undefined, { nativeEvent }: GestureResponderEvent): boolean =>
  nativeEvent.touches?.some(({ identifier }) => identifier === id) ?? false;

/**
 * Those that have come down on a view that follows them. Its touch lasts until the last of them has gone: phones end it as
 * soon as any finger is lifted, wherever that was, and all systems do when one turns out to be a hand. Those that are still
 * there come back with their next move.
 */
export class OwnFingers {
  private ids: string[] = [];
  /** The system has ended the touch too early. */
  private isPaused = false;

  constructor(private readonly view: () => View | null) {}

  in = (event: GestureResponderEvent): Finger[] =>
    fingersOn(this.view(), event).filter(({ id }) => this.ids.includes(id));

  private areLeft(event: GestureResponderEvent): boolean {
    this.ids = this.ids.filter((id) => isDown(id, event));
    return this.ids.length > 0;
  }
  private add(event: GestureResponderEvent): void {
    const view = this.view();
    const { width, height } = boxOf(view);
    for (const { id, x, y, isActive } of fingersOn(view, event))
      if (isActive && x >= 0 && y >= 0 && x < width && y < height) this.ids.push(id);
  }

  lasting(handlers: GestureResponderHandlers) {
    let ending: object | undefined;
    const end = (event: GestureResponderEvent, tell = handlers.onResponderTerminate): void => {
      this.ids = [];
      this.isPaused = false;
      tell?.(event);
    };
    const look = (event: GestureResponderEvent): void => {
      if (this.isPaused && !this.areLeft(event)) end(event);
    };
    return {
      ...handlers,
      onMoveShouldSetResponder: (event: GestureResponderEvent): boolean =>
        (this.isPaused && this.areLeft(event)) || Boolean(handlers.onMoveShouldSetResponder?.(event)),
      onResponderGrant: (event: GestureResponderEvent): unknown => {
        const goesOn = this.isPaused && this.areLeft(event);
        this.isPaused = false;
        // What lies around the view doesn't scroll.
        if (goesOn) return true;
        this.ids = event.nativeEvent.changedTouches.map(({ identifier }) => identifier);
        return handlers.onResponderGrant?.(event);
      },
      onResponderStart: (event: GestureResponderEvent): void => {
        this.add(event);
        handlers.onResponderStart?.(event);
      },
      onResponderEnd: (event: GestureResponderEvent): void => {
        ending = event.nativeEvent;
        handlers.onResponderEnd?.(event);
      },
      onResponderRelease: (event: GestureResponderEvent): void => {
        this.isPaused = endsWithAnyFinger && this.areLeft(event);
        if (!this.isPaused) end(event, handlers.onResponderRelease);
      },
      onResponderTerminate: (event: GestureResponderEvent): void => {
        // Otherwise another view has taken them over.
        this.isPaused = event.nativeEvent === ending && this.areLeft(event);
        if (!this.isPaused) end(event);
      },
      onTouchEnd: look,
      onTouchCancel: look,
    };
  }
}
