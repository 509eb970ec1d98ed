/*
 * Lays out the buttons of a camera over its picture, along the bottom edge of an upright window
 * and along the right edge of a wide one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';

interface CameraBarProps {
  above?: ReactNode;
  children: ReactNode;
}
/** Below the picture or, on a device held across, beside it: where a thumb is. */
export function CameraBar({ above, children }: CameraBarProps) {
  const { width, height } = useWindow();
  // A square window counts as upright. Across, the column is reversed: the first child, leftmost
  // in the row, comes to stand lowest.
  const isAcross = width > height;
  return (
    <View style={[styles.bar, isAcross ? styles.side : styles.foot]}>
      {above}
      <View style={[styles.buttons, { flexDirection: isAcross ? 'column-reverse' : 'row' }]}>{children}</View>
    </View>
  );
}
const styles = StyleSheet.create({
  bar: { position: 'absolute', alignItems: 'center', justifyContent: 'center', gap: space.l },
  foot: { bottom: space.xl, left: 0, right: 0 },
  side: { top: 0, bottom: 0, right: space.xl },
  buttons: { alignItems: 'center', justifyContent: 'center', gap: space.l },
});
