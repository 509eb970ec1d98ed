import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { glide } from '../ui/motion';
import { logoStands } from './firstSight';
import { Logo } from './Logo';

/** The logo over everything, until the first screen stands behind it; then it gives way in one movement. */
export function Curtain({ isReady }: { isReady: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isGone, setGone] = useState(false);
  useEffect(() => {
    if (isReady) glide(opacity, 0, 300, logoStands()).start(() => setGone(true));
  }, [isReady, opacity]);
  if (isGone) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Logo />
    </Animated.View>
  );
}
