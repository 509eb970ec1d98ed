import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../../ui/vector';
import { Ends, useBothSides } from '../../ui/window';

const GRASS = '#a5da8b';

/** In front of everything: cards that are pushed down go behind it. Its lowest place still hides their edge. */
export function Hill() {
  const { bottom } = useContext(Ends);
  return (
    <View pointerEvents="none" style={[styles.ground, useBothSides()]}>
      <View style={styles.hill}>
        <Svg width="100%" height="100%" viewBox="0 0 100 20" preserveAspectRatio="none">
          <Path d="M0 3.4C18 2 30 1.8 50 2.4S84 3.6 100 2.6V20H0Z" fill={GRASS} />
        </Svg>
      </View>
      <View style={[styles.below, { height: bottom }]} />
    </View>
  );
}
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, bottom: 0 },
  hill: { position: 'absolute', left: 0, right: 0, bottom: 0, top: '-21%' },
  below: { position: 'absolute', left: 0, right: 0, top: '100%', backgroundColor: GRASS },
});
