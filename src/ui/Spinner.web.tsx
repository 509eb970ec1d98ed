/*
 * Draws the row of four dots with CSS keyframes alone, so no state, effect or script runs while
 * they move. They share one animation and differ only in their delay: 0, 0.15, 0.3 and 0.45
 * seconds.
 */
import { StyleSheet, View } from 'react-native';
import { waitWord } from './closeWord';
import { useStore } from './store';
import { colors } from './theme';

/** Four fruits that hop one after the other, moved by the browser itself. */
export const Spinner = ({ size = 45, color = colors.green }: { size?: number; color?: string }) => (
  <View
    accessibilityRole="progressbar"
    accessibilityLabel={useStore(waitWord)}
    style={[styles.row, { width: size, height: size }]}
  >
    {[0, 1, 2, 3].map((place) => (
      <View
        key={place}
        style={[
          styles.fruit,
          {
            width: size / 5,
            height: size / 5,
            backgroundColor: color,
            animationDelay: `${place * 0.15}s`,
          } as object,
        ]}
      />
    ))}
  </View>
);
/**
 * A hop fills the first 30% of a round, 0.33 of 1.1 seconds. The percentage counts from the dot's
 * own height: at size 45 a dot of 9 rises 14.85.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fruit: {
    borderRadius: 99,
    animationDuration: '1.1s',
    animationIterationCount: 'infinite',
    animationKeyframes: { '0%, 30%, 100%': { transform: 'none' }, '15%': { transform: 'translateY(-165%)' } },
  } as object,
});
