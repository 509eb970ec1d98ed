import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { showField } from '../platform/fieldInView';
import { CloseButton } from './CloseButton';
import { onSize } from './onSize';
import { type Shape, shapeOf, useShortPhone, useTightWords } from './shape';
import { Txt } from './Txt';
import { childTouch, colors, radius, shadow, space, touch } from './theme';
import { useWindow } from './window';

/** Part of the window's width that a dialog takes. */
const WIDTH: Record<Shape, number> = { phone: 0.9, phoneAcross: 0.66, tablet: 0.6, tabletAcross: 0.4 };

export interface DialogFrameProps {
  title: string;
  onClose?: () => void;
  /** Its cross is for a child's finger, which may also miss it. */
  isForChild?: boolean;
  /** In points, for one that needs more than its part of the window. */
  widest?: number;
  /** The window has no height to spare for it. */
  isLow?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** What the dialog is for, such as "Save": it stays in view. */
  foot?: ReactNode;
}
/** In points, of a dialog: the keyboard may leave it no more than what is written in needs. */
const ROOMY = 260;
/** The app's own dialogs: a white card, its name on top, a round cross to close it. What doesn't fit is scrolled to. */
export function DialogFrame(props: DialogFrameProps) {
  const { title, onClose, isForChild, widest, isLow, style, children, foot } = props;
  const { width, height } = useWindow();
  const isShort = useShortPhone();
  const isTight = useTightWords();
  const ownWidth = widest ? Math.min(width * 0.92, widest) : width * WIDTH[shapeOf(width, height)];
  const list = useRef<ScrollView>(null);
  const [own, setOwn] = useState(ROOMY);
  const { paddingVertical, gap } = isLow ? styles.low : styles.frame;
  const cross = isForChild ? childTouch : touch;
  const corner = space.m + cross + space.xs;
  // What follows begins below the cross.
  const besideCross = { minHeight: space.m + cross - paddingVertical - gap, paddingRight: corner };
  return (
    <View
      onLayout={onSize((size) => setOwn(size.height))}
      style={[styles.frame, isLow && styles.low, { width: ownWidth, maxHeight: height * 0.96 }, style]}
    >
      <View style={[styles.title, onClose && besideCross]}>
        {onClose && <View style={[{ width: corner - space.l }, isTight && styles.yields]} />}
        <Txt
          bold
          kind={isShort || isTight ? 'large' : 'title'}
          center
          accessibilityRole="header"
          style={styles.name}
        >
          {title}
        </Txt>
      </View>
      <ScrollView
        ref={list}
        onLayout={onSize((size) => showField(list.current, size.height))}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
        {own < ROOMY && foot}
      </ScrollView>
      {own >= ROOMY && foot && <View style={styles.content}>{foot}</View>}
      {onClose && <CloseButton size={cross} onPress={onClose} style={styles.corner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    // The keyboard may leave it less room.
    flexShrink: 1,
    backgroundColor: colors.white,
    borderRadius: radius.l + 8,
    paddingVertical: space.xl,
    gap: space.m,
    ...shadow.lifted,
  },
  low: { paddingVertical: space.m, gap: space.s },
  title: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.l },
  name: { flexGrow: 1, flexShrink: 1 },
  // Long words need the middle less than they need the room.
  yields: { flexShrink: 10_000 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: space.m, paddingHorizontal: space.xl },
  corner: { position: 'absolute', top: space.m, right: space.m },
});
