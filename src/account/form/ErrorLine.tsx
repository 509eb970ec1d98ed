import { StyleSheet } from 'react-native';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/** What went wrong, under the fields it is about. */
export const ErrorLine = ({ text }: { text: string }) =>
  text.trim() ? (
    <Txt center kind="small" color={colors.red} accessibilityLiveRegion="polite" style={styles.line}>
      {text}
    </Txt>
  ) : null;

const styles = StyleSheet.create({
  line: {
    alignSelf: 'stretch',
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.redPale,
  },
});
