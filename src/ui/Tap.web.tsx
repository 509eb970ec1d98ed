import { Pressable, StyleSheet } from 'react-native';
import type { TapProps } from './Tap';
import { useTapSound } from './TapSound';

/** Moved by the browser itself, so that it gives way even while the page is busy. */
export function Tap({
  label,
  style,
  give = 0.95,
  accessibilityState: is = {},
  onPressIn,
  ...props
}: TapProps) {
  const sound = useTapSound();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      // Browsers know these by other names.
      aria-selected={is.selected}
      aria-checked={is.checked}
      aria-expanded={is.expanded}
      style={({ pressed }) => [styles.springy, style, pressed && { transform: [{ scale: give }] }]}
      onPressIn={(event) => {
        sound();
        onPressIn?.(event);
      }}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  springy: {
    transitionProperty: 'transform',
    transitionDuration: '180ms',
    transitionTimingFunction: 'cubic-bezier(0.3, 1.8, 0.6, 1)',
  } as object,
});
