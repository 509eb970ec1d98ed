import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { CloseButton } from './CloseButton';
import { type Shape, shapeOf } from './shape';
import { Txt } from './Txt';
import { childTouch, colors, radius, shadow, space } from './theme';

/** Part of the window's width that a dialog takes. */
const WIDTH: Record<Shape, number> = { phone: 0.85, phoneAcross: 0.6, tablet: 0.6, tabletAcross: 0.4 };

export interface DialogFrameProps {
  title: string;
  onClose?: () => void;
  /** Its cross is for a child's finger. */
  isForChild?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** The app's own dialogs: a white card, its name on top, a round cross to close it. */
export function DialogFrame({ title, onClose, isForChild, style, children }: DialogFrameProps) {
  const { width, height } = useWindowDimensions();
  const share = WIDTH[shapeOf(width, height)];
  return (
    <View
      accessibilityViewIsModal
      style={[styles.frame, { width: width * share, maxHeight: height * 0.96 }, style]}
    >
      <Txt bold kind="title" center accessibilityRole="header" style={styles.title}>
        {title}
      </Txt>
      {children}
      {onClose && (
        <CloseButton size={isForChild ? childTouch : undefined} onPress={onClose} style={styles.close} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    // The keyboard may leave it less room.
    flexShrink: 1,
    backgroundColor: colors.white,
    borderRadius: radius.l + 8,
    padding: space.xl,
    gap: space.m,
    ...shadow.lifted,
  },
  // As far as the cross reaches.
  title: { paddingHorizontal: space.xxl },
  close: { position: 'absolute', top: space.m, right: space.m },
});
