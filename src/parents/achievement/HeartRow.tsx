import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { space } from '../../ui/theme';

export const HEART = '#f56c90';
export const MOST = 3;

interface Props {
  count: number;
  size: number;
  /** Colour of those that aren't won. */
  rest: string;
}
/** Three hearts, so many of them filled. */
export const HeartRow = ({ count, size, rest }: Props) => (
  <View style={styles.row}>
    {Array.from({ length: MOST }, (_, place) => (
      <Icon key={place} name="heart" size={size} color={place < count ? HEART : rest} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.xs },
});
