/*
 * Lays out a bar with a close button at the left, a title of one line in the middle and room for
 * the caller's own controls at the right. It holds no state; leaving is up to onLeave.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradient } from '../../ui/gradient';
import { RoundButton } from '../../ui/RoundButton';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, space } from '../../ui/theme';
import { BAR } from './sizes';

interface Props {
  title: string;
  /**
   * The label of the close button, which itself shows only an icon.
   */
  leave: string;
  onLeave: () => void;
  /** At the right. */
  children?: ReactNode;
}
/** The name of what plays, and the way out. */
export const TopBar = ({ title, leave, onLeave, children }: Props) => (
  <View style={styles.bar}>
    <View style={styles.side}>
      <RoundButton
        icon="close"
        label={leave}
        size={childTouch}
        color={colors.white}
        fill="rgba(255,255,255,0.2)"
        onPress={onLeave}
      />
    </View>
    <Txt
      accessibilityRole="header"
      bold
      center
      kind="large"
      lines={1}
      color={colors.white}
      style={styles.title}
    >
      {title}
    </Txt>
    <View style={[styles.side, styles.right]}>{children}</View>
  </View>
);
/**
 * Both sides are at least as wide as the close button, so the title stays centred even without
 * children. Wider children push it to the left.
 */
const styles = StyleSheet.create({
  bar: {
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.s,
    ...gradient('rgba(0,0,0,0.8), rgba(0,0,0,0)'),
  },
  side: { minWidth: childTouch, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  title: { flex: 1 },
});
