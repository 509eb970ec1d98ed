import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bestGrid } from './bestGrid';

/** In points: nobody would know what something smaller is. */
const SEEN = 40;

interface Props {
  /** Width through height. */
  ratio: number;
  children: ReactNode;
}
/** Makes something as large as the free place allows, in its own proportions. */
export function Fitted({ ratio, children }: Props) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const { width } = bestGrid(1, area, { ratio, gap: 0, least: 0 });
  return (
    <View style={styles.area} onLayout={({ nativeEvent: { layout } }) => setArea(layout)}>
      <View style={[styles.inside, { width, height: width / ratio }]}>{width > SEEN && children}</View>
    </View>
  );
}
const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  // Once it was large, it would keep its place from becoming smaller.
  inside: { position: 'absolute' },
});
