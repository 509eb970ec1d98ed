/*
 * Shows the time that is left, given in milliseconds, beside a picture. Seconds are rounded up:
 * 29,001 ms reads as 00:30 and 400 ms as 00:01, so the clock doesn't stand at zero while answers
 * are still held back.
 */
import { StyleSheet, View } from 'react-native';
import { clockText } from '../../app/dates';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';

/** Nothing can be typed for a while: a sleeping bear, and how long still. */
export const Pause = ({ left }: { left: number }) => (
  <View style={styles.row}>
    <Picture source={pictures.sleepingBear} fit="contain" style={styles.bear} />
    <Txt bold kind="huge" color={colors.greenDark} style={styles.time}>
      {clockText(Math.ceil(left / 1000))}
    </Txt>
  </View>
);
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.l,
  },
  bear: { width: 130, height: 100 },
  time: { minWidth: 110, textAlign: 'center' },
});
