/*
 * Builds CSS keyframes from the poses once, when the module loads, with one style for each dance.
 * A view then adds just its own duration and delay, or none of it when calm is asked for.
 */
import { StyleSheet, View } from 'react-native';
import type { DanceProps } from './Dance';
import { type DanceName, danceNames, moments, poseOf } from './dances';
import { useCalm } from './motion';

const keyframes = (name: DanceName) =>
  Object.fromEntries(
    moments.map((moment) => {
      const { x, y, turn, scale, opacity } = poseOf(name, moment);
      const transform = `translate(${x}px, ${y}px) rotate(${turn}deg) scale(${scale})`;
      return [`${moment * 100}%`, { opacity, transform }];
    }),
  );
const styles = StyleSheet.create(
  Object.fromEntries(
    danceNames.map((name) => [
      name,
      {
        animationKeyframes: keyframes(name),
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
      } as object,
    ]),
  ),
);

/** The browser itself keeps it moving. */
export function Dance({ name, seconds, ahead = 0, style, children }: DanceProps) {
  const isCalm = useCalm();
  // A negative delay starts the round part of the way in: 0.25 ahead in 8 seconds gives -2s.
  const time = { animationDuration: `${seconds}s`, animationDelay: `${-ahead * seconds}s` } as object;
  return <View style={[style, !isCalm && [styles[name], time]]}>{children}</View>;
}
