import { Animated, Easing } from 'react-native';
import { repeat, useNativeDriver } from '../../ui/motion';

interface Swing {
  from: number;
  to: number;
  ms: number;
  /** Rest between there and back, and before it begins again. */
  rest?: number;
}
/** What moves in the night sky while a child waits for a parent. */
const SWINGS = {
  starAnimation1: { from: 1, to: 0, ms: 500, rest: 500 },
  starAnimation2: { from: 0, to: 1, ms: 700, rest: 700 },
  starAnimation3: { from: 0.5, to: 1, ms: 600, rest: 600 },
  spaceshipAnimation1: { from: -25, to: 25, ms: 2500 },
  spaceshipAnimation2: { from: -15, to: 15, ms: 3500 },
} satisfies Record<string, Swing>;
type LockerMotion = Record<keyof typeof SWINGS, Animated.Value>;

const move = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, easing: Easing.inOut(Easing.ease), useNativeDriver });

/** Runs for as long as the sky is seen. */
export function startLockerMotion(): { values: LockerMotion; stop: () => void } {
  const names = Object.keys(SWINGS) as (keyof typeof SWINGS)[];
  const values = Object.fromEntries(
    names.map((name) => [name, new Animated.Value(SWINGS[name].from)]),
  ) as LockerMotion;
  const loops = names.map((name) => {
    const { from, to, ms, rest = 0 }: Swing = SWINGS[name];
    const steps = [move(values[name], to, ms), move(values[name], from, ms, rest), Animated.delay(rest)];
    return repeat(Animated.sequence(steps));
  });
  for (const loop of loops) loop.start();
  return {
    values,
    stop: () => {
      for (const loop of loops) loop.stop();
    },
  };
}
