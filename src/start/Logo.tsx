import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { waits } from '../app/waits';
import { glide } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { type Shape, shapeOf } from '../ui/shape';
import { colors } from '../ui/theme';
import { useWindow } from '../ui/window';

/** The window's width through this is the logo's side. */
const PART: Record<Shape, number> = { phone: 4, phoneAcross: 8, tablet: 6, tabletAcross: 8 };

export interface LogoProps {
  /** It fades, with the white page around it. */
  isLeaving: boolean;
}
/** What the way in looks like. */
export function Logo({ isLeaving }: LogoProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    glide(opacity, isLeaving ? 0 : 1, waits.logoLeaves).start();
  }, [opacity, isLeaving]);
  const { width, height } = useWindow();
  const side = width / PART[shapeOf(width, height)];
  return (
    <Animated.View style={[styles.page, { opacity }]}>
      {/* Ahead of the white around it, so that it doesn't lie over what comes. */}
      <Animated.View style={{ opacity }}>
        <Picture
          source={pictures.logo}
          fit="contain"
          label="PlumGrove"
          style={{ width: side, height: side }}
        />
      </Animated.View>
    </Animated.View>
  );
}
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
