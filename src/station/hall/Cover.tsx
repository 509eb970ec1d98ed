import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Lies over the station's page and takes every touch. */
export const Cover = ({ children }: { children: ReactNode }) => <View style={styles.cover}>{children}</View>;

/** The largest size of these proportions that leaves some of the station in view, below a bar of that height. */
export function useFrameSize(ratio: number, bar = 0): { width: number; height: number } {
  const window = useWindowDimensions();
  const width = Math.min(window.width * 0.9, (window.height * 0.9 - bar) * ratio);
  return { width, height: width / ratio };
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
