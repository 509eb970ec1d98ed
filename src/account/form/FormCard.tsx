import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { formWidth } from './formWidth';

/** The white card that holds the fields. */
export function FormCard({ children }: { children: ReactNode }) {
  const { width, height } = useWindow();
  return <View style={[styles.card, { width: formWidth(width, height) + 2 * space.l }]}>{children}</View>;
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
});
