/*
 * Draws an article as a card with its picture, an optional description over it, and a numbered
 * title. The grid function works out the size of such a card before any is drawn, from the same
 * constants that the styles use, so the two have to change together.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleListRecord } from '../../api/records';
import type { AppState } from '../../app/state';
import { isPhoneUpright } from '../../courses/gridOf';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';

const GAP = 6;
const RATIO = 16 / 11;
/**
 * A fixed height, enough for the grid to know a card's size without measuring its title.
 */
const TITLE = 64;

/** One card as wide as a phone that is held upright, else three side by side. */
export function articleGrid(screen: Pick<AppState, 'screenWidth' | 'isTablet' | 'orientation'>) {
  const columns = isPhoneUpright(screen) ? 1 : 3;
  const cell = Math.floor((screen.screenWidth - 2 * GAP) / columns);
  // On an upright phone 390 wide, the cell is 378. Less the margins, the picture is 366 wide and
  // 251 high; with 64 for the title and 12 for margins, that makes 327.
  const height = Math.floor((cell - 2 * GAP) / RATIO) + TITLE + 2 * GAP;
  return { columns, cell, edge: GAP, height: () => height };
}

interface Props {
  article: ArticleListRecord;
  /**
   * Put before the title, both in view and in the label that is read aloud.
   */
  number: number;
  onPress: () => void;
}
export const ArticleCard = ({ article, number, onPress }: Props) => (
  <Tap label={`${number}. ${article.title}`} give={0.97} onPress={onPress} style={styles.card}>
    <View>
      <Picture source={article.thumbnail} placeholder={pictures.logo} ratio={RATIO} />
      {article.description ? (
        <View style={styles.band}>
          <Txt kind="small" lines={2} center color={colors.white}>
            {article.description}
          </Txt>
        </View>
      ) : null}
    </View>
    <View style={styles.title}>
      <Txt bold center lines={2}>
        {number}. {article.title}
      </Txt>
    </View>
  </Tap>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: GAP,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.soft,
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: space.m,
    paddingVertical: 6,
    // White words can be read on it whatever the picture.
    backgroundColor: 'rgba(24, 24, 32, 0.62)',
  },
  title: { height: TITLE, paddingHorizontal: space.m, alignItems: 'center', justifyContent: 'center' },
});
