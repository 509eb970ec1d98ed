import { useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { Ends, useAllSides } from '../../ui/window';
import { childPictures } from '../pictures';
import type { Drift } from './Drift';

interface Props {
  /** Of the page. */
  width: number;
  height: number;
  /** Without it the land stands still. */
  drift?: Drift;
}
/** Trees, hills and clouds behind everything, one picture beside the other. */
export function Landscape({ width, height, drift }: Props) {
  const { top, bottom } = useContext(Ends);
  // Held upright there is more sky, and not bigger trees.
  const high = Math.min(top + height + bottom, Math.round(width * 1.4));
  const wide = high * 3;
  if (drift) drift.round = wide;
  // One more stands ready at the left edge.
  const copies = Array.from({ length: Math.ceil(width / wide) + 2 }, (_, place) => place - 1);
  return (
    <View pointerEvents="none" style={[styles.sky, useAllSides()]}>
      <Animated.View
        style={[styles.land, { height: high }, drift && { transform: [{ translateX: drift.x }] }]}
      >
        {copies.map((place) => (
          <Picture
            key={place}
            source={childPictures.land}
            style={[styles.piece, { left: place * wide, width: wide + 1, height: high }]}
          />
        ))}
      </Animated.View>
    </View>
  );
}
const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0.7, backgroundColor: '#9fdcff' },
  land: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  piece: { position: 'absolute', top: 0 },
});
