import { useEffect, useReducer, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from './motion';

/**
 * Moves something in and out. It is drawn for as long as any of it can be seen, and a change of mind on the way turns
 * it round at once.
 */
export class Reveal {
  readonly progress = new Animated.Value(0);
  isOpen = false;
  isShown = false;

  constructor(private readonly redraw: () => void) {}

  /** `rested` runs when it has come to rest, unless it was turned round before. */
  move(isOpen: boolean, rested?: () => void): void {
    this.isOpen = isOpen;
    this.isShown = true;
    this.redraw();
    glide(this.progress, isOpen ? 1 : 0).start(({ finished }) => {
      if (!finished) return;
      this.isShown = isOpen;
      this.redraw();
      rested?.();
    });
  }
  /** From one value to another while it moves in. */
  from = (start: number, end: number) =>
    this.progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
}

/** Follows `isOpen`, where that says it all. */
export function useReveal(isOpen?: boolean): Reveal {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [reveal] = useState(() => new Reveal(redraw));
  useEffect(() => {
    if (isOpen !== undefined && isOpen !== reveal.isOpen) reveal.move(isOpen);
  }, [isOpen, reveal]);
  return reveal;
}
