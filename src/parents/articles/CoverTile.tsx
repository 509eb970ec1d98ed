import { StyleSheet } from 'react-native';
import type { ArticleMenuRecord } from '../../api/records';
import type { AppState } from '../../app/state';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { colors, radius, shadow } from '../../ui/theme';

const GAP = 8;

/** Covers lie one below the other, or in pairs on a screen that is held across. One always shows whole. */
export function coverGrid({
  screenWidth,
  safeScreenHeight,
  orientation,
}: Pick<AppState, 'screenWidth' | 'safeScreenHeight' | 'orientation'>) {
  const columns = orientation === 'portrait' ? 1 : 2;
  const cell = Math.floor((screenWidth - 2 * GAP) / columns);
  const height = Math.min(Math.floor((cell - 2 * GAP) * 0.75) + 2 * GAP, safeScreenHeight);
  return { columns, cell, edge: GAP, height: () => height };
}

interface Props {
  menu: ArticleMenuRecord;
  onPress: () => void;
}
/** Its name stands on the picture. */
export const CoverTile = ({ menu: { name, cover }, onPress }: Props) => (
  <Tap label={name} give={0.98} onPress={onPress} style={styles.tile}>
    <Picture source={cover} placeholder={pictures.logo} style={styles.cover} />
  </Tap>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    margin: GAP,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.soft,
  },
  cover: { flex: 1 },
});
