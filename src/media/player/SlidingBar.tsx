/*
 * Slides its children in and out at one edge and keeps them mounted meanwhile. The layout gives
 * the height, the height gives the distance, and the effect starts the glide. While away, the bar
 * is also put out of reach.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { waits } from '../../app/waits';
import { outOfReach } from '../../ui/Cover';
import { glide } from '../../ui/motion';
import { space } from '../../ui/theme';

interface Props {
  edge: 'top' | 'bottom';
  isShown: boolean;
  children: ReactNode;
}
/** A bar that leaves over the edge at which it lies. */
export function SlidingBar({ edge, isShown, children }: Props) {
  const [height, setHeight] = useState(0);
  const translateY = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Up is negative: a bar 60 high goes to -60 at the top and to 60 at the bottom.
    const away = edge === 'top' ? -height : height;
    glide(translateY, isShown ? 0 : away, waits.toolbarSlide).start();
  }, [edge, isShown, height, translateY]);
  return (
    <Animated.View
      {...outOfReach(!isShown)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { [edge]: 0, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, padding: space.s, backgroundColor: 'rgba(0,0,0,0.7)' },
});
