/*
 * Draws a pressable tile, an icon above its label, coloured by whether something is there. The
 * caller owns that presence; the tile remembers just the last one it saw, to notice when it turns
 * to new and let the icon hop.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { bounce } from '../../ui/motion';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';

/** Nothing yet; there; or there, but only on this device. */
type Presence = 'none' | 'saved' | 'new';
/**
 * Keyed by every Presence, so a further one doesn't compile until it has its colours.
 */
const LOOKS: Record<Presence, { ink: string; fill: string }> = {
  none: { ink: colors.inkSoft, fill: colors.ground },
  saved: { ink: colors.blueDark, fill: colors.bluePale },
  new: { ink: colors.redDark, fill: colors.redPale },
};

interface Props {
  icon: IconName;
  label: string;
  presence: Presence;
  onPress: () => void;
}
/** Something to add to the words; it hops when it has come. */
export function ToolTile({ icon, label, presence, onPress }: Props) {
  // Made once and kept: with a fresh value on each render, a running hop would move one that the
  // icon no longer follows.
  const [scale] = useState(() => new Animated.Value(1));
  // Begins with the first presence, so a tile that appears as 'new' stays still, while 'none' or
  // 'saved' turning to 'new' hops.
  const before = useRef(presence);
  useEffect(() => {
    if (presence === 'new' && before.current !== 'new') bounce(scale).start();
    // Noted after the comparison, or the change would never be seen.
    before.current = presence;
  }, [presence, scale]);
  const isTablet = useShape().startsWith('tablet');
  const { ink, fill } = LOOKS[presence];
  return (
    <Tap
      label={label}
      accessibilityState={{ selected: presence !== 'none' }}
      onPress={onPress}
      style={[styles.tile, isTablet && styles.large, { backgroundColor: fill }]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon name={icon} size={isTablet ? 34 : 26} color={ink} />
      </Animated.View>
      <Txt bold center kind={isTablet ? 'small' : 'tiny'} lines={3} color={ink}>
        {label}
      </Txt>
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: childTouch,
    padding: space.xs,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  large: { minHeight: 88 },
});
