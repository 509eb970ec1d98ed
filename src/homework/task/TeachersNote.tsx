/*
 * Sets a text in white beside a picture of fixed size, on a green box that is centred and at most
 * 720 wide. It has no state and takes no taps.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/** What a grown-up has to say to the files below it. */
export const TeachersNote = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Picture source={pictures.extras.guide} fit="contain" style={styles.teacher} />
    <Txt bold kind="large" color={colors.white} style={styles.text}>
      {text}
    </Txt>
  </View>
);
/**
 * The text may shrink, so a long one wraps beside the picture instead of pushing out of the row.
 */
const styles = StyleSheet.create({
  note: {
    alignSelf: 'center',
    maxWidth: 720,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    paddingRight: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.greenDark,
  },
  teacher: { width: 72, height: 72 },
  text: { flexShrink: 1 },
});
