import { StyleSheet } from 'react-native';
import { Txt } from './Txt';
import { colors, radius, space } from './theme';

/** What lies behind a veil still shows: a title over it has a ground of its own. */
export const VeilTitle = ({ text }: { text: string }) => (
  <Txt bold center kind="title" accessibilityRole="header" style={styles.title}>
    {text}
  </Txt>
);
const styles = StyleSheet.create({
  title: {
    alignSelf: 'center',
    marginHorizontal: space.m,
    paddingVertical: space.s,
    paddingHorizontal: space.xl,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
