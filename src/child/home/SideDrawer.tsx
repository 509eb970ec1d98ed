import { type ReactNode, useEffect } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { BackPress } from '../../ui/BackPress';
import { useReveal } from '../../ui/Reveal';
import { playEffect } from '../../ui/sounds';
import { colors, radius } from '../../ui/theme';

interface Props {
  side: 'left' | 'right';
  /** The part of the width that it takes, held across. */
  share: number;
  isOpen: boolean;
  onClose: () => void;
  color?: string;
  children: (width: number) => ReactNode;
}
/** Upright, a third of the width would hold nothing. */
const LEAST = 280;

/** Comes in from a side over the darkened screen, and goes at a tap beside it. */
export function SideDrawer({ side, share, isOpen, onClose, color = colors.white, children }: Props) {
  const { width: whole } = useWindowDimensions();
  const width = Math.min(whole * 0.9, Math.max(LEAST, whole * share));
  const reveal = useReveal();
  useEffect(() => {
    if (isOpen !== reveal.isOpen) reveal.move(isOpen);
  }, [isOpen, reveal]);
  if (!reveal.isShown) return null;
  const translateX = reveal.from(side === 'left' ? -width : width, 0);
  return (
    <>
      {isOpen && <BackPress does={onClose} />}
      <AnimatedPressable
        accessibilityLabel="×"
        onPressIn={() => playEffect('pop')}
        onPress={onClose}
        style={[styles.veil, { opacity: reveal.from(0, 0.3) }]}
      />
      <Animated.View
        style={[styles.panel, { [side]: 0, width, backgroundColor: color, transform: [{ translateX }] }]}
      >
        {children(width)}
      </Animated.View>
    </>
  );
}
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    overflow: 'hidden',
    borderRadius: radius.l,
    boxShadow: '0 0 24px rgba(43, 43, 51, 0.3)',
  },
});
