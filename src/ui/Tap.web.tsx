import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import type { TapProps } from './Tap';

/** Moved by the browser itself, so that it gives way even while the page is busy. */
export const Tap = ({ label, style, give = 0.95, accessibilityState: is = {}, ...props }: TapProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    // Browsers know these by other names: only tabs and options are selected, buttons are pressed.
    {...(props.accessibilityRole ? { 'aria-selected': is.selected } : { 'aria-pressed': is.selected })}
    aria-checked={is.checked}
    aria-expanded={is.expanded}
    style={({ pressed }) => [styles.springy, style, pressed && { transform: [{ scale: give }] }]}
    {...onSpace(props)}
    {...props}
  />
);

/** The space bar presses tabs and boxes to tick too; for buttons it does so by itself. */
function onSpace({ accessibilityRole = 'button', onPress, disabled }: TapProps): object {
  if (accessibilityRole === 'button') return {};
  return {
    onKeyDown(event: GestureResponderEvent & { key?: string }) {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!disabled) onPress?.(event);
    },
  };
}

const styles = StyleSheet.create({
  springy: {
    transitionProperty: 'transform',
    transitionDuration: '180ms',
    transitionTimingFunction: 'cubic-bezier(0.3, 1.8, 0.6, 1)',
  } as object,
});
