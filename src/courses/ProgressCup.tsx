/*
 * Shows done/total below a cup. isSubmitted picks the icon, while isWon sets size and colours and
 * starts the bounce.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../ui/Icon';
import { bounce } from '../ui/motion';
import { Txt } from '../ui/Txt';
import { colors, radius } from '../ui/theme';
import type { SectionProgress } from './sections';

/** How much of a resource is done. The cup that is won is golden and large, and jumps for joy once. */
export function ProgressCup({ done, total, isSubmitted, isWon }: SectionProgress) {
  // Kept in state so that every drawing uses the same value; a new one would lose a bounce that is
  // under way.
  const [scale] = useState(() => new Animated.Value(1));
  // Runs on mount and when isWon changes, so new numbers alone don't make a won cup jump again.
  useEffect(() => {
    if (isWon) bounce(scale).start();
  }, [isWon, scale]);
  return (
    <View style={[styles.box, isWon && styles.won]}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon
          name={isSubmitted ? 'cupDone' : 'cup'}
          size={isWon ? 44 : 28}
          color={isWon ? colors.orange : colors.inkFaint}
        />
      </Animated.View>
      <Txt bold kind={isWon ? 'small' : 'tiny'} color={isWon ? colors.orangeDark : colors.inkSoft}>
        {`${done}/${total}`}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 48, paddingVertical: 4, alignItems: 'center' },
  won: { minWidth: 64, borderRadius: radius.m, backgroundColor: colors.orangePale },
});
