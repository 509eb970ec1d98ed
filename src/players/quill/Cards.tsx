/*
 * Shows one card at a time in a pager, with a round button for either direction and a row of dots
 * that marks the current card. The page is not kept here: buttons and pager both report the wished
 * page through `onTurn`, and the dots and the disabled buttons follow once the caller passes the
 * new `page` back in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '../../ui/Pager';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, radius, space } from '../../ui/theme';
import type { QuillText } from './texts';

interface Props {
  /**
   * Pages count from 0, so `page` runs from 0 to `count - 1`.
   */
  count: number;
  page: number;
  onTurn: (page: number) => void;
  draw: (page: number) => ReactNode;
  say: (key: QuillText) => string;
}
/** Cards side by side, with a way to both sides and a dot for each. */
export function Cards({ count, page, onTurn, draw, say }: Props) {
  const isLow = useShape() === 'phoneAcross';
  // Either button is off when its target falls outside the cards: with 3 cards, "previous" on page
  // 0 leads to -1 and "next" on page 2 leads to 3, which equals `count`.
  const way = (icon: 'back' | 'forward', label: QuillText, to: number) => (
    <RoundButton
      icon={icon}
      label={say(label)}
      size={childTouch}
      color={colors.blueDark}
      fill={colors.bluePale}
      disabled={to < 0 || to === count}
      onPress={() => onTurn(to)}
    />
  );
  const pager = (
    <View style={styles.cards}>
      <Pager count={count} page={page} onTurn={onTurn} draw={draw} />
    </View>
  );
  const dots = (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, place) => (
        <View key={`dot-${place.toString()}`} style={[styles.dot, place === page && styles.here]} />
      ))}
    </View>
  );
  // Held across, a phone has little height, so the pager moves in between the buttons and the dots
  // go below; otherwise the pager stands above and the dots take the middle. The pager changes its
  // parent with that, so React mounts it anew when the phone is turned, and only the page held by
  // the caller carries over.
  return (
    <View style={styles.cards}>
      {!isLow && pager}
      <View style={[styles.foot, isLow && styles.beside]}>
        {way('back', 'previous', page - 1)}
        {isLow ? pager : dots}
        {way('forward', 'next', page + 1)}
      </View>
      {isLow && dots}
    </View>
  );
}

/**
 * `flexShrink` and `flexWrap` let a long row of dots break into more lines instead of pushing the
 * buttons out of the row.
 */
const styles = StyleSheet.create({
  cards: { flex: 1, alignSelf: 'stretch' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: space.s },
  beside: { flex: 1, paddingVertical: 0 },
  dots: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    paddingBottom: space.xs,
  },
  dot: { width: 10, height: 10, borderRadius: radius.round, backgroundColor: colors.off },
  here: { backgroundColor: 'darkorange' },
});
