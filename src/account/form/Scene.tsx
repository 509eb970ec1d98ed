import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';
import { Wide } from '../../ui/Wide';

interface SceneProps {
  /** The animals stand on both sides: for a window wide enough to leave them in view. */
  hasAnimals?: boolean;
  children: ReactNode;
}
/** The grove behind everything that is asked of somebody who isn't signed in. */
export function Scene({ hasAnimals, children }: SceneProps) {
  const grove = hasAnimals ? pictures.groveLandscape : pictures.childHomeBackground;
  return (
    <Wide style={styles.scene}>
      <Picture source={grove} style={StyleSheet.absoluteFill} />
      {children}
    </Wide>
  );
}
const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: colors.greenPale } });
