/*
 * Draws an article's icon inside two rings of one colour, a dashed one around a solid one, in the
 * middle of its cell. The colour follows from the place in the list and the rings from the size of
 * the cell.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleListRecord } from '../../api/records';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { radius } from '../../ui/theme';

const COLORS = ['#41a8bf', '#d16f6f', '#42c280', '#9471d1'];

interface Props {
  article: ArticleListRecord;
  /**
   * Counted from 0. The colours start over after the fourth, so place 5 has the same one as place
   * 1.
   */
  place: number;
  size: number;
}
export function ReadBadge({ article, place, size }: Props) {
  const borderColor = COLORS[place % COLORS.length];
  // At size 100 the rings are 88 and 76 wide. Half the difference is 6, and the dashed border
  // takes 2 of it, so a gap of 4 stays between them.
  const outer = size * 0.88;
  const inner = size * 0.76;
  return (
    <View style={styles.cell}>
      <View style={[styles.ring, styles.dashed, { borderColor, width: outer, height: outer }]}>
        <View style={[styles.ring, { borderColor, width: inner, height: inner }]}>
          <Picture
            source={article.ceo_icon}
            placeholder={pictures.logo}
            label={article.title}
            style={styles.picture}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ring: {
    borderWidth: 3,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  dashed: { borderWidth: 2, borderStyle: 'dashed' },
  picture: { width: '100%', height: '100%' },
});
