import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { childTouch, colors, darkOf, paleOf, radius, shadow, space, touch } from './theme';
import { Waiting } from './Waiting';

export interface ButtonProps {
  title: string;
  onPress?: () => void;
  /** One `main` button on a screen; what else can be done beside it is `plain`, and what few need is `quiet`. */
  kind?: 'main' | 'plain' | 'quiet' | 'danger';
  icon?: IconName;
  /** Its colour in place of the green. */
  color?: string;
  busy?: boolean;
  disabled?: boolean;
  /** `small` stands in a row with other things; `large` is for children. */
  small?: boolean;
  large?: boolean;
  /** Its letters stay as large as those of the bar in which it stands. */
  inBar?: boolean;
  style?: StyleProp<ViewStyle>;
}
export function Button({
  title,
  onPress,
  kind = 'main',
  icon,
  color = kind === 'danger' ? colors.red : colors.green,
  busy,
  disabled,
  small,
  large,
  inBar,
  style,
}: ButtonProps) {
  const isFilled = kind === 'main' || kind === 'danger';
  const ink = isFilled ? colors.white : kind === 'quiet' ? colors.inkSoft : darkOf(color);
  return (
    <Tap
      label={title}
      onPress={onPress}
      disabled={disabled || busy}
      aria-busy={busy}
      style={[
        styles.pill,
        small && styles.small,
        large && styles.large,
        isFilled && [{ backgroundColor: darkOf(color) }, shadow.lip],
        kind === 'plain' && { backgroundColor: paleOf(color) },
        disabled && styles.disabled,
        style,
      ]}
    >
      {busy ? <Waiting color={ink} /> : icon && <Icon name={icon} size={small ? 18 : 22} color={ink} />}
      <Txt
        bold
        center
        inBar={inBar}
        kind={small ? 'small' : large ? 'large' : 'body'}
        color={ink}
        style={styles.title}
      >
        {title}
      </Txt>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 52,
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  small: { minHeight: touch, paddingHorizontal: space.l },
  large: { minHeight: childTouch, paddingHorizontal: space.xxl },
  disabled: { opacity: 0.45 },
  title: { flexShrink: 1 },
});
