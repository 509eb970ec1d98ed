import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { formWidth } from './formWidth';

/** The smallest phones held across: all of the sign-in is in view there. */
const LOW = 340;

/** The white card that holds the fields. */
export function FormCard({ children }: { children: ReactNode }) {
  const { width, height } = useWindow();
  return (
    <View
      style={[styles.card, height < LOW && styles.low, { width: formWidth(width, height) + 2 * space.l }]}
    >
      {children}
    </View>
  );
}
const styles = StyleSheet.create({
  card: {
    maxWidth: '96%',
    padding: space.l,
    gap: space.m,
    borderRadius: radius.l + 8,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  low: { padding: space.m, gap: space.s },
});
