/*
 * Shows an article's picture, title and date. Upright, they stand one below the other; on a phone
 * or tablet held across, the picture and the words share a row.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/**
 * The length of a date written as year-month-day; cutting there drops the time of day that may
 * follow it.
 */
const DATE = 10;

interface Props {
  title: string;
  picture?: string | null;
  /**
   * Without a time, null or empty, the whole row with the calendar is left out.
   */
  time?: string | null;
}
/** The picture over the title; held across, beside it, as over the two pages of a magazine. */
export function ArticleHead({ title, picture, time }: Props) {
  const shape = useShape();
  const isAcross = shape === 'phoneAcross' || shape === 'tabletAcross';
  return (
    <View style={[styles.head, isAcross && styles.across]}>
      <View style={isAcross && styles.side}>
        <Picture source={picture} placeholder={pictures.logo} ratio={4 / 3} style={styles.picture} />
      </View>
      <View style={[styles.words, isAcross && styles.side]}>
        <Txt bold accessibilityRole="header" kind="huge" color={colors.orangeDark}>
          {title}
        </Txt>
        {time ? (
          <View style={styles.date}>
            <Icon name="calendar" size={18} color={colors.inkSoft} />
            <Txt kind="small" color={colors.inkSoft}>
              {time.slice(0, DATE)}
            </Txt>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Held across, both halves take flex 1 and so the same width, and the limit rises from 720 to 1000
 * to make room for two columns.
 */
const styles = StyleSheet.create({
  head: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: space.l, gap: space.l },
  across: { maxWidth: 1000, flexDirection: 'row', alignItems: 'center', gap: space.xl },
  side: { flex: 1 },
  picture: { borderRadius: radius.l },
  words: { gap: space.s },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
