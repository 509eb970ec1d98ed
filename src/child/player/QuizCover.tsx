/*
 * Fits a picture into a frame of four to three and lays a play button over its lower right corner;
 * a tap goes straight to onPlay.
 */
import { StyleSheet, View } from 'react-native';
import { Fitted } from '../../ui/Fitted';
import { Picture } from '../../ui/Picture';
import { space } from '../../ui/theme';
import { PlayButton } from './PlayButton';

interface Props {
  picture?: string;
  label: string;
  onPlay: () => void;
}
/** A riddle waits behind its picture. */
export const QuizCover = ({ picture, label, onPlay }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <Fitted ratio={4 / 3}>
      <Picture source={picture} style={StyleSheet.absoluteFill} />
      {/* Most have their faces in the middle. */}
      <PlayButton label={label} onPress={onPlay} style={styles.play} />
    </Fitted>
  </View>
);
/**
 * These distances count from the fitted frame, so the button stays on the picture whatever the
 * shape of the screen.
 */
const styles = StyleSheet.create({
  play: {
    position: 'absolute',
    right: space.l,
    bottom: space.l,
  },
});
