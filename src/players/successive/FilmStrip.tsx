/*
 * Draws a strip that scrolls sideways, with one numbered 16:9 tile for each film. The caller holds
 * the active film; a press reports the tile's place through `onChoose`, and the parrot speaks on
 * the active tile and listens on the others.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { hosts } from '../pictures';

const { listens, speaks } = hosts.parrot;

interface Props {
  count: number;
  /**
   * Counted from 0, while the tile and its label show one more: film 0 reads "1".
   */
  active: number;
  onChoose: (film: number) => void;
}
/** A tile for each film, by its number. */
export function FilmStrip({ count, active, onChoose }: Props) {
  // With more than two films, about two and a half tiles fill the window, and the cut-off one
  // shows that there is more to scroll to. A window of 390 gives 156 less the margin for three
  // films, and 195 less the margin for two.
  const width = useWindow().width / (count > 2 ? 2.5 : 2) - space.m;
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {Array.from({ length: count }, (_, film) => (
          <Tap
            key={`film-${film.toString()}`}
            label={`${film + 1}`}
            aria-selected={film === active}
            onPress={() => onChoose(film)}
            style={[styles.tile, { width }, film === active && styles.active]}
          >
            <Picture source={film === active ? speaks : listens} fit="contain" style={styles.friend} />
            <View style={styles.number}>
              <Txt bold>{film + 1}</Txt>
            </View>
          </Tap>
        ))}
      </ScrollView>
    </View>
  );
}
/**
 * Every tile has the thick border and only its colour changes, so the picture keeps its size when
 * another film is chosen.
 */
const styles = StyleSheet.create({
  strip: { gap: space.s, padding: space.s },
  tile: {
    aspectRatio: 16 / 9,
    padding: space.xs,
    borderRadius: radius.m,
    borderWidth: 6,
    borderColor: colors.off,
    backgroundColor: '#26324a',
    opacity: 0.7,
  },
  active: { borderColor: colors.orange, opacity: 1 },
  friend: { flex: 1 },
  number: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 28,
    height: 28,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
