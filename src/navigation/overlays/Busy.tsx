/*
 * Lays a tappable sign over the screens while the app is busy, and lends its bare box to other
 * panels. Busy itself only decides whether the sign is mounted: any value but zero in openWindows
 * takes it away. Once the windows are closed, a new Sign is mounted, and its colour, its start
 * time and its timer for the spoken word all begin afresh.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { uncover } from '../../app/busy';
import { tabBarHeight } from '../../app/layout';
import { waits } from '../../app/waits';
import { announce } from '../../platform/heard';
import { closeWord, waitWord } from '../../ui/closeWord';
import { useGoing } from '../../ui/FirstMoment';
import { DOUBLE_TAP } from '../../ui/goingOn';
import { openWindows } from '../../ui/openWindows';
import { useStore } from '../../ui/store';
import { Touchable } from '../../ui/Touchable';
import { BusySign, oneOf } from './BusySign';

const COLORS = [
  ...[
    '#d2eb34',
    '#34ebd6',
    '#95d7f5',
    '#c199e8',
    '#f562e6',
    '#fa6b6b',
    '#ff873d',
    '#ffdd00',
    '#b6eb6c',
    '#40ede7',
  ],
  ...[
    '#7fa5f5',
    '#d8a6f5',
    '#ff1c46',
    '#ff4f1f',
    '#c6f551',
    '#51f567',
    '#51f5f5',
    '#47e0ff',
    '#3ca4fa',
    '#ff75b6',
  ],
];

/** The sign that the app is busy, in another colour each time. */
export function BusyBox() {
  // Picked in the initializer, so the colour holds while the box is mounted; picked in the render
  // itself, it would change with every update.
  const [color] = useState(() => oneOf(COLORS));
  return (
    <View style={styles.box}>
      <BusySign size={46} color={color} />
    </View>
  );
}

interface Props {
  app: App;
  hasTabBar: boolean;
}
/** Covers the screens, but for the tab bar, until the app has its answer or somebody taps it away. */
export const Busy = (props: Props) => (useStore(openWindows) ? null : <Sign {...props} />);

const Sign = ({ app, hasTabBar }: Props) => {
  // The moment of mounting: useState calls Date.now once and keeps the result, against which taps
  // are measured.
  const [since] = useState(Date.now);
  const word = useStore(waitWord);
  // The word is announced only if the wait lasts for waits.busyIsTold. A sign that goes earlier
  // clears its timer and stays silent; a change of the word starts the count again.
  useEffect(() => {
    const timer = setTimeout(announce, waits.busyIsTold, word);
    return () => clearTimeout(timer);
  }, [word]);
  useGoing();
  // The cover ends above the tab bar, so the tabs can still be pressed: a bar of 50 over a safe
  // height of 34 leaves 84 free.
  const bottom = hasTabBar ? tabBarHeight(app.state) + app.state.safeBottomHeight : 0;
  // A tap within DOUBLE_TAP of mounting does nothing, since it may be the second half of the tap
  // that started the work.
  const onPress = () => Date.now() - since > DOUBLE_TAP && uncover(app);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={word}
      accessibilityHint={useStore(closeWord)}
      onPress={onPress}
      style={[styles.layer, { bottom }]}
    >
      <BusyBox />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 100,
    height: 100,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.65)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
