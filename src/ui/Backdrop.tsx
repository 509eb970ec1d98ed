import { Animated, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { inReach } from './Cover';
import { closeWord } from './closeWord';
import { useStore } from './store';

interface Props {
  onPress: () => void;
  onPressIn?: () => void;
  style?: Animated.WithAnimatedObject<ViewStyle>;
}
/** Lies between a menu and what is below it; a tap closes the menu. */
export const Backdrop = ({ style, ...taps }: Props) => (
  <AnimatedPressable
    accessibilityRole="button"
    accessibilityLabel={useStore(closeWord)}
    {...inReach}
    {...taps}
    style={[StyleSheet.absoluteFill, style]}
  />
);
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
