import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useCalm, useNativeDriver } from '../../ui/motion';

const SWINGS = [-5, 5, -5, 5, -5, 5, -5, 5, -5, 5, -5];

/** How far a dialog has swung to the side, in points: it shakes its head at each mistake. */
export function useShake(mistakes: number): Animated.Value {
  const [offset] = useState(() => new Animated.Value(0));
  const isCalm = useCalm();
  useEffect(() => {
    if (!mistakes || isCalm) return;
    const swing = (toValue: number, duration: number) =>
      Animated.timing(offset, { toValue, duration, easing: Easing.linear, useNativeDriver });
    Animated.sequence([...SWINGS.map((to) => swing(to, 50)), swing(0, 25)]).start();
  }, [mistakes]);
  return offset;
}
