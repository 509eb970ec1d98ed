/*
 * Draws a small pill with the current choice and an arrow down, and calls onPress when it is
 * tapped. The label is both the visible text and what the tap area is called.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';

/** Says above a screen what has been chosen, and leads to another choice. */
export function HeaderChoice({ label, onPress }: { label: string; onPress: () => void }) {
  // Only an upright phone narrows it, from at most 240 to 128; the label then shrinks to leave the
  // arrow its room.
  const isNarrow = useShape() === 'phone';
  return (
    <Tap label={label} onPress={onPress} style={[styles.button, isNarrow && styles.narrow]}>
      <View style={styles.face}>
        <Txt inBar bold kind="tiny" center color={colors.blueDark} style={styles.label}>
          {label}
        </Txt>
        <Icon name="down" size={14} color={colors.blueDark} />
      </View>
    </Tap>
  );
}

/**
 * The tap area takes its least height from touch, apart from the face's own 36.
 */
const styles = StyleSheet.create({
  button: { minHeight: touch, maxWidth: 240, justifyContent: 'center' },
  narrow: { maxWidth: 128 },
  face: {
    minHeight: 36,
    paddingHorizontal: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    borderRadius: radius.m,
    backgroundColor: colors.bluePale,
  },
  label: { flexShrink: 1 },
});
