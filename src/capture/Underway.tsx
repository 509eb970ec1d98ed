import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../app/App';
import { closeDialog, openDialog } from '../app/openDialogs';
import { Layer } from '../ui/Layer';
import { repeat, useNativeDriver } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { Ring } from '../ui/Ring';
import { createStore, type Store, useStore } from '../ui/store';
import { Txt } from '../ui/Txt';
import { colors, radius, shadow, space } from '../ui/theme';

interface Props {
  percent: Store<number>;
  /** What is being done, and to what. */
  caption: string;
  picture: number;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    Underway: Props;
  }
}

/** Shows how far some longer work has come, until it ends. */
export async function underRing<T>(
  app: App,
  what: Omit<Props, 'percent'>,
  work: (tell: (percent: number) => void) => Promise<T>,
): Promise<T> {
  const percent = createStore(0);
  openDialog(app, 'Underway', { ...what, percent });
  return work(percent.set).finally(() => closeDialog(app, 'Underway'));
}

export function Underway({ percent, caption, picture }: Props & { app: App }) {
  const { width, height } = useWindowDimensions();
  const size = Math.min(Math.min(width, height) * 0.45, 240);
  const done = useStore(percent);
  return (
    <Layer>
      <View style={styles.card}>
        <Ring percent={done} size={size} color={colors.green} line={12}>
          <Hopping>
            <Picture source={picture} fit="contain" style={{ width: size * 0.4, height: size * 0.4 }} />
          </Hopping>
          <Txt bold kind="large" color={colors.greenDark}>{`${done}%`}</Txt>
        </Ring>
        <Txt bold center>
          {caption}
        </Txt>
      </View>
    </Layer>
  );
}

function Hopping({ children }: { children: ReactNode }) {
  const time = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const move = (toValue: number, easing: (value: number) => number) =>
      Animated.timing(time, { toValue, duration: 350, easing, useNativeDriver, isInteraction: false });
    const hops = repeat(
      Animated.sequence([move(-10, Easing.out(Easing.quad)), move(0, Easing.in(Easing.quad))]),
    );
    hops.start();
    return () => hops.stop();
  }, [time]);
  return <Animated.View style={{ transform: [{ translateY: time }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: space.m,
    padding: space.xl,
    borderRadius: radius.l + 6,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
});
