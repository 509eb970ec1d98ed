import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { Source } from './sources';

const LOOKS: Record<Source, { picture: number; color: string }> = {
  videoCamera: { picture: pictures.toolVideoCamera as number, color: '#e6f1fc' },
  videoLibrary: { picture: pictures.toolVideoLibrary as number, color: '#fdeaea' },
  photoCamera: { picture: pictures.toolPhotoCamera as number, color: '#fff3da' },
  photoLibrary: { picture: pictures.toolPhotoLibrary as number, color: '#e9f8e4' },
  voiceRecorder: { picture: pictures.toolRecorder as number, color: '#f5eaf6' },
  sketchBoard: { picture: pictures.toolDrawing as number, color: '#fff3da' },
};

interface Props {
  source: Source;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}
/** One way to make something: its tool on a round ground, and what it is called. */
export const SourceTile = ({ source, title, onPress, style }: Props) => (
  <Tap label={title} onPress={onPress} style={[styles.tile, style]}>
    <View style={[styles.circle, { backgroundColor: LOOKS[source].color }]}>
      <Picture source={LOOKS[source].picture} fit="contain" style={styles.picture} />
    </View>
    <Txt kind="small" bold center>
      {title}
    </Txt>
  </Tap>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.xs, paddingVertical: space.s },
  circle: {
    width: 84,
    height: 84,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.white,
  },
  picture: { width: 56, height: 56 },
});
