import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { heardAs } from '../platform/page';
import { useGoingOn } from './goingOn';
import type { TapProps } from './Tap';
import { Touchable } from './Touchable';

/** Moved by the browser itself, so that it gives way even while the page is busy. */
export const Tap = ({ label, style, give = 0.95, accessibilityState: is = {}, ...given }: TapProps) => {
  const props = { ...given, onPress: useGoingOn(given.onPress) };
  const { accessibilityRole: kind = 'button', 'aria-selected': isChosen = is.selected } = props;
  const isButton = kind === 'button' || kind === 'imagebutton';
  return (
    <Touchable
      accessibilityLabel={label}
      {...heardAs(label)}
      aria-checked={is.checked}
      aria-expanded={is.expanded}
      style={({ pressed }) => [styles.springy, style, pressed && { transform: [{ scale: give }] }]}
      {...(!isButton && onSpace(props))}
      {...props}
      // Browsers know these by other names: only tabs and options are selected, buttons are pressed.
      accessibilityRole={isButton ? 'button' : kind}
      aria-selected={isButton ? undefined : isChosen}
      {...{ 'aria-pressed': isButton ? isChosen : undefined }}
    />
  );
};

/** The space bar presses tabs and boxes to tick too; for buttons it does so by itself. */
const onSpace = ({ onPress, disabled }: TapProps): object => ({
  onKeyDown(event: GestureResponderEvent & { key?: string }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!disabled) onPress?.(event);
  },
});

const styles = StyleSheet.create({
  springy: {
    transitionProperty: 'transform',
    transitionDuration: '180ms',
    transitionTimingFunction: 'cubic-bezier(0.3, 1.8, 0.6, 1)',
  } as object,
});
