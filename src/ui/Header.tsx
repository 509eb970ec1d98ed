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
  ink?: string;
}
/** The bar above a screen; its title stays in the middle as long as what stands beside it leaves the room. */
export const Header = ({
  title,
  left,
  right,
  height,
  color = colors.white,
  ink = colors.black,
}: HeaderProps) => (
  <View
    style={[
      styles.bar,
      useReach(space.s),
      { height, backgroundColor: color },
      color === colors.white && styles.line,
    ]}
  >
    {title ? <Side>{left}</Side> : <View style={styles.side}>{left}</View>}
    {title ? (
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <Txt accessibilityRole="header" inBar bold center lines={2} color={ink} style={styles.text}>
            {title}
          </Txt>
        ) : (
          title
        )}
      </View>
    ) : null}
    {title ? <Side isEnd>{right}</Side> : <View style={styles.end}>{right}</View>}
  </View>
);

/** At least as wide as what it holds: a long title gives way. */
function Side({ isEnd, children }: { isEnd?: boolean; children: ReactNode }) {
  const [width, setWidth] = useState(0);
  return (
    <View style={[styles.side, isEnd && styles.end, { minWidth: children ? width : 0 }]}>
      <View onLayout={onSize((size) => setWidth(Math.ceil(size.width)))} style={styles.held}>
        {children}
      </View>
    </View>
  );
}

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

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  held: { flexDirection: 'row', alignItems: 'center' },
  title: { maxWidth: '60%', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  // Two lines fit.
  text: { fontSize: 17, lineHeight: 20 },
  back: { minWidth: 44, height: 44, flexDirection: 'row', alignItems: 'center', gap: 2 },
  done: { paddingHorizontal: space.m, paddingVertical: 6, borderRadius: radius.round },
});
