import { StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { Picture } from '../Picture';
import { pictures } from '../pictures';
import { Txt } from '../Txt';
import { colors, space } from '../theme';

interface Props {
  text: string;
  retry: string;
  onRetry: () => void;
}
/** Stands in place of the courses when the user has given up waiting for them. */
export const NotArrived = ({ text, retry, onRetry }: Props) => (
  <View style={styles.page}>
    <Picture source={pictures.offline} fit="contain" style={styles.picture} />
    <Txt center color={colors.inkSoft}>
      {text}
    </Txt>
    <Button icon="retry" title={retry} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: space.xl, gap: space.m },
  picture: { width: 170, height: 170 },
});
