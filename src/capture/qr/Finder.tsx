/*
 * Draws a square frame in the middle of the window, with a bar of light that glides down and up in
 * it until the component unmounts. One animated value running between 0 and 1 drives the bar, and
 * the frame's size turns it into a distance. A resize therefore changes the path without
 * restarting the animation.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { repeat, useNativeDriver } from '../../ui/motion';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';

/**
 * Each corner is a box with borders on its two outer sides only.
 */
const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 8, borderLeftWidth: 8, borderTopLeftRadius: 28 },
  { top: 0, right: 0, borderTopWidth: 8, borderRightWidth: 8, borderTopRightRadius: 28 },
  { bottom: 0, left: 0, borderBottomWidth: 8, borderLeftWidth: 8, borderBottomLeftRadius: 28 },
  { bottom: 0, right: 0, borderBottomWidth: 8, borderRightWidth: 8, borderBottomRightRadius: 28 },
];

/** Shows where to hold the code: four corners, and a light that looks for it. */
export function Finder({ label }: { label: string }) {
  const { width, height } = useWindow();
  // The smallest limit wins: a window of 390 by 844 gives 273, since 464 and 420 are larger.
  const size = Math.min(width * 0.7, height * 0.55, 420);
  const time = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(time, {
        toValue,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver,
        isInteraction: false,
      });
    // Down and up take 1.6 seconds each. As the loop has no end, it isn't counted as an
    // interaction, or work waiting for interactions to finish would be held up.
    const search = repeat(Animated.sequence([move(1), move(0)]));
    search.start();
    return () => search.stop();
  }, [time]);
  // With a size of 273 the bar's top runs from 16 to 253; being 4 high, it stays 16 from either
  // edge.
  const translateY = time.interpolate({ inputRange: [0, 1], outputRange: [16, size - 20] });
  return (
    <View style={styles.area}>
      <View style={{ width: size, height: size }}>
        {CORNERS.map((corner) => (
          <View key={JSON.stringify(corner)} style={[styles.corner, corner]} />
        ))}
        <Animated.View style={[styles.light, { transform: [{ translateY }] }]} />
      </View>
      <View style={styles.label}>
        <Txt accessibilityRole="header" bold center color={colors.white}>
          {label}
        </Txt>
      </View>
    </View>
  );
}

/**
 * The area covers its parent but takes no touches, so whatever lies beneath still gets them.
 */
const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    pointerEvents: 'none',
  },
  corner: { position: 'absolute', width: 60, height: 60, borderColor: '#ffcb30' },
  light: { height: 4, marginHorizontal: 18, borderRadius: 2, backgroundColor: '#ffcb30', opacity: 0.8 },
  label: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.round,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
