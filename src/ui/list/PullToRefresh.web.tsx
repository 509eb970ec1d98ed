/*
 * Lets a list in a browser be pulled down to refresh it. Touch listeners on the surrounding area
 * measure the pull and pass it to one animated value, which moves the list and fades in the header
 * behind it. On release the list glides back, and `onPull` is called if the pull was a full one.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { glide } from '../motion';
import { Txt } from '../Txt';
import { colors, space } from '../theme';
import type { PullToRefreshProps } from './PullToRefresh.types';

/**
 * Both the height of the header and the farthest the list can be pulled.
 */
const HEADER = 76;

/** Browsers have no such control: the list follows the finger, and what it uncovers says what comes of it. */
export function PullToRefresh({ title, color, onPull, children }: PullToRefreshProps) {
  const offset = useRef(new Animated.Value(0)).current;
  const area = useRef<View>(null);
  // The listeners are attached once, yet must call the `onPull` of the latest drawing.
  const latest = useRef(onPull);
  latest.current = onPull;
  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    return followPull(element, {
      onMove: (distance) => offset.setValue(distance),
      onEnd: (distance) => {
        glide(offset, 0, 200).start();
        // Exact comparison works because `move` caps the distance at this very number. A finger
        // that moves 100 down gives 50 and refreshes nothing; from 152 on it gives 76.
        if (distance === HEADER) latest.current();
      },
    });
  }, [offset]);

  return (
    <View ref={area} style={styles.area}>
      <Animated.View style={[styles.header, { opacity: Animated.divide(offset, HEADER) }]}>
        <Icon name="retry" size={30} color={color} />
        <Txt kind="tiny" color={colors.inkSoft}>
          {title}
        </Txt>
      </Animated.View>
      <Animated.View style={[styles.list, { transform: [{ translateY: offset }] }]}>{children}</Animated.View>
    </View>
  );
}

interface Pull {
  onMove: (distance: number) => void;
  onEnd: (distance: number) => void;
}
/** Tells how far a list that stands at its top is pulled down; the answer stops the telling. */
function followPull(element: HTMLElement, { onMove, onEnd }: Pull): () => void {
  let start: number | undefined;
  let distance = 0;
  const isAtTop = (target: EventTarget | null): boolean => {
    // Looks at everything from the touched element up to the area: if any of it is scrolled down,
    // the finger is scrolling and not pulling.
    for (let node = target as HTMLElement | null; node && node !== element; node = node.parentElement)
      if (node.scrollTop > 0) return false;
    return true;
  };
  const begin = (event: TouchEvent) => {
    // Without a start, `move` ignores the rest of this touch.
    start = isAtTop(event.target) ? event.touches[0].clientY : undefined;
  };
  const move = (event: TouchEvent) => {
    if (start === undefined) return;
    // The list follows at half the finger's speed, and an upward move counts as 0.
    const now = Math.min(HEADER, Math.max(0, (event.touches[0].clientY - start) / 2));
    if (now !== distance) onMove(now);
    distance = now;
  };
  // A touch that has ended has no position left, so the last distance is remembered. A mere tap
  // leaves it at 0 and tells nothing.
  const end = () => {
    if (distance) onEnd(distance);
    distance = 0;
    start = undefined;
  };
  const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end };
  const events = Object.entries(listeners) as [keyof typeof listeners, (event: TouchEvent) => void][];
  // Passive listeners can't hold up the browser's own scrolling.
  for (const [name, listener] of events) element.addEventListener(name, listener, { passive: true });
  return () => {
    for (const [name, listener] of events) element.removeEventListener(name, listener);
  };
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  header: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    height: HEADER,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
  // The page itself must not be pulled along.
  list: { flex: 1, overscrollBehavior: 'contain' } as object,
});
