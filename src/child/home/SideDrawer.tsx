import { type ReactNode, useContext } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Backdrop } from '../../ui/Backdrop';
import { BackPress } from '../../ui/BackPress';
import { Cover } from '../../ui/Cover';
import { useReveal } from '../../ui/Reveal';
import { playEffect } from '../../ui/sounds';
import { useStore } from '../../ui/store';
import { colors, radius } from '../../ui/theme';
import { Ends, roomOverAll, useAllSides } from '../../ui/window';

interface Props {
  /** What a screen reader calls it. */
  name: string;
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
export function SideDrawer({ name, side, share, isOpen, onClose, color = colors.white, children }: Props) {
  // The clock gives way to it.
  const { width: whole, insets } = useStore(roomOverAll);
  const allSides = useAllSides();
  const { top, bottom } = useContext(Ends);
  const width = Math.min(whole * 0.9, Math.max(LEAST, whole * share));
  const reveal = useReveal(isOpen);
  if (!reveal.isShown) return null;
  const hidden = width + insets[side];
  const translateX = reveal.from(side === 'left' ? -hidden : hidden, 0);
  return (
    <Cover
      name={name}
      isOn={isOpen}
      isMenu
      onEscape={onClose}
      style={[StyleSheet.absoluteFill, allSides, !isOpen && styles.going]}
    >
      {isOpen && <BackPress does={onClose} />}
      <Backdrop onPressIn={() => playEffect('pop')} onPress={onClose} opacity={reveal.progress} />
      <Animated.View
        style={[
          styles.panel,
          styles[side],
          side === 'left' ? { paddingLeft: insets.left } : { paddingRight: insets.right },
          { paddingTop: top, paddingBottom: bottom },
          { width: hidden, backgroundColor: color, transform: [{ translateX }] },
        ]}
      >
        {children(width)}
      </Animated.View>
    </Cover>
  );
}
const styles = StyleSheet.create({
  going: { pointerEvents: 'none' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    overflow: 'hidden',
    boxShadow: '0 0 24px rgba(43, 43, 51, 0.3)',
  },
  left: { left: 0, borderTopRightRadius: radius.l, borderBottomRightRadius: radius.l },
  right: { right: 0, borderTopLeftRadius: radius.l, borderBottomLeftRadius: radius.l },
});
