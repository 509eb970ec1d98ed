import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilmStill } from '../../platform/FilmStill';
import { WebPage } from '../../platform/WebPage';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { type NestlingSection, nestlingKinds } from './tileOf';

/** A page is drawn for a larger window, so that one sees all of it. */
const SHRINK = 3;
/** In less a page has no room for what it shows: in a low tile one sees the upper part of it. */
const LEAST = 400;
const FILM = 16 / 9;
const LABEL = 34;

interface Props {
  section: NestlingSection;
  address: string;
  label: string;
  onPress: () => void;
}
/** A part of a series of picture books, with a look into it. */
export function NestlingTile({ section, address, label, onPress }: Props) {
  const { color, icon, isPage } = nestlingKinds[section];
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const wide = Math.max(width, height * FILM);
  const film = { width: wide, height: wide / FILM };
  return (
    <Tap
      label={label}
      give={0.97}
      onPress={onPress}
      onLayout={({ nativeEvent: { layout } }) => setSize(layout)}
      style={[styles.tile, { backgroundColor: color }]}
    >
      {width > 0 && address ? (
        <View style={[styles.inside, isPage && styles.belowLabel]}>
          {isPage ? (
            <View
              style={[
                styles.page,
                { width: width * SHRINK, height: Math.max(LEAST, (height - LABEL) * SHRINK) },
              ]}
            >
              <WebPage source={{ uri: address }} mediaOnTap />
            </View>
          ) : (
            <FilmStill source={address} style={[styles.film, film]} />
          )}
        </View>
      ) : null}
      <View style={[styles.strip, { backgroundColor: color }]} />
      <View style={styles.label}>
        <Icon name={icon} size={26} color={color} />
        <Txt bold inBar lines={1}>
          {label}
        </Txt>
      </View>
      {!isPage && (
        <View style={[styles.play, height < childTouch + 2 * LABEL && styles.aside]}>
          <Icon name="play" size={30} color={color} />
        </View>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.l,
    overflow: 'hidden',
    ...shadow.soft,
  },
  /** Touches are for the tile. */
  inside: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // The head of a page isn't hidden.
  belowLabel: { top: LABEL, justifyContent: 'flex-start' },
  film: { flexShrink: 0 },
  page: { flexShrink: 0, transformOrigin: 'top', transform: [{ scale: 1 / SHRINK }] },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 10 },
  label: {
    position: 'absolute',
    top: 0,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    height: LABEL,
    borderBottomRightRadius: radius.m,
    backgroundColor: colors.white,
  },
  play: {
    width: childTouch,
    height: childTouch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.92)',
    ...shadow.lifted,
  },
  // In a low tile it would lie on the label.
  aside: { alignSelf: 'flex-end', marginRight: space.l },
});
