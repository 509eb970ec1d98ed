import { type MutableRefObject, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { opaque } from '../motion';
import { useReveal } from '../Reveal';
import { useLowPhone, useShape } from '../shape';
import { Tap } from '../Tap';
import { childTouch, colors, darkOf, radius, shadow, space, touch } from '../theme';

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
/** Float over a long list and lead to its two ends; where they would cover too much, only while it moves. */
export function ScrollButtons({ labels, color = colors.blue, moved, onTop, onEnd }: ScrollButtonsProps) {
  const isLow = useLowPhone();
  const stays = !useShape().endsWith('Across') && !isLow;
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
  if (!reveal.isShown && !stays) return null;
  return (
    <Animated.View style={[styles.place, { opacity: stays ? opaque : reveal.progress }]}>
      <View style={styles.round} />
      <Tap label={labels.top} onPress={onTop} style={[styles.half, styles.upper]}>
        <Icon name="toTop" size={22} color={darkOf(color)} />
      </Tap>
      <Tap label={labels.end} onPress={onEnd} style={styles.half}>
        <Icon name="toEnd" size={22} color={darkOf(color)} />
      </Tap>
    </Animated.View>
  );
}

/** A finger needs more than half of the round button; what lies below it is to be seen. */
const BEYOND = touch - childTouch / 2;
const styles = StyleSheet.create({
  place: { position: 'absolute', right: space.l, bottom: space.l - BEYOND },
  round: {
    position: 'absolute',
    top: BEYOND,
    width: childTouch,
    height: childTouch,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.88)',
    ...shadow.lifted,
  },
  half: { width: childTouch, height: touch, paddingVertical: 5, alignItems: 'center' },
  upper: { justifyContent: 'flex-end' },
});
