/*
 * Draws placeholder cards in the measures of the real course grid while the courses are loading.
 */
import { StyleSheet, View } from 'react-native';
import { type CardGrid, EDGE } from '../../courses/gridOf';
import { colors, radius } from '../../ui/theme';

/**
 * Multiplied by the columns: a grid of 4 gets 12 cards. Without a rowHeight, a cell is as high as
 * its picture plus EDGE above and below, which matches its padding.
 */
const LINES = 3;

/** The courses will stand here. */
export const PaleCards = ({ grid }: { grid: CardGrid }) => (
  <View style={styles.cards}>
    {Array.from({ length: LINES * grid.columns }, (_, place) => (
      <View
        key={place.toString()}
        style={{ width: grid.cell, height: grid.rowHeight ?? grid.picture.height + 2 * EDGE, padding: EDGE }}
      >
        <View style={styles.card}>
          <View style={[styles.picture, grid.picture]} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: EDGE },
  card: { flex: 1, borderRadius: radius.m, overflow: 'hidden', backgroundColor: colors.white },
  picture: { backgroundColor: colors.greenPale },
});
