import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../../ui/vector';

/** In front of everything: cards that are pushed down go behind it. */
export const Hill = () => (
  <View pointerEvents="none" style={styles.hill}>
    <Svg width="100%" height="100%" viewBox="0 0 100 20" preserveAspectRatio="none">
      <Path d="M0 6C18 1 30 0 50 2S84 7 100 3V20H0Z" fill="#a5da8b" />
    </Svg>
  </View>
);
const styles = StyleSheet.create({
  hill: { position: 'absolute', left: 0, right: 0, bottom: 0, top: -8 },
});
