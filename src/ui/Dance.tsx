import { type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { Stillness } from '../platform/stillness';
import { type DanceName, moments, type Pose, poseOf } from './dances';
import { useCalm, useNativeDriver } from './motion';

export interface DanceProps {
  name: DanceName;
  /** How long a round takes. */
  seconds: number;
  /** The part of a round by which it is ahead of others. */
  ahead?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
/** Moves what is in it for as long as it can be seen. */
export function Dance({ name, seconds, ahead = 0, style, children }: DanceProps) {
  const [time] = useState(() => new Animated.Value(0));
  const isCalm = useCalm();
  const isStill = useContext(Stillness);
  useEffect(() => {
    if (isCalm || isStill) return;
    // On phones every round begins where the first one did.
    time.setValue(0);
    const duration = seconds * 1000;
    const round = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    });
    const rounds = Animated.loop(round);
    rounds.start();
    return () => rounds.stop();
  }, [time, seconds, isCalm, isStill]);
  const moving = useMemo(() => {
    const poses = moments.map((moment) => poseOf(name, (moment + ahead) % 1));
    const along = (field: keyof Pose) =>
      time.interpolate({ inputRange: moments, outputRange: poses.map((pose) => pose[field]) });
    const rotate = time.interpolate({
      inputRange: moments,
      outputRange: poses.map(({ turn }) => `${turn}deg`),
    });
    const transform = [
      { translateX: along('x') },
      { translateY: along('y') },
      { rotate },
      { scale: along('scale') },
    ];
    return { opacity: along('opacity'), transform };
  }, [time, name, ahead]);
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}
