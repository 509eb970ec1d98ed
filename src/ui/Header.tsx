/*
 * Lays out the bar above a screen, and the two buttons that can stand in it. `Header` measures
 * what stands left and right of the title, and the difference decides on which side `Balance` puts
 * extra room. Each new measurement draws the bar again, so the title finds its middle only after
 * the first layout. Without a title nothing is measured or balanced.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { onSize } from './onSize';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { colors, radius, space } from './theme';
import { useReach } from './window';

export interface HeaderProps {
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  height: number;
  color?: string;
  /**
   * Reaches only a title that is a string; any other node brings its own colour.
   */
  ink?: string;
}
/** The bar above a screen; its title stays in the middle as long as what stands beside it leaves the room. */
export function Header({
  title,
  left,
  right,
  height,
  color = colors.white,
  ink = colors.black,
}: HeaderProps) {
  // Both sides may report before the next render, so each changes its own width in the latest
  // state and keeps the other's.
  const [widths, setWidths] = useState({ left: 0, right: 0 });
  // With 90 on the left and 40 on the right this is 50: the right `Balance` gets 50, the left one
  // -50 and so no filler. A side without content counts as 0, whatever was measured there earlier.
  const lead = (left ? widths.left : 0) - (right ? widths.right : 0);
  const bar = [
    styles.bar,
    useReach(space.s),
    { height, backgroundColor: color },
    color === colors.white && styles.line,
  ];
  // An empty string ends up here too. The left part then takes all the width that the right one
  // leaves.
  if (!title)
    return (
      <View style={bar}>
        <View style={styles.side}>{left}</View>
        <View style={styles.held}>{right}</View>
      </View>
    );
  return (
    <View style={bar}>
      <View
        style={styles.held}
        onLayout={onSize(({ width }) => setWidths((all) => ({ ...all, left: width })))}
      >
        {left}
      </View>
      <Balance width={-lead} />
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <Txt accessibilityRole="header" inBar bold center lines={2} color={ink} style={styles.text}>
            {title}
          </Txt>
        ) : (
          title
        )}
      </View>
      <Balance width={lead} />
      <View
        style={styles.held}
        onLayout={onSize(({ width }) => setWidths((all) => ({ ...all, right: width })))}
      >
        {right}
      </View>
    </View>
  );
}

/** The free room beside a title: the first of it makes up for what stands on the other side only. */
const Balance = ({ width }: { width: number }) => (
  <>
    {width > 0 && <View style={{ flexGrow: FIRST, maxWidth: width }} />}
    <View style={styles.free} />
  </>
);
/**
 * So much greater than the 1 of `free` that the filler takes nearly all the room until it reaches
 * its `maxWidth`; the two free views share the rest. With a lead of 50 and 150 to give away, each
 * of the three gets 50, and both sides of the title measure 140. With less than 50 to give away,
 * the title moves off the middle.
 */
const FIRST = 10_000;

export const BackButton = ({
  text,
  onPress,
  color = colors.black,
}: {
  text: string;
  onPress: () => void;
  color?: string;
}) => (
  <Tap label={text} onPress={onPress} style={styles.back}>
    <Icon name="back" size={24} color={color} />
    <Txt inBar lines={1} color={color}>
      {text}
    </Txt>
  </Tap>
);

/** Ends what a screen is for; it stands at the end of the bar. */
export const DoneButton = ({
  text,
  onPress,
  color = colors.greenDark,
}: {
  text: string;
  onPress: () => void;
  color?: string;
}) => (
  <Tap label={text} onPress={onPress} style={styles.back}>
    <View style={[styles.done, { backgroundColor: color }]}>
      <Txt inBar bold kind="small" lines={1} color={colors.white}>
        {text}
      </Txt>
    </View>
  </Tap>
);

/**
 * `back` gives both buttons a touch area 44 high and at least 44 wide, however small the text or
 * the coloured pill inside it is.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: space.s },
  held: { flexDirection: 'row', alignItems: 'center' },
  free: { flexGrow: 1 },
  title: {
    maxWidth: '60%',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: space.s,
  },
  // Two lines fit.
  text: { fontSize: 17, lineHeight: 20 },
  back: { minWidth: 44, height: 44, flexDirection: 'row', alignItems: 'center', gap: 2 },
  done: { paddingHorizontal: space.m, paddingVertical: 6, borderRadius: radius.round },
});
