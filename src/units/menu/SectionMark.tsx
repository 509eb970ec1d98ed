/*
 * Shows a section's state as a coloured disc with a sign, and celebrates when that state turns to
 * 'done' while the mark is on screen. The effect compares the state with the one before, brings
 * out the stars and shrinks the disc. After `SEEN` milliseconds it springs the disc back to full
 * size and calls `onDone`.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { spring } from '../../ui/motion';
import { Stars } from '../../ui/Stars';
import { colors, radius, shadow } from '../../ui/theme';

export type CardState = 'new' | 'begun' | 'done';
const FILLS: Record<CardState, string> = { new: '#767676', begun: '#b86e00', done: colors.greenDark };
const SIGNS: Record<CardState, IconName> = { new: 'starEmpty', begun: 'star', done: 'check' };

/** The screen above has slid away by then. */
const SEEN = 350;

interface Props {
  size?: number;
  state: CardState;
  /** It has just been done. */
  onDone: () => void;
}
/** How far a child is with a section; whoever comes back from one that is done now is celebrated. */
export function SectionMark({ size = 36, state, onDone }: Props) {
  // Starts with the first state, so a section that is already done when the mark mounts gets no
  // celebration.
  const before = useRef(state);
  const scale = useRef(new Animated.Value(1)).current;
  const [isFresh, setFresh] = useState(false);
  useEffect(() => {
    const isNew = state === 'done' && before.current !== 'done';
    before.current = state;
    if (!isNew) return;
    setFresh(true);
    scale.setValue(0.2);
    const timer = setTimeout(() => {
      spring(scale, 1).start();
      onDone();
    }, SEEN);
    // Unmounting within the delay stops the timer, and `onDone` isn't called. A new `onDone`
    // clears it too, so it has to stay the same function between renders.
    return () => clearTimeout(timer);
  }, [state, scale, onDone]);

  return (
    <View style={{ width: size, height: size }}>
      {isFresh && <Stars delay={SEEN} />}
      <Animated.View style={[styles.disc, { backgroundColor: FILLS[state], transform: [{ scale }] }]}>
        <Icon name={SIGNS[state]} size={Math.round(size * 0.56)} color={colors.white} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    flex: 1,
    borderRadius: radius.round,
    borderWidth: 3,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.soft,
  },
});
