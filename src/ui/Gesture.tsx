import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useCalm, useNativeDriver } from './motion';

interface Steps {
  ms: number;
  property: 'translateX' | 'translateY' | 'rotate' | 'scale';
  /** Begins and ends where the thing stands. */
  steps: number[] | string[];
}
const MOVES = {
  /** For joy. */
  jump: { ms: 1100, property: 'translateY', steps: [0, -12, -16, -12, 0, -9, -12, -9, 0, -5, 0] },
  /** A head that says "nearly". */
  sway: { ms: 700, property: 'rotate', steps: ['0deg', '-9deg', '7deg', '-4deg', '0deg'] },
  shake: { ms: 500, property: 'translateX', steps: [0, -9, 8, -6, 4, 0] },
  /** Comes forward, and stays there a little. */
  peek: { ms: 1600, property: 'scale', steps: [1, 1.14, 1.08, 1.12, 1.12, 1.12, 1.12, 1] },
  pop: { ms: 500, property: 'scale', steps: [1, 1.12, 0.97, 1.04, 1] },
} satisfies Record<string, Steps>;
export type GestureName = keyof typeof MOVES;

interface Props {
  /** Plays once each time it changes, or `again` does. */
  does?: GestureName;
  again?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** Something that answers with a short movement. */
export function Gesture({ does, again, style, children }: Props) {
  const time = useRef(new Animated.Value(0)).current;
  const isCalm = useCalm();
  useEffect(() => {
    time.setValue(0);
    if (!does || isCalm) return;
    const move = Animated.timing(time, {
      toValue: 1,
      duration: MOVES[does].ms,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    });
    move.start();
    return () => move.stop();
  }, [does, again, time, isCalm]);

  const { property, steps }: Steps = MOVES[does ?? 'pop'];
  const moved = time.interpolate({
    inputRange: steps.map((_, step) => step / (steps.length - 1)),
    outputRange: steps,
  });
  return (
    <Animated.View style={[style, { transform: [{ [property]: moved }] } as object]}>
      {children}
    </Animated.View>
  );
}
