/*
 * Shows a dialog with a bear beside a bold heading and its text. It keeps no state and chooses no
 * language: the words come in as props, and the caller decides through `onClose` when the dialog
 * goes.
 */
import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../ui/Dialog';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';

interface Props {
  title: string;
  heading: string;
  text: string;
  onClose: () => void;
}
/** Tells the parents what the unit is for. */
export const TeachingPoint = ({ title, heading, text, onClose }: Props) => (
  <Dialog title={title} onClose={onClose}>
    <View style={styles.words}>
      <Picture source={pictures.bearThinking} fit="contain" style={styles.bear} />
      <View style={styles.text}>
        <Txt bold kind="large">
          {heading}
        </Txt>
        <Txt kind="large">{text}</Txt>
      </View>
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  words: { flexDirection: 'row', gap: space.m },
  bear: { width: 84, height: 92 },
  text: { flex: 1, gap: space.xs },
});
