/*
 * Flies one star from one spot to another on a single animated value that runs from 0 to 1. Place,
 * turn and size are all read off that value, and `onLanded` is called once the flight has run to
 * its end.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Icon } from './Icon';
import { glide } from './motion';
import { colors } from './theme';

const SIZE = 24;
/** How far it rises over the straight way. */
const RISE = 90;
/**
 * Between these moments the way is straight, so the bow consists of four pieces. With both spots
 * at the same height the star is 67.5 points up at 0.25 and the full 90 at 0.5.
 */
const MOMENTS = [0, 0.25, 0.5, 0.75, 1];

interface Spot {
  x: number;
  y: number;
}
export interface Flight {
  from: Spot;
  to: Spot;
  onLanded: () => void;
}
const TIME = 700;

/** A star that flies once in a bow over whatever lies there. */
export function FlyingStar({ from, to, onLanded }: Flight) {
  const time = useRef(new Animated.Value(0)).current;
  const landed = useRef(onLanded);
  // Renewed at each render, so that a new callback is used without starting the flight again.
  landed.current = onLanded;
  useEffect(() => {
    const flight = glide(time, 1, TIME);
    // A flight stopped by unmounting ends with `finished` false and reports no landing.
    flight.start(({ finished }) => finished && landed.current());
    return () => flight.stop();
  }, [time]);
  const along = (placeAt: (moment: number) => number) =>
    time.interpolate({ inputRange: MOMENTS, outputRange: MOMENTS.map(placeAt) });
  const transform = [
    { translateX: along((moment) => from.x + (to.x - from.x) * moment - SIZE / 2) },
    {
      translateY: along(
        (moment) => from.y + (to.y - from.y) * moment - 4 * RISE * moment * (1 - moment) - SIZE / 2,
      ),
    },
    { rotate: time.interpolate({ inputRange: [0, 1], outputRange: ['-360deg', '0deg'] }) },
    { scale: along((moment) => 3 - 2 * moment) },
  ];
  return (
    <Animated.View style={[styles.star, { transform }]}>
      <Icon name="star" size={SIZE} color={colors.star} />
    </Animated.View>
  );
}
const styles = StyleSheet.create({ star: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none' } });
