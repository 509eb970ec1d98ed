import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';

interface Props {
  picture?: string;
  label: string;
  onPlay: () => void;
}
/** A riddle waits behind its picture. */
export const QuizCover = ({ picture, label, onPlay }: Props) => (
  <View style={styles.cover}>
    <Picture source={picture} fit="contain" style={StyleSheet.absoluteFill} />
    <RoundButton
      icon="play"
      label={label}
      size={96}
      color={colors.white}
      fill="rgba(0,0,0,0.65)"
      onPress={onPlay}
    />
  </View>
);
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
