import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';
import { createStore, useStore } from './store';

/** Browsers move things on the page's own thread only. */
export const useNativeDriver = Platform.OS !== 'web';

/** Whoever asks the system for less motion sees things change at once, and nothing dance. */
const calm = createStore(false);
AccessibilityInfo.isReduceMotionEnabled().then(calm.set, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', calm.set);
export const isCalm = calm.get;
export const useCalm = (): boolean => useStore(calm);

/** Lists draw on while something moves. */
const common = { useNativeDriver, isInteraction: false };

export const glide = (value: Animated.Value, toValue: number, duration = 250, delay = 0) =>
  Animated.timing(value, {
    toValue,
    duration: calm.get() ? 0 : duration,
    delay,
    easing: Easing.inOut(Easing.ease),
    ...common,
  });

export const spring = (value: Animated.Value, toValue: number) =>
  calm.get()
    ? glide(value, toValue)
    : Animated.spring(value, { toValue, speed: 40, bounciness: 10, ...common });

/** Up and back once, for something to be glad about. */
export const bounce = (scale: Animated.Value) =>
  Animated.sequence([glide(scale, calm.get() ? 1 : 1.35, 180, 300), spring(scale, 1)]);

/**
 * Where a view rests that the native driver moves at other times. From then on phones heed no plain style on it: only
 * another value of the driver's own.
 */
const resting = (value: number) => new Animated.Value(value, { useNativeDriver });
export const opaque = resting(1);
/** In browsers a transform that has gone is gone, and one that stays would hold what is fixed to the window. */
export const inPlace = useNativeDriver && { transform: [{ translateX: resting(0) }] };

/** Over and over for as long as it is seen; whoever asks for less motion sees it at rest. */
export function repeat(
  round: Animated.CompositeAnimation,
): Pick<Animated.CompositeAnimation, 'start' | 'stop'> {
  const rounds = Animated.loop(round);
  return { start: () => !calm.get() && rounds.start(), stop: rounds.stop };
}
