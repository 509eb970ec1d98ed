import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { App } from '../app/App';
import { glide } from '../ui/motion';
import { logoStands } from './firstSight';
import { Logo } from './Logo';

/** The logo over everything, until the first screen stands behind it; then it gives way in one movement. */
export function Curtain({ app, isReady }: { app: App; isReady: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isGone, setGone] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    glide(opacity, 0, 300, logoStands()).start(() => {
      setGone(true);
      app.setState({ isLogoUp: false });
    });
  }, [app, isReady, opacity]);
  if (isGone) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Logo />
    </Animated.View>
  );
}
