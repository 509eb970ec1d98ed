/*
 * Shows what a work has won: a medal for its rank and a strip with the teacher's reward in words.
 * The two are independent, and either draws nothing where the work has no such prize.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import type { HighlightRecord } from '../../api/showcase';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';

interface Props {
  work: HighlightRecord;
}
interface MedalProps extends Props {
  size: number;
  /** Where nothing around it says so. */
  label?: string;
  style?: StyleProp<ImageStyle>;
}
/** For the first, the second or the third place. */
export function PrizeMedal({ work, size, label, style }: MedalProps) {
  const rank = Number(work.rank);
  // Written as a negation so that NaN, from a rank that is no number, ends here too; `rank <= 0`
  // would let it through.
  if (!(rank > 0)) return null;
  // Rank 1 takes picture 0; from rank 3 on it is picture 2, so a rank of 5 still finds one.
  return (
    <Picture
      source={pictures.medals[Math.min(rank, 3) - 1]}
      label={label}
      fit="contain"
      style={[{ width: size, height: size }, style]}
    />
  );
}

/** What else the teacher gives, in words. */
export const Reward = ({ work: { reward } }: Props) =>
  reward ? (
    <View style={styles.reward}>
      <Icon name="gift" size={20} color={colors.white} />
      <Txt bold kind="small" lines={2} color={colors.white} style={styles.text}>
        {reward}
      </Txt>
    </View>
  ) : null;

const styles = StyleSheet.create({
  reward: {
    paddingVertical: space.xs,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: colors.blueDark,
  },
  text: { flexShrink: 1 },
});
