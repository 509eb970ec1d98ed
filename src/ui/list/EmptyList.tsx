import { StyleSheet, View } from 'react-native';
import { Picture } from '../Picture';
import { pictures } from '../pictures';
import { Txt } from '../Txt';
import { colors, space } from '../theme';

/** Stands where a list has nothing to show. */
export const EmptyList = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Picture source={pictures.nothingHere} fit="contain" style={styles.picture} />
    <Txt center color={colors.inkSoft}>
      {text}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: space.xl, gap: space.m },
  picture: { width: 150, height: 150 },
});
