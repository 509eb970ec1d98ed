import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../ui/Picture';

interface Props {
  /** An address, or one of the app's own pictures. */
  picture?: string | number;
  children: ReactNode;
}
/** Each player has a place of its own behind its lessons. */
export const Stage = ({ picture, children }: Props) => (
  <View style={styles.stage}>
    {picture && <Picture source={picture} style={StyleSheet.absoluteFill} />}
    {children}
  </View>
);
const styles = StyleSheet.create({ stage: { flex: 1, overflow: 'hidden' } });
