/*
 * Shows a time, already formatted by the caller, as a white label on a rounded ground.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

interface TimeBadgeProps {
  time: string;
  /**
   * Half-transparent black unless given, so that the picture shines through; the countdown of a
   * running film passes red instead.
   */
  color?: string;
}
/** At the upper edge of what is filmed or played. */
export const TimeBadge = ({ time, color = 'rgba(0,0,0,0.5)' }: TimeBadgeProps) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Txt bold kind="large" color={colors.white}>
      {time}
    </Txt>
  </View>
);
/**
 * Placed absolutely, so it takes no room from the picture.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: space.l,
    alignSelf: 'center',
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
    borderRadius: radius.round,
  },
});
