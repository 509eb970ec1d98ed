/*
 * Draws a still face for a film or a sound and plays nothing itself. Three layers lie on each
 * other in the order they are written: the picture, a dark veil and the play icon, so the veil has
 * to come after the picture.
 */
import { StyleSheet, View } from 'react-native';
import { FilmStill } from '../../platform/FilmStill';
import { isSound } from '../../platform/fileTypes';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';

/** The first picture of a film, or a microphone for a sound, and that it plays when it is touched. */
export const FilmFace = ({ address, size }: { address: string; size: number }) => (
  <View style={[styles.face, isSound(address) && styles.sound]}>
    {isSound(address) ? (
      <Picture source={pictures.toolRecorder} fit="contain" style={StyleSheet.absoluteFill} />
    ) : (
      <FilmStill source={address} style={StyleSheet.absoluteFill} />
    )}
    <View style={styles.veil}>
      <Icon name="play" size={size} color={colors.white} />
    </View>
  </View>
);

/**
 * With pointerEvents off, touches reach the button around the face. flex: 1 takes its size from
 * the parent.
 */
const styles = StyleSheet.create({
  face: { flex: 1, pointerEvents: 'none', backgroundColor: colors.black },
  sound: { backgroundColor: colors.plum },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
});
