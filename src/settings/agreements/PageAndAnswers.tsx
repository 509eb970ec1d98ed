/*
 * Divides the screen between a page and its answers: the page takes the room that the answers
 * leave. The shape of the screen decides on each render whether they form a column or a row, and
 * Dots appears above the answers once there is more than one page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { heardAs } from '../../platform/page';
import { useShape } from '../../ui/shape';
import { colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  page: ReactNode;
  /** Which of how many pages this is. */
  place: number;
  count: number;
  /** What can be answered. */
  children: ReactNode;
}
/** A page with its answers below, or beside it on a phone that is held across. */
export function PageAndAnswers({ page, place, count, children }: Props) {
  // Changes styles only. The tree stays the same, so turning the phone does not mount the page
  // anew.
  const isAcross = useShape() === 'phoneAcross';
  return (
    <View style={[styles.area, isAcross && styles.row]}>
      <View style={styles.page}>{page}</View>
      <View style={[styles.answers, isAcross && styles.beside]}>
        {count > 1 && <Dots place={place} count={count} />}
        {children}
      </View>
    </View>
  );
}

/**
 * place counts from 0: place 1 of 3 is read out as "2 / 3" and colours dots 0 and 1. The row is
 * one element for a screen reader, not one per dot.
 */
const Dots = ({ place, count }: { place: number; count: number }) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={`${place + 1} / ${count}`}
    {...heardAs(`${place + 1} / ${count}`)}
    style={styles.dots}
  >
    {Array.from({ length: count }, (_, dot) => (
      <View key={`dot-${dot.toString()}`} style={[styles.dot, dot <= place && styles.reached]} />
    ))}
  </View>
);

/**
 * beside follows answers in the style array, so its width of 250 replaces the '100%'.
 */
const styles = StyleSheet.create({
  area: { flex: 1, padding: space.l, gap: space.l, backgroundColor: colors.ground },
  row: { flexDirection: 'row' },
  page: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  answers: { alignSelf: 'center', width: '100%', maxWidth: 420, gap: space.s },
  beside: { width: 250 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.s },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.off },
  reached: { width: 28, backgroundColor: colors.green },
});
