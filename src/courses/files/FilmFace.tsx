import { StyleSheet, View } from 'react-native';
import { FilmStill } from '../../platform/FilmStill';
import { Icon } from '../../ui/Icon';
import { colors } from '../../ui/theme';

/** The first picture of a film, and that it plays when it is touched. */
export const FilmFace = ({ address, size }: { address: string; size: number }) => (
  <View style={styles.face}>
    <FilmStill source={address} style={StyleSheet.absoluteFill} />
    <View style={styles.veil}>
      <Icon name="play" size={size} color={colors.white} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  face: { flex: 1, pointerEvents: 'none', backgroundColor: colors.black },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
});
