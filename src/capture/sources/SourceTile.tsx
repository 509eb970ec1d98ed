/*
 * Draws one tile of the choice between cameras, libraries, recorder and drawing board. The source
 * picks picture and colour from a fixed table, while the title comes from outside, already in the
 * right language. The shape of the screen decides between two sizes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useLowPhone, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { Source } from './sources';

/**
 * The Record type demands an entry for every Source, so a new source doesn't compile until it has
 * its look here. React Native's bundler turns a bundled picture into a number, hence the casts.
 */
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
export function SourceTile({ source, title, onPress, style }: Props) {
  const isAcross = useShape() === 'phoneAcross';
  // A phone held across counts as low too. The circle then shrinks from 84 to 64 and its picture
  // from 56 to 44.
  const isLow = useLowPhone() || isAcross;
  // The colour goes into the style inline, as it differs by source and the sheet below is shared.
  const { picture, color } = LOOKS[source];
  return (
    <Tap label={title} onPress={onPress} style={[styles.tile, isLow && styles.low, style]}>
      <View style={[styles.circle, isLow && styles.small, { backgroundColor: color }]}>
        <Picture source={picture} fit="contain" style={isLow ? styles.smallPicture : styles.picture} />
      </View>
      <Txt kind="small" bold center>
        {title}
      </Txt>
    </Tap>
  );
}

/**
 * In the style arrays a later entry wins, so low and small have to follow tile and circle, which
 * they only override in part.
 */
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
  // Small phones have room for three rows of these, and those held across for two, with long names.
  low: { paddingVertical: space.xs },
  small: { width: 64, height: 64 },
  smallPicture: { width: 44, height: 44 },
});
