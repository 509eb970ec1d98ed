import { Animated, Easing, Platform } from 'react-native';

/** Browsers move things on the page's own thread only. */
export const useNativeDriver = Platform.OS !== 'web';

/** Lists draw on while something moves. */
const common = { useNativeDriver, isInteraction: false };

export const glide = (value: Animated.Value, toValue: number, duration = 250, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, easing: Easing.inOut(Easing.ease), ...common });

export const spring = (value: Animated.Value, toValue: number) =>
  Animated.spring(value, { toValue, speed: 40, bounciness: 10, ...common });
