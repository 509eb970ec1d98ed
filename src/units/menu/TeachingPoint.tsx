import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton } from '../../ui/CloseButton';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  title: string;
  heading: string;
  text: string;
  closeLabel: string;
  onClose: () => void;
}
/** Tells the parents what the unit is for, until somebody taps anywhere. */
export const TeachingPoint = ({ title, heading, text, closeLabel, onClose }: Props) => (
  <Pressable accessible={false} onPress={onClose} style={styles.veil}>
    <View style={styles.box}>
      <View style={styles.band}>
        <Txt bold kind="title" center lines={2} color={colors.white}>
          {title}
        </Txt>
      </View>
      <View style={styles.words}>
        <Picture source={pictures.bearThinking} fit="contain" style={styles.bear} />
        <View style={styles.text}>
          <Txt bold kind="large">
            {heading}
          </Txt>
          <ScrollView style={styles.scroll}>
            <Txt kind="large">{text}</Txt>
          </ScrollView>
        </View>
      </View>
      <CloseButton label={closeLabel} onPress={onClose} size={44} style={styles.close} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    padding: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  box: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '100%',
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  band: {
    paddingVertical: space.m,
    paddingHorizontal: 48,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: '#2374b8',
  },
  words: { flexShrink: 1, flexDirection: 'row', gap: space.m, padding: space.l },
  bear: { width: 84, height: 92 },
  text: { flex: 1, gap: space.xs },
  scroll: { flexShrink: 1 },
  close: { position: 'absolute', top: -14, right: -14 },
});
