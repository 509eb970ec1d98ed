/*
 * Wraps a touchable in a scale that springs to `give` when the finger goes down and back to 1 when
 * it leaves. Sound and spring come before the caller's own press-in handler, while the press
 * itself passes through `useGoingOn`. The scale replaces a transform given in `style`, and the
 * remaining props come last, so a caller can override the role.
 */
import { type ReactNode, useRef } from 'react';
import { Animated, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { heardAs } from '../platform/page';
import { useGoingOn } from './goingOn';
import { spring } from './motion';
import { useTapSound } from './TapSound';
import { Touchable } from './Touchable';

export interface TapProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** How far it gives way under the finger. */
  give?: number;
  children?: ReactNode;
}
/** Anything that can be tapped: it gives way at once and springs back. */
export function Tap({
  label,
  style,
  give = 0.95,
  disabled,
  onPress,
  onPressIn,
  onPressOut,
  ...props
}: TapProps) {
  const scale = useRef(new Animated.Value(1)).current;
  const sound = useTapSound();
  return (
    <AnimatedTouchable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...heardAs(label)}
      disabled={disabled}
      onPress={useGoingOn(onPress)}
      style={[style, { transform: [{ scale }] }]}
      onPressIn={(event) => {
        sound();
        spring(scale, give).start();
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        spring(scale, 1).start();
        onPressOut?.(event);
      }}
      {...props}
    />
  );
}
/**
 * Made once, outside the component: a new type at each render would mount the view afresh.
 */
const AnimatedTouchable = Animated.createAnimatedComponent(Touchable);
