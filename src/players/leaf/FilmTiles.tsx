/*
 * Draws the films of a book as equal tiles, centred in the space left to them and scrolling when
 * they need more. The measured size of that space goes into the state, bestGrid makes a tile width
 * from it and the number of films, and the height follows from the ratio. A tap hands the whole
 * film back through onPlay.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { bestGrid } from '../../ui/bestGrid';
import { Icon } from '../../ui/Icon';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { hosts } from '../pictures';
import type { LeafFilm, LeafSection } from './leafBook';

/**
 * The storybook is left out because its looks come from the cover at run time. Any section added
 * to LeafSection must get an entry here, or the types no longer fit.
 */
const LOOKS: Record<Exclude<LeafSection, 'STORYBOOK'>, { picture: number; color: string; ink: string }> = {
  MAIN: { picture: hosts.leaflet.speaks, color: '#83CCD5', ink: '#107c89' },
  EXTEND: { picture: pictures.sections.EXPLORE, color: '#E2C7FF', ink: '#8c5cc0' },
};
/**
 * A tile 160 wide is 100 high. The gap must stay the same as in styles.tiles, or the reckoned
 * widths no longer fit their rows.
 */
const SHAPE = { ratio: 1.6, gap: space.l, least: 150 };

interface Props {
  films: LeafFilm[];
  cover?: string | null;
  /** That of the cover. */
  color: string;
  onPlay: (film: LeafFilm) => void;
}
/** A tile for each film, all as large as the place allows. */
export function FilmTiles({ films, cover, color, onPlay }: Props) {
  // Zero until the first layout has been reported; the tiles get their proper size in the drawing
  // after that.
  const [area, setArea] = useState({ width: 0, height: 0 });
  const { width } = bestGrid(films.length, area, SHAPE);
  const looksOf = (section: LeafSection) =>
    section === 'STORYBOOK' ? { picture: cover ?? undefined, color, ink: colors.greenDark } : LOOKS[section];
  // The outer view is measured, not the scrolled content: its size doesn't depend on the tiles, so
  // resizing them can't set off another round of measuring.
  return (
    <View style={styles.area} onLayout={onSize(setArea)}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.middle}>
        <View style={styles.tiles}>
          {films.map((film, place) => {
            const look = looksOf(film.section);
            // A section can hold several films, so the key needs the place as well.
            return (
              <Tap
                key={`${film.section}-${place.toString()}`}
                label={film.name}
                onPress={() => onPlay(film)}
                style={[styles.tile, { width, height: width / SHAPE.ratio, backgroundColor: look.color }]}
              >
                <Picture source={look.picture} fit="contain" style={styles.picture} />
                <View style={styles.disc}>
                  <Icon name="play" size={34} color={look.ink} />
                </View>
              </Tap>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}
/**
 * The growing content centres a few tiles and still scrolls when there are many. The picture fills
 * its tile, and the disc lies over its corner.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.l },
  tile: {
    borderRadius: radius.l,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.soft,
  },
  picture: { ...StyleSheet.absoluteFill },
  disc: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    width: childTouch,
    height: childTouch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.85)',
    ...shadow.soft,
  },
});
