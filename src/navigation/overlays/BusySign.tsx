/*
 * Draws one animation, picked at random from a table of signs. A sign names its spots in fractions
 * of the whole and the moves they make; placed turns the fractions into points, and dance turns
 * the moves into animated styles. One value that runs from 0 to 1 drives all spots, and the lag of
 * each spot shifts its phase, so they can't drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { waitWord } from '../../ui/closeWord';
import { repeat, useNativeDriver } from '../../ui/motion';
import { useStore } from '../../ui/store';

/** Place and size as parts of the sign's own size; `late` is the part of a round by which it lags behind. */
interface Spot {
  x: number;
  y: number;
  size: number;
  late: number;
}
interface Sign {
  spots: Spot[];
  /** What each spot does, one after the other. */
  beat: ('grow' | 'stretch' | 'fade' | 'flip')[];
  turns?: boolean;
  isSquare?: boolean;
}

const inRow = (count: number, size: number): Spot[] =>
  Array.from({ length: count }, (_, place) => {
    // The lags cover less than half a round: five spots get 0, 0.1, 0.2, 0.3 and 0.4, and the wave
    // runs from left to right.
    const late = place / (count * 2);
    return { x: (place + 0.5) / count, y: 0.5, size, late };
  });
const inRing = (count: number, size: number): Spot[] =>
  Array.from({ length: count }, (_, place) => {
    // The ring starts at the top and goes clockwise: of 12 spots, the one at place 3 has a quarter
    // turn, so it sits at x 0.9, y 0.5 and lags by 0.25.
    const angle = (2 * Math.PI * place) / count;
    return { x: 0.5 + 0.4 * Math.sin(angle), y: 0.5 - 0.4 * Math.cos(angle), size, late: place / count };
  });
/**
 * The lag grows from 0 at the bottom left to 0.5 at the top right, which sends the wave across the
 * grid at a slant.
 */
const inGrid: Spot[] = [0, 1, 2].flatMap((row) =>
  [0, 1, 2].map((column) => ({
    x: (column + 0.5) / 3,
    y: (row + 0.5) / 3,
    size: 0.3,
    late: (column - row + 2) / 8,
  })),
);
const inMiddle = (late = 0): Spot => ({ x: 0.5, y: 0.5, size: 1, late });

const signs: Sign[] = [
  { spots: [inMiddle()], beat: ['flip'] },
  { spots: [inMiddle()], beat: ['grow', 'fade'] },
  { spots: [inMiddle(), inMiddle(0.5)], beat: ['grow'] },
  { spots: inRow(5, 0.16), beat: ['stretch'], isSquare: true },
  { spots: inRow(3, 0.3), beat: ['grow'] },
  { spots: inRing(2, 0.45), beat: ['grow'], turns: true },
  { spots: inRing(2, 0.35), beat: ['grow'], turns: true, isSquare: true },
  { spots: inRing(12, 0.18), beat: ['grow'] },
  { spots: inRing(12, 0.18), beat: ['fade'] },
  { spots: inRing(8, 0.24), beat: ['grow', 'fade'] },
  { spots: inGrid, beat: ['grow'], isSquare: true },
];

/**
 * The list must have an entry: for an empty one the index is 0 and the result undefined, whatever
 * the type says.
 */
export const oneOf = <T,>(choice: readonly T[]): T => choice[Math.floor(Math.random() * choice.length)];

/** One of many small dances, so that a wait is not always the same. */
export function BusySign({ size, color }: { size: number; color: string }) {
  const [sign] = useState(() => oneOf(signs));
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear, because the cosine in dance already shapes the moves, and a turning sign would slow
    // down at the seam of each round with any other easing.
    const rounds = repeat(
      Animated.timing(time, { toValue: 1, duration: 1200, easing: Easing.linear, useNativeDriver }),
    );
    rounds.start();
    return () => rounds.stop();
  }, [time]);

  const rotate = time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel={useStore(waitWord)}
      style={[{ width: size, height: size }, sign.turns && { transform: [{ rotate }] }]}
    >
      {sign.spots.map((spot) => (
        <View key={`${spot.x} ${spot.y} ${spot.late}`} style={[styles.spot, placed(spot, size)]}>
          <Animated.View
            style={[
              styles.fill,
              { backgroundColor: color, borderRadius: sign.isSquare ? 2 : size },
              dance(time, sign.beat, spot.late),
            ]}
          />
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * A spot's x and y are its middle, so half its size comes off: size 0.3 at x 0.5 in a whole of 46
 * gives left 16.1 and width 13.8.
 */
const placed = ({ x, y, size }: Spot, whole: number) => ({
  left: (x - size / 2) * whole,
  top: (y - size / 2) * whole,
  width: size * whole,
  height: size * whole,
});

/**
 * Interpolation runs straight between its points, so the cosine is approached by twelve short
 * pieces. Both 0 and 1 are among the steps; the curve has the same height there, and a new round
 * starts without a jump.
 */
const STEPS = Array.from({ length: 13 }, (_, step) => step / 12);
/**
 * With a lag of 0.25, grow stands at scale 0.6 when the round starts, is full at 0.25 and
 * smallest, 0.2, at 0.75.
 */
function dance(time: Animated.Value, beat: Sign['beat'], late: number) {
  /** Up and down once in a round. */
  const between = (low: number, high: number) =>
    time.interpolate({
      inputRange: STEPS,
      outputRange: STEPS.map(
        (step) => low + (high - low) * (0.5 + 0.5 * Math.cos(2 * Math.PI * (step - late))),
      ),
    });
  const flip = time.interpolate({ inputRange: [0, 0.5, 1], outputRange: ['0deg', '180deg', '360deg'] });
  const moves = {
    grow: { transform: [{ scale: between(0.2, 1) }] },
    stretch: { transform: [{ scaleY: between(1.2, 4.5) }] },
    flip: { transform: [{ perspective: 120 }, { rotateY: flip }] },
    fade: { opacity: between(0.15, 1) },
  };
  // In a list of styles a later transform replaces an earlier one, so only one move of a beat may
  // set it. The table keeps to this: grow is paired with fade alone, which sets just the opacity.
  return beat.map((move) => moves[move]);
}

const styles = StyleSheet.create({ spot: { position: 'absolute' }, fill: { flex: 1, opacity: 0.85 } });
