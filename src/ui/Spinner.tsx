/*
 * Draws a row of four dots and makes them hop for as long as the component is mounted. One
 * animated value runs evenly from 0 to 1 in 1100 ms; each dot reads its own stretch of it, so they
 * keep in step without timers of their own. The effect starts the loop on mount and its cleanup
 * stops it.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { waitWord } from './closeWord';
import { repeat, useNativeDriver } from './motion';
import { useStore } from './store';
import { colors } from './theme';

/** Four fruits that hop one after the other. */
export function Spinner({ size = 45, color = colors.green }: { size?: number; color?: string }) {
  const time = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const loop = repeat(
      // No interaction: lists wait for those to end before they draw on.
      Animated.timing(time, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [time]);

  const dot = size / 5;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={useStore(waitWord)}
      style={[styles.row, { width: size, height: size }]}
    >
      {[0, 1, 2, 3].map((place) => {
        // The last dot starts at 0.42, peaks at 0.57 and lands at 0.72. A later start must stay
        // below 0.7, or the input range would no longer rise towards 1.
        const start = place * 0.14;
        const translateY = time.interpolate({
          inputRange: [0, start, start + 0.15, start + 0.3, 1],
          outputRange: [0, 0, -size / 3, 0, 0],
        });
        return (
          <Animated.View
            key={place}
            style={{
              width: dot,
              height: dot,
              borderRadius: dot,
              backgroundColor: color,
              transform: [{ translateY }],
            }}
          />
        );
      })}
    </View>
  );
}
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
