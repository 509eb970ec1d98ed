import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '../../ui/motion';

/** How far the dialog on screen has swung to the side, in points. */
export const shakeOffset = new Animated.Value(0);
const SWINGS = [-5, 5, -5, 5, -5, 5, -5, 5, -5, 5, -5];

const swing = (toValue: number, duration: number) =>
  Animated.timing(shakeOffset, { toValue, duration, easing: Easing.linear, useNativeDriver });

export const shake = (): void =>
  Animated.sequence([...SWINGS.map((to) => swing(to, 50)), swing(0, 25)]).start();
