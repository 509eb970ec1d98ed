import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from './vector';

interface Props {
  size: number;
  /** Circles that begin at the top. */
  drawing: ReactNode;
  children?: ReactNode;
}
/** A drawing of rings around whatever stands in its middle. */
export const Round = ({ size, drawing, children }: Props) => (
  <View style={[styles.middle, { width: size, height: size }]}>
    <View pointerEvents="none" style={styles.drawing}>
      <Svg width={size} height={size}>
        {drawing}
      </Svg>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
