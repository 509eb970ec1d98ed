import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { isLow } from '../app/layout';
import { Icon, type IconName } from '../ui/Icon';
import { Badge } from '../ui/RoundButton';
import { useShortPhone } from '../ui/shape';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { childTouch, colors, darkOf, radius, space, touch } from '../ui/theme';

interface WaysProps {
  app: App;
  /** No child taps there. */
  isSmall?: boolean;
  children: ReactNode;
}
/** Buttons in the banner of a course, for what lies beside it. */
export const BannerWays = ({ app, isSmall = isLow(app.state), children }: WaysProps) => (
  <View style={[styles.ways, isLow(app.state) ? styles.inLine : isSmall ? styles.below : styles.sunk]}>
    {children}
  </View>
);

interface Props {
  app: App;
  icon: IconName;
  text: string;
  /** What a screen reader says in place of the text. */
  said?: string;
  /** The banner's. */
  color: string;
  isSmall?: boolean;
  count?: number | '?';
  onPress: () => void;
}
/** More of it can be touched than is seen. */
export function BannerWay(props: Props) {
  const { app, icon, text, said = text, color, isSmall = isLow(app.state), count = 0, onPress } = props;
  const ink = darkOf(color);
  const hasCount = count === '?' || count > 0;
  const inLine = isLow(app.state);
  // Beside two of them the name of the course needs the room.
  const hasIcon = !useShortPhone();
  return (
    <Tap
      label={said}
      onPress={onPress}
      style={[styles.way, isSmall && styles.low, inLine && styles.besideName]}
    >
      <View style={[styles.pill, hasCount && styles.marked]}>
        {hasIcon && <Icon name={icon} size={20} color={ink} />}
        <Txt bold kind="small" lines={inLine ? 1 : undefined} inBar={inLine} color={ink} style={styles.text}>
          {text}
        </Txt>
        {hasCount && <Badge count={count} style={[styles.badge, isSmall && styles.inside]} />}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  // They leave the name of the course some room.
  inLine: { flexWrap: 'nowrap', flexShrink: 1 },
  below: { marginTop: space.xs },
  // The part that can't be seen lies over the edge of the banner.
  sunk: { marginBottom: -space.s },
  way: { minHeight: childTouch, flexShrink: 1, justifyContent: 'center' },
  low: { minHeight: touch },
  pill: {
    minHeight: 42,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.white,
  },
  // Its word keeps clear of the number on its shoulder.
  marked: { paddingRight: space.l + 2 },
  // Of the course, which needs the room, too.
  besideName: { maxWidth: 180 },
  text: { flexShrink: 1 },
  badge: { position: 'absolute', top: -6, right: -4 },
  inside: { top: -2 },
});
