import type { View } from 'react-native';

/** Where a view lies, counted as `pageX` and `pageY` of touches are. */
export function boxOf(view: View | null) {
  const {
    left = 0,
    top = 0,
    width = 0,
    height = 0,
  } = (view as unknown as Element | null)?.getBoundingClientRect() ?? {};
  return { x: left + window.scrollX, y: top + window.scrollY, width, height };
}
/** Where fingers are the view's alone: else Chromium takes a quick stroke for a swipe, and the next tap for its end. */
export const keepTouches = (view: View | null): void =>
  (view as unknown as HTMLElement | null)?.addEventListener('touchmove', keep, { passive: false });
function keep(event: TouchEvent): void {
  const { touchAction } = getComputedStyle(event.currentTarget as HTMLElement);
  if (event.cancelable && touchAction === 'none') event.preventDefault();
}
export const endsWithAnyFinger = false;
