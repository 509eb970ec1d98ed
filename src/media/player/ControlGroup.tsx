/*
 * Lays its children in a row on a dark, half-transparent ground. The caller's style comes last and
 * wins over the group's own, and other view props pass through.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius, space } from '../../ui/theme';

/** Buttons that lie together over a picture. */
export const ControlGroup = ({ style, ...props }: ViewProps) => (
  <View style={[styles.group, style]} {...props} />
);

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.xs,
    borderRadius: radius.l + 4,
    backgroundColor: 'rgba(20,20,26,0.6)',
  },
});
