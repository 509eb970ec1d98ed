import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { colors, radius, touch } from './theme';

export interface RoundButtonProps {
  icon: IconName;
  label: string;
  onPress?: () => void;
  color?: string;
  /** Fill behind the icon; none by itself. */
  fill?: string;
  size?: number;
  /** A number above 0 shows on its shoulder. */
  badge?: number;
  disabled?: boolean;
  /** Of a switch. */
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
}
/** An icon to tap, never smaller than a finger. */
export const RoundButton = ({
  icon,
  label,
  onPress,
  color = colors.ink,
  fill,
  size = touch,
  badge,
  disabled,
  isOn,
  style,
}: RoundButtonProps) => (
  <Tap
    label={badge ? `${label} ${badge}` : label}
    {...(isOn !== undefined && { accessibilityRole: 'switch', accessibilityState: { checked: isOn } })}
    onPress={onPress}
    disabled={disabled}
    style={[
      styles.round,
      { width: size, height: size, backgroundColor: fill },
      disabled && styles.disabled,
      style,
    ]}
  >
    <Icon name={icon} size={Math.round(size * (fill ? 0.5 : 0.62))} color={color} />
    {badge ? <Badge count={badge} style={styles.badge} /> : null}
  </Tap>
);

/** For the eye: what it stands on says it in words. */
export const Badge = ({
  count,
  color = colors.red,
  style,
}: {
  /** Or that nobody knows. */
  count: number | '?';
  color?: string;
  style?: StyleProp<ViewStyle>;
}) => (
  <View aria-hidden style={[styles.count, { backgroundColor: color }, style]}>
    <Txt inBar bold kind="tiny" color={colors.white}>
      {Number(count) > 99 ? '99+' : count}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  round: { borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  badge: { position: 'absolute', top: -2, right: -4 },
  count: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
