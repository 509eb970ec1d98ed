import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';

interface SceneProps {
  /** Somebody stands in front already. */
  empty?: boolean;
  children: ReactNode;
}
/** The grove behind everything that is asked of somebody who isn't signed in. */
export function Scene({ empty, children }: SceneProps) {
  const { width, height } = useWindowDimensions();
  const withAnimals = width > height ? pictures.groveLandscape : pictures.grovePortrait;
  return (
    <View style={styles.scene}>
      <Picture source={empty ? pictures.childHomeBackground : withAnimals} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: colors.greenPale } });
