import { StyleSheet, View } from 'react-native';
import type { CourseItemRecord } from '../../api/records';
import { Icon, type IconName } from '../../ui/Icon';
import { colors, space } from '../../ui/theme';

/** Most others are films. */
const KINDS: Record<string, IconName> = {
  html5_game: 'game',
  mc: 'question',
  song_zh: 'music',
  song_cn: 'music',
  song_english: 'music',
  document: 'document',
};
interface Props {
  row: CourseItemRecord;
  /** A child can't open it alone. */
  needsParents?: boolean;
}
/** Tells those who can't read its name what waits behind a card. */
export const KindSign = ({ row, needsParents = false }: Props) => (
  <View style={styles.sign}>
    <Icon
      name={needsParents ? 'parents' : (KINDS[row.res_type ?? ''] ?? 'play')}
      size={30}
      color={colors.greenDark}
    />
  </View>
);
const styles = StyleSheet.create({
  sign: {
    position: 'absolute',
    top: space.s,
    left: space.s,
    padding: 7,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
});
