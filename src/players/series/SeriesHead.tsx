/*
 * Lays out the head of a lesson: the leader's picture, the title and the buttons for what belongs
 * to the lesson. The shape and size of the window decide all of the layout, and the caller gives
 * only the contents and the leader's size for each shape. As room gets scarce, the leader shrinks,
 * the buttons lose their words, and title and buttons move onto one line.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Button, type ButtonProps } from '../../ui/Button';
import type { IconName } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { type Shape, useLowPhone, useShape, useShortPhone } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, darkOf, paleOf, space, touch } from '../../ui/theme';
import { useWindow } from '../../ui/window';

/** On phones that have little room above a lesson, or beside whoever leads through it. */
const SMALL_LEADER = 52;
/**
 * Windows below this width get the small leader and tighter buttons: 360 is narrow, 375 is not.
 */
const NARROW = 375;

interface Way extends Pick<ButtonProps, 'title' | 'onPress'> {
  icon: IconName;
  color?: string;
}
/**
 * The leader is drawn by the caller, and the head works without one.
 */
interface Props {
  /** Whoever leads through the lesson, in that size. */
  leader?: (size: number) => ReactNode;
  /**
   * Used as given unless the phone is low or narrow, where `SMALL_LEADER` replaces it.
   */
  sizes: Record<Shape, number>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** What belongs to the lesson, for grown-ups. */
  ways: Way[];
}
/** Stands above every part of a lesson. */
export function SeriesHead({ leader, sizes, title, titleStyle, ways }: Props) {
  const shape = useShape();
  const isLow = useLowPhone();
  // A low phone counts as short as well, so wherever `isLow` holds the round buttons are used.
  const isShort = useShortPhone() || isLow;
  const isNarrow = useWindow().width < NARROW;
  // Puts the buttons beside the title instead of below it, to save height.
  const isLine = isLow || shape === 'phoneAcross';
  // A round button shows only its icon, so the title goes along as its label. The title is the key
  // in both forms and has to differ among the `ways`.
  return (
    <View style={[styles.head, isLow && styles.close]}>
      {leader?.(isLow || isNarrow ? SMALL_LEADER : sizes[shape])}
      <View style={[styles.words, isLine && styles.line, isLow && styles.close]}>
        <Txt bold kind={isLow ? 'body' : 'large'} lines={2} style={[isShort && styles.title, titleStyle]}>
          {title}
        </Txt>
        <View style={[styles.ways, isShort && styles.whole]}>
          {ways.map(({ icon, title: label, color = colors.green, onPress }) =>
            isShort ? (
              <RoundButton
                key={label}
                {...{ icon, label, onPress }}
                size={touch}
                color={darkOf(color)}
                fill={paleOf(color)}
              />
            ) : (
              <Button
                key={label}
                small
                kind="plain"
                title={label}
                {...{ icon, color, onPress }}
                style={isNarrow && styles.narrow}
              />
            ),
          )}
        </View>
      </View>
    </View>
  );
}
/**
 * On short phones the title may shrink while the buttons stay in one row, so a long title gives
 * way to them.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  words: { flexShrink: 1, alignItems: 'flex-start', gap: space.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  close: { gap: space.s },
  title: { flexShrink: 1 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  narrow: { paddingHorizontal: space.m },
  whole: { flexWrap: 'nowrap' },
});
