import { type MutableRefObject, useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Icon } from '../Icon';
import { useReveal } from '../Reveal';
import { Tap } from '../Tap';
import { childTouch, colors, darkOf, radius, shadow, space } from '../theme';

/** So long after the last move they go again. */
const STAY = 2000;

export interface ScrollButtonsProps {
  labels: { top: string; end: string };
  color?: string;
  /** The list calls it whenever it moves. */
  moved: MutableRefObject<() => void>;
  onTop: () => void;
  onEnd: () => void;
}
/** Float over a long list while it moves, and lead to its two ends. */
export function ScrollButtons({ labels, color = colors.blue, moved, onTop, onEnd }: ScrollButtonsProps) {
  const reveal = useReveal();
  useEffect(() => {
    let hiding: ReturnType<typeof setTimeout>;
    moved.current = () => {
      clearTimeout(hiding);
      hiding = setTimeout(() => reveal.move(false), STAY);
      if (!reveal.isOpen) reveal.move(true);
    };
    return () => {
      clearTimeout(hiding);
      moved.current = () => undefined;
    };
  }, [moved, reveal]);
  if (!reveal.isShown) return null;
  return (
    <Animated.View style={[styles.pill, { opacity: reveal.progress }]}>
      <Tap label={labels.top} onPress={onTop} style={styles.half}>
        <Icon name="toTop" size={26} color={darkOf(color)} />
      </Tap>
      <Tap label={labels.end} onPress={onEnd} style={styles.half}>
        <Icon name="toEnd" size={26} color={darkOf(color)} />
      </Tap>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: space.m,
    bottom: space.m,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.94)',
    ...shadow.lifted,
  },
  half: { width: childTouch, height: childTouch, alignItems: 'center', justifyContent: 'center' },
});
