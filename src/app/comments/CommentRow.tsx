/*
 * Draws one comment as a row: a round picture on the left, and beside it the name, the time and
 * the text, which take the remaining width.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/**
 * The limit handed to `Txt` as `lines`, so that one long comment can't fill the whole list.
 */
const LONGEST = 20;

interface Props {
  picture?: string | null;
  name?: string;
  time?: string;
  text?: string;
}
/** Who has said what, and when. */
export const CommentRow = ({ picture, name, time, text }: Props) => (
  <View style={styles.row}>
    <Picture source={picture || pictures.noAvatar} placeholder={pictures.noAvatar} style={styles.face} />
    <View style={styles.words}>
      <Txt bold>{name}</Txt>
      <Txt kind="tiny" color={colors.inkSoft}>
        {time}
      </Txt>
      <Txt lines={LONGEST}>{text}</Txt>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, paddingVertical: space.xs },
  face: { width: 44, height: 44, borderRadius: radius.round, backgroundColor: colors.white },
  words: { flex: 1 },
});
