import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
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
/** Moves what is in it for as long as it is there. */
export function Dance({ name, seconds, ahead = 0, style, children }: DanceProps) {
  const [time] = useState(() => new Animated.Value(0));
  const isCalm = useCalm();
  useEffect(() => {
    if (isCalm) return;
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
  }, [time, seconds, isCalm]);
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
