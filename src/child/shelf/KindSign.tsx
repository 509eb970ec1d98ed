import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CourseItemRecord } from '../../api/records';
import { Icon, type IconName } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { colors, radius } from '../../ui/theme';
import { childPictures, type Obstacle, obstacles } from '../pictures';

/** Most others are films. */
const KINDS: Record<string, IconName> = {
  html5_game: 'game',
  mc: 'question',
  song_zh: 'music',
  song_cn: 'music',
  song_english: 'music',
  document: 'document',
};
export const SIGN = 44;
/** Beside a name that needs all the room that there is. */
export const SMALL_SIGN = 34;

interface Props {
  row: CourseItemRecord;
  /** Why a child can't play it. */
  obstacle?: Obstacle;
  size?: number;
  style?: StyleProp<ViewStyle>;
}
/** Tells those who can't read its name what waits behind a card. */
export function KindSign({ row, obstacle, size = SIGN, style }: Props) {
  const picture = obstacle ? obstacles[obstacle] : row.type === 'COURSE' && childPictures.folder;
  return (
    <View style={[styles.sign, { width: size, height: size }, !picture && styles.disc, style]}>
      {picture ? (
        <Picture source={picture} fit="contain" />
      ) : (
        <Icon name={KINDS[row.res_type ?? ''] ?? 'play'} size={size * 0.6} color={colors.white} />
      )}
    </View>
  );
}
const styles = StyleSheet.create({
  sign: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: radius.round,
    backgroundColor: colors.greenDark,
  },
});
