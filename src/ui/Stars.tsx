/*
 * Throws ten stars outwards in a ring, once, and lets them fade. A single animated value drives
 * them all: each star turns it into its own shift and opacity by its place in the ring. The flight
 * starts on mount, and again if the delay or the calm setting changes.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { useCalm, useNativeDriver } from './motion';

const COLORS = ['#ffb800', '#ff6c6c', '#3a9ce8', '#6ccc5e', '#a372f0'];
const COUNT = 10;

interface Props {
  /** How far they fly. */
  reach?: number;
  delay?: number;
}
/** Little stars that fly out once from the middle of what they are put into. */
export function Stars({ reach = 90, delay = 0 }: Props) {
  const flight = useRef(new Animated.Value(0)).current;
  const isCalm = useCalm();
  useEffect(() => {
    if (isCalm) return;
    // Where calm holds from the start, the value stays at 0, at which the stars are fully
    // transparent.
    const fly = Animated.timing(flight, {
      toValue: 1,
      duration: 900,
      delay,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    fly.start();
    return () => fly.stop();
  }, [flight, delay, isCalm]);

  const during = (outputRange: number[]) => flight.interpolate({ inputRange: [0, 0.1, 0.6, 1], outputRange });
  return (
    <View style={styles.middle}>
      {Array.from({ length: COUNT }, (_, star) => {
        const angle = (2 * Math.PI * star) / COUNT;
        // Odd stars fly the whole reach, even ones 65% of it: 90 and 58.5 by default.
        const far = reach * (star % 2 ? 1 : 0.65);
        // Most of the way is done early: of 90 points, 27 at a tenth of the progress and 81 at
        // 0.6, after which the star fades.
        const along = (distance: number) => during([0, distance * 0.3, distance * 0.9, distance]);
        return (
          <Animated.View
            key={angle}
            style={[
              styles.star,
              {
                opacity: during([0, 1, 1, 0]),
                transform: [
                  { translateX: along(far * Math.cos(angle)) },
                  { translateY: along(far * Math.sin(angle)) },
                ],
              },
            ]}
          >
            <Icon name="star" size={star % 2 ? 18 : 26} color={COLORS[star % COLORS.length]} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  star: { position: 'absolute' },
});
