/*
 * Draws the parts as a row of tabs that scrolls sideways. All tabs have one width, worked out from
 * the window, the number of parts and the size of the letters, and both the snapping and the
 * scrolling to the chosen tab count in that width. The choice itself belongs to the owner, who
 * hears of a tap through onChoose.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { ArticleMenuRecord, Id } from '../../api/records';
import { grown } from '../../ui/letters';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, size, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { paleTint, tint } from './look';

/** More than these don't fit side by side. */
const ABREAST = 3;
/** So much of the next one shows that there are more. */
const PEEK = 20;
/** A long word stays whole. */
const WORD = 70;

interface Props {
  /**
   * At least one is needed, since the width is divided by their number; ListHead leaves the tabs
   * out when there are none.
   */
  parts: ArticleMenuRecord[];
  chosen: Id;
  count: number;
  onChoose: (id: Id) => void;
}
/** The parts of a little school. */
export function PartTabs({ parts, chosen, count, onChoose }: Props) {
  const { width } = useWindow();
  const hasMore = parts.length > ABREAST;
  // Two parts take half the room each. Five are divided by 3, with 20 held back so that the edge
  // of the fourth can be seen.
  const share = (width - 2 * space.s - (hasMore ? PEEK : 0)) / Math.min(parts.length, ABREAST);
  // The share gives way when letters are set large: the second figure is room for a word plus the
  // padding and margin of a tab on both sides. The tabs may then run past the screen even when
  // there are three or fewer.
  const tab = Math.max(share, grown(WORD, size.small) + 2 * (space.s + space.xs));
  const view = useRef<ScrollView>(null);
  // This is -1 when no part is the chosen one, and the row then goes to its start, as it does for
  // places 0 and 1. For place 4 it goes to 3 * tab, which leaves one neighbour to the left.
  const place = parts.findIndex(({ id }) => isSameId(id, chosen));
  // In the middle, with both its neighbours.
  useEffect(() => view.current?.scrollTo({ x: Math.max(0, place - 1) * tab }), [place, tab]);
  return (
    <ScrollView
      ref={view}
      horizontal
      snapToInterval={tab}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      contentContainerStyle={styles.row}
    >
      {parts.map(({ id, name }) => {
        const isChosen = isSameId(id, chosen);
        const text = name.toUpperCase();
        return (
          <View key={id} style={{ width: tab }}>
            <Tap
              label={text}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              onPress={() => onChoose(id)}
              style={[styles.tab, isChosen && styles.chosen]}
            >
              <Txt bold center kind="small" lines={2} color={isChosen ? colors.white : tint}>
                {isChosen ? `${text} (${count})` : text}
              </Txt>
            </Tap>
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.s },
  tab: {
    height: 50,
    marginHorizontal: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: paleTint,
  },
  chosen: { backgroundColor: tint },
});
