import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useCalm, useNativeDriver } from './motion';

type Steps = (...steps: number[]) => Animated.AnimatedInterpolation<number>;
type Turns = (...steps: number[]) => Animated.AnimatedInterpolation<string>;

/** Each begins and ends where the thing stands. */
const MOVES = {
  /** For joy. */
  jump: (to: Steps) => [{ translateY: to(0, -30, 0, -20, 0, -8, 0) }],
  /** A head that says "nearly". */
  sway: (_to: Steps, turn: Turns) => [{ rotate: turn(0, -9, 7, -4, 0) }],
  shake: (to: Steps) => [{ translateX: to(0, -9, 8, -6, 4, 0) }],
  pop: (to: Steps) => [{ scale: to(1, 1.12, 0.97, 1.04, 1) }],
} satisfies Record<string, (to: Steps, turn: Turns) => object[]>;
export type Move = keyof typeof MOVES;

interface Props {
  /** Plays once each time it changes. */
  does?: Move;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** Something that answers with a short movement. */
export function Gesture({ does, style, children }: Props) {
  const time = useRef(new Animated.Value(0)).current;
  const isCalm = useCalm();
  useEffect(() => {
    time.setValue(0);
    if (!does || isCalm) return;
    const move = Animated.timing(time, {
      toValue: 1,
      duration: does === 'jump' ? 1100 : 600,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    });
    move.start();
    return () => move.stop();
  }, [does, time, isCalm]);

  const through = <Value extends number | string>(steps: Value[]) =>
    time.interpolate({
      inputRange: steps.map((_, step) => step / (steps.length - 1)),
      outputRange: steps as number[],
      easing: Easing.inOut(Easing.quad),
    });
  const transform =
    does &&
    MOVES[does](
      (...steps) => through(steps),
      (...steps) => through(steps.map((step) => `${step}deg`)) as Animated.AnimatedInterpolation<string>,
    );
  return <Animated.View style={[style, transform && { transform }]}>{children}</Animated.View>;
}
