import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { childTouch, colors, radius } from '../../ui/theme';

interface Props {
  icon: IconName;
  label: string;
  isChosen?: boolean;
  disabled?: boolean;
  color: string;
  onPress: () => void;
}
/** Large enough for the finger of a child who looks at the drawing. */
export const ToolButton = ({ icon, label, isChosen, disabled, color, onPress }: Props) => (
  <Tap
    label={label}
    aria-selected={isChosen}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, isChosen && { backgroundColor: color }, disabled && styles.disabled]}
  >
    <Icon name={icon} size={30} color={isChosen ? colors.white : colors.ink} />
  </Tap>
);

const styles = StyleSheet.create({
  button: {
    width: childTouch,
    height: childTouch,
    // Across the smallest phone they stand closer.
    flexShrink: 1,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
});
