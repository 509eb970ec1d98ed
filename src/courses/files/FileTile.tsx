/*
 * Shows a file as a small face and, in FileTile, as a button with its name below. FileFace settles
 * the kind first, from the caller or from the address, and that picks a film still, the picture
 * itself or an icon on a coloured ground. FileTile passes address and kind through untouched and
 * gives the face its frame.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { FilmFace } from './FilmFace';
import { type FileKind, fileKind, fileLooks } from './fileKinds';

interface FileProps {
  address: string;
  /** Where something else than the address tells it. */
  kind?: FileKind;
}
/** A file at a glance: pictures and films show themselves, anything else its kind. */
export function FileFace({ address, kind = fileKind(address) }: FileProps) {
  // A name that tells no kind still gets a face: the document icon on soft ink.
  const { icon, color } = kind ? fileLooks[kind] : { icon: 'document' as const, color: colors.inkSoft };
  if (kind === 'video') return <FilmFace address={address} size={36} />;
  if (kind === 'image') return <Picture source={address} style={styles.picture} />;
  return (
    <View style={[styles.kind, { backgroundColor: color }]}>
      <Icon name={icon} size={44} color={colors.white} />
    </View>
  );
}

interface Props extends FileProps {
  name: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}
/** A file to open. */
export const FileTile = ({ name, onPress, style, ...file }: Props) => (
  <Tap label={name} onPress={onPress} style={[styles.tile, style]}>
    <View style={styles.face}>
      <FileFace {...file} />
    </View>
    <Txt bold kind="small" center lines={2}>
      {name}
    </Txt>
  </Tap>
);
/**
 * The faces stretch to their parent, so the frame has to set the size: 116 wide at 4 to 3 makes it
 * 87 high. Its hidden overflow rounds the corners of whatever lies inside.
 */
const styles = StyleSheet.create({
  tile: { width: 116, gap: space.xs },
  face: {
    aspectRatio: 4 / 3,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: colors.line,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  kind: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
