import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import type { DrawnRows } from './DrawnRows';

/** After a turn, lines still find their heights for so long. */
const SETTLES = 500;

/**
 * The row that somebody has scrolled to stays in view when columns, sizes or the direction of a list change. `layout` is
 * what they depend on.
 */
export function useSteadyRow(
  drawn: () => DrawnRows | null,
  layout: readonly unknown[],
  scrollTo: (offset: number) => void,
) {
  const held = useRef<{ row?: number; width?: number; settles: number; isNew: boolean }>({
    settles: 0,
    isNew: true,
  }).current;
  const isSettling = () => Date.now() < held.settles;
  const hold = () => {
    const offset = held.row === undefined ? undefined : drawn()?.offsetOf(held.row);
    if (offset !== undefined && isSettling()) scrollTo(offset);
  };
  useLayoutEffect(() => {
    if (!held.isNew) held.settles = Date.now() + SETTLES;
    held.isNew = false;
  }, layout);
  useLayoutEffect(hold);
  return {
    hold,
    /** A device that is being turned cuts the list short before it is laid out anew: nobody has scrolled then. */
    follow({ layoutMeasurement }: NativeScrollEvent): void {
      const { width } = held;
      // Android tells the same width to other decimals here.
      const isTurning = width !== undefined && Math.abs(layoutMeasurement?.width - width) >= 1;
      if (!isSettling() && !isTurning) held.row = drawn()?.firstInView();
    },
    resize(width: number): void {
      held.width = width;
    },
    /** Somebody moves the list: from now on that counts. */
    letGo(): void {
      held.settles = 0;
    },
  };
}
