import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Cover } from '../../ui/Cover';
import { useWindow } from '../../ui/window';

interface Props {
  /** What a screen reader calls it; by itself its first heading. */
  name?: string;
  onClose: () => void;
  children: ReactNode;
}
/** Lies over the station's page and takes every touch. */
export const HallCover = ({ onClose, ...props }: Props) => (
  <Cover {...props} onEscape={onClose} style={styles.cover} />
);

/** The largest size of these proportions that leaves some of the station in view, below a bar of that height. */
export function useFrameSize(ratio: number, bar = 0): { width: number; height: number } {
  const window = useWindow();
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
