import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { colors, radius, shadow, space } from './theme';

export interface ButtonProps {
  title: string;
  onPress?: () => void;
  kind?: 'main' | 'plain' | 'quiet' | 'danger';
  icon?: IconName;
  /** Fill colour in place of the green. */
  color?: string;
  busy?: boolean;
  disabled?: boolean;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}
export function Button({
  title,
  onPress,
  kind = 'main',
  icon,
  color,
  busy,
  disabled,
  small,
  style,
}: ButtonProps) {
  const isFilled = kind === 'main' || kind === 'danger';
  const accent = color ?? (kind === 'danger' ? colors.red : colors.green);
  const ink = isFilled ? colors.white : kind === 'quiet' ? colors.inkSoft : (color ?? colors.greenDark);
  return (
    <Tap
      label={title}
      onPress={onPress}
      disabled={disabled || busy}
      style={[
        styles.pill,
        small && styles.small,
        isFilled && [{ backgroundColor: accent }, shadow.soft],
        kind === 'plain' && [styles.plain, { borderColor: accent }],
        disabled && styles.disabled,
        style,
      ]}
    >
      {busy ? (
        <ActivityIndicator color={ink} />
      ) : (
        icon && <Icon name={icon} size={small ? 18 : 22} color={ink} />
      )}
      <Txt bold kind={small ? 'small' : 'body'} color={ink} center lines={2} style={styles.title}>
        {title}
      </Txt>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 50,
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  small: { minHeight: 44, paddingHorizontal: space.l },
  plain: { backgroundColor: colors.white, borderWidth: 2 },
  disabled: { opacity: 0.45 },
  title: { flexShrink: 1 },
});
