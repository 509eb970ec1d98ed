/*
 * Sets an animal's picture beside a bold text on a pale green card, in one of two sizes that the
 * window's shape decides.
 */
import type { ImageRequireSource } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Picture } from './Picture';
import { useShape } from './shape';
import { Txt } from './Txt';
import { colors, radius, space } from './theme';

interface Props {
  friend: ImageRequireSource;
  text: string;
}
/** One of the animals says to grown-ups what a screen is for. On a low window it keeps small. */
export function FriendsWord({ friend, text }: Props) {
  // This one answer changes two things: the picture is 40 by 44 in place of 72 by 78, and `low`,
  // which comes later in the list, replaces the card's vertical padding.
  const isLow = useShape() === 'phoneAcross';
  return (
    <View style={[styles.word, isLow && styles.low]}>
      <Picture source={friend} fit="contain" style={isLow ? styles.small : styles.friend} />
      <Txt bold even style={styles.text}>
        {text}
      </Txt>
    </View>
  );
}

/**
 * `flexShrink` on the text makes a long one wrap beside the picture instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  word: {
    alignSelf: 'center',
    maxWidth: 480,
    margin: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
    paddingLeft: space.m,
    paddingRight: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.greenPale,
  },
  low: { paddingVertical: space.xs },
  friend: { width: 72, height: 78 },
  small: { width: 40, height: 44 },
  text: { flexShrink: 1 },
});
