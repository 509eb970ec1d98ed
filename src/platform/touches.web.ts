import type { View } from 'react-native';

/** Where a view begins, counted as `pageX` and `pageY` of touches are. */
export function cornerOf(view: View | null): { x: number; y: number } {
  const { left = 0, top = 0 } = (view as unknown as Element | null)?.getBoundingClientRect() ?? {};
  return { x: left + window.scrollX, y: top + window.scrollY };
}
/** Where fingers are the view's alone: else Chromium takes a quick stroke for a swipe, and the next tap for its end. */
export const keepTouches = (view: View | null): void =>
  (view as unknown as HTMLElement | null)?.addEventListener('touchmove', keep, { passive: false });
function keep(event: TouchEvent): void {
  const { touchAction } = getComputedStyle(event.currentTarget as HTMLElement);
  if (event.cancelable && touchAction === 'none') event.preventDefault();
}
