import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { CloseButton } from './CloseButton';
import { FingerArea } from './FingerArea';
import { Layer } from './Layer';
import { glide } from './motion';
import { Txt } from './Txt';
import { colors, radius, shadow, space } from './theme';
import { useWindow } from './window';

const WIDEST = 520;
/** The width of what lies in a sheet. */
export const useSheetRoom = (): number => Math.min(useWindow().width, WIDEST) - 2 * space.l;

interface PanelProps {
  title: string;
  /** With it a cross stands in the corner. */
  onClose?: () => void;
  children: ReactNode;
}
interface Props extends PanelProps {
  onClose: () => void;
}
/**
 * A few choices or a short text that rise from the bottom; a tap beside them closes them. What doesn't fit is scrolled to,
 * and what comes under another title begins at its top.
 */
export const Sheet = ({ title, onClose, children }: Props) => (
  <Layer onBack={onClose}>
    <FingerArea onPress={onClose} style={StyleSheet.absoluteFill} />
    <SheetPanel title={title} onClose={onClose}>
      <ScrollView key={title} bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </SheetPanel>
  </Layer>
);

/** The sheet itself, for what brings its own layer. */
export function SheetPanel({ title, onClose, children }: PanelProps) {
  const { width, height, insets } = useWindow();
  const [up] = useState(() => new Animated.Value(0));
  useEffect(() => glide(up, 1, 220).start(), [up]);
  const translateY = up.interpolate({ inputRange: [0, 1], outputRange: [height * 0.4, 0] });
  return (
    <Animated.View
      style={[
        styles.sheet,
        {
          width: Math.min(width, WIDEST),
          maxHeight: height * 0.85,
          opacity: up,
          transform: [{ translateY }],
        },
        { paddingBottom: Math.max(space.xl, insets.bottom + space.m) },
      ]}
    >
      <Txt accessibilityRole="header" bold kind="large" center style={onClose && styles.beside}>
        {title}
      </Txt>
      {children}
      {onClose && <CloseButton onPress={onClose} style={styles.close} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: radius.l + 8,
    borderTopRightRadius: radius.l + 8,
    padding: space.l,
    paddingTop: space.xl,
    gap: space.m,
    ...shadow.lifted,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: space.m },
  beside: { paddingHorizontal: 44 },
  close: { position: 'absolute', top: space.l, right: space.l },
});
