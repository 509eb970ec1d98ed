/*
 * Shows a dialog with a filling ring while longer work runs, and closes it when the waiting ends.
 * The work is handed the setter of a percent store that the dialog listens to, so progress reaches
 * the ring without opening the dialog anew. With ways to leave, somebody may also stop waiting
 * early; the work then goes on unless the caller's cancel ends it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { closeDialog, openDialog } from '../app/openDialogs';
import { waits } from '../app/waits';
import { Button } from '../ui/Button';
import { Layer } from '../ui/Layer';
import { repeat, useNativeDriver } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { Ring } from '../ui/Ring';
import { createStore, type Store, useStore } from '../ui/store';
import { Txt } from '../ui/Txt';
import { colors, radius, shadow, space } from '../ui/theme';
import { useWindow } from '../ui/window';

interface Props {
  percent: Store<number>;
  /** What is being done, and to what. */
  caption: string;
  picture: number;
  /** It goes on by itself: after a while somebody may leave it to that, or end it. The buttons say so. */
  ways?: { later: string; cancel: string };
  onLater?: () => void;
  onCancel?: () => void;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    Underway: Props;
  }
}

type What = Pick<Props, 'caption' | 'picture'>;
/**
 * What is told is shown unrounded, 42 as 42%, so the work should tell whole numbers up to 100.
 */
type Does<T> = (tell: (percent: number) => void) => Promise<T>;

/** Shows how far some longer work has come, until it ends. */
export function underRing<T>(app: App, what: What, work: Does<T>): Promise<T> {
  const percent = createStore(0);
  openDialog(app, 'Underway', { ...what, percent });
  // Closes after a failure as well, which still reaches the caller.
  return work(percent.set).finally(() => closeDialog(app, 'Underway'));
}
/** The same for work that goes on unseen; nothing when somebody has left it to itself, or had it ended. */
export function untilLater<T>(
  app: App,
  what: What & Required<Pick<Props, 'ways'>>,
  work: Does<T>,
  cancel: () => void,
): Promise<T | undefined> {
  const percent = createStore(0);
  // Stays pending until a button is pressed, so without one the work alone decides the race.
  const left = new Promise<undefined>((leave) => {
    const onLater = () => leave(undefined);
    // Ends in nothing, just as later does: only through its own cancel does the caller learn the
    // difference.
    const onCancel = () => {
      cancel();
      leave(undefined);
    };
    openDialog(app, 'Underway', { ...what, percent, onLater, onCancel });
  });
  // Work that loses the race runs on. Its result is dropped, and so is a later failure, which the
  // race has already taken charge of.
  return Promise.race([work(percent.set), left]).finally(() => closeDialog(app, 'Underway'));
}

export function Underway({ percent, caption, picture, ways, onLater, onCancel }: Props & { app: App }) {
  const { width, height } = useWindow();
  // Until this turns true the buttons are invisible and disabled; work that ends soon never offers
  // them.
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), waits.uploadIsLong);
    return () => clearTimeout(timer);
  }, []);
  // In a window of 400 by 800 the ring measures 180; at 800 by 1200 it would be 360 and is held at
  // 240.
  const size = Math.min(Math.min(width, height) * 0.45, 240);
  const done = useStore(percent);
  // Going back means later. Under underRing there is no onLater, so nothing is handed to the layer
  // for it.
  return (
    <Layer onBack={onLater}>
      <View style={styles.card}>
        <Ring percent={done} size={size} color={colors.green} line={12}>
          <Hopping>
            <Picture source={picture} fit="contain" style={{ width: size * 0.4, height: size * 0.4 }} />
          </Hopping>
          <Txt bold kind="large" color={colors.greenDark}>{`${done}%`}</Txt>
        </Ring>
        <Txt accessibilityRole="header" bold center>
          {caption}
        </Txt>
        {ways && (
          // Their place is there from the beginning: the card doesn't jump.
          <View style={[styles.ways, !isLong && styles.awaited]}>
            <Button kind="plain" title={ways.cancel} disabled={!isLong} onPress={() => onCancel?.()} />
            <Button
              kind="plain"
              icon="clock"
              title={ways.later}
              disabled={!isLong}
              onPress={() => onLater?.()}
            />
          </View>
        )}
      </View>
    </Layer>
  );
}

function Hopping({ children }: { children: ReactNode }) {
  // Kept across redraws, so the hopping runs on while the percentage changes.
  const time = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // An endless movement that counted as an interaction would hold up everything that waits for
    // interactions to end.
    const move = (toValue: number, easing: (value: number) => number) =>
      Animated.timing(time, { toValue, duration: 350, easing, useNativeDriver, isInteraction: false });
    // Up by 10 points while slowing down, then back while speeding up, as a ball does: 700 ms a
    // hop.
    const hops = repeat(
      Animated.sequence([move(-10, Easing.out(Easing.quad)), move(0, Easing.in(Easing.quad))]),
    );
    hops.start();
    return () => hops.stop();
  }, [time]);
  return <Animated.View style={{ transform: [{ translateY: time }] }}>{children}</Animated.View>;
}

/**
 * The awaited style only hides the buttons and would leave them open to touch, which is why they
 * are disabled as well.
 */
const styles = StyleSheet.create({
  card: {
    maxWidth: '92%',
    alignItems: 'center',
    gap: space.m,
    padding: space.xl,
    borderRadius: radius.l + 6,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  awaited: { opacity: 0 },
});
