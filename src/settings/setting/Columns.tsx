import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Shape, useShape, useShortPhone } from '../../ui/shape';
import { space } from '../../ui/theme';

/** Which of them stand one below the other, by the room there is. */
const COLUMNS: Record<Shape, number[][]> = {
  phone: [[0, 1, 2, 3]],
  phoneAcross: [
    [0, 1],
    [2, 3],
  ],
  tablet: [
    [0, 1],
    [2, 3],
  ],
  tabletAcross: [[0, 1], [2], [3]],
};

/** Lays out the card of the person and the three groups behind it. */
export function Columns({ children }: { children: ReactNode[] }) {
  const shape = useShape();
  // Half of a short phone has no room for a word between an icon and a switch.
  const columns = COLUMNS[useShortPhone() ? 'phone' : shape];
  return (
    <View style={styles.columns}>
      {columns.map((places) => (
        <View key={places.join()} style={styles.column}>
          {places.map((place) => (
            <View key={place}>{children[place]}</View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { width: '100%', maxWidth: 1120, alignSelf: 'center', flexDirection: 'row', gap: space.l },
  column: { flex: 1, gap: space.l },
});
