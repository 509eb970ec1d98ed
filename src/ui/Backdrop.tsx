import { Animated, StyleSheet } from 'react-native';
import { besideMenu } from '../platform/focus';
import { closeWord } from './closeWord';
import { useStore } from './store';
import { Touchable } from './Touchable';
import { veil } from './theme';

interface Props {
  onPress: () => void;
  onPressIn?: () => void;
  /** How much of it is there while the menu comes and goes. */
  opacity?: Animated.Value;
}
/** Lies between a menu and what is below it; a tap closes the menu. */
export const Backdrop = ({ opacity, ...taps }: Props) => (
  <AnimatedTouchable
    accessibilityRole="button"
    accessibilityLabel={useStore(closeWord)}
    {...besideMenu}
    {...taps}
    style={[StyleSheet.absoluteFill, { backgroundColor: veil, opacity }]}
  />
);
const AnimatedTouchable = Animated.createAnimatedComponent(Touchable);
