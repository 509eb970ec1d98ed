import { StyleSheet } from 'react-native';
import { timeFormatter } from '../../app/dates';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';

/** Hours show where the whole lasts that long: 09:05, 01:10:00. */
export const clockOf = (seconds: number, whole: number): string =>
  whole >= 3600 ? timeFormatter(seconds) : timeFormatter(seconds).slice(-5);

/** For the eye: it keeps its width while the seconds run. */
export const TimeText = ({ seconds, whole }: { seconds: number; whole: number }) => (
  <Txt
    aria-hidden
    bold
    center
    kind={whole >= 3600 ? 'tiny' : 'small'}
    lines={1}
    color={colors.white}
    style={[styles.time, whole >= 3600 && styles.long]}
  >
    {clockOf(seconds, whole)}
  </Txt>
);

const styles = StyleSheet.create({
  time: { minWidth: 42, fontVariant: ['tabular-nums'] },
  long: { minWidth: 52 },
});
