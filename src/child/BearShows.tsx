import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { sayAloud } from '../app/aloud';
import { FingerArea } from '../ui/FingerArea';
import { onSize } from '../ui/onSize';
import { Picture } from '../ui/Picture';

import { radius, space } from '../ui/theme';
import { Waver } from '../ui/Waver';
import { useWindow } from '../ui/window';

interface Props {
  app: App;
  /** Said at once, and again at each tap. */
  sentence: string;
  /** Of the lesson that it is about. */
  picture?: string | null;
  /** In the corner of the picture: what is the matter with it. */
  children: ReactNode;
}
/** As narrow as any dialog, until it is measured. */
const NARROW = 200;

/** For children who can't read yet: the bear waves beside a lesson, and says what is the matter. */
export function BearShows({ app, sentence, picture, children }: Props) {
  const { height } = useWindow();
  const [room, setRoom] = useState(NARROW);
  // The bear, the picture, and what reaches out of it.
  const side = Math.min((room - space.s - space.m) / 2, height * 0.42, 260);
  const speak = useCallback(() => sayAloud(app, sentence), [app, sentence]);
  useEffect(speak, [speak]);
  return (
    <FingerArea onPress={speak} onLayout={onSize(({ width }) => setRoom(width))} style={styles.scene}>
      <Waver friend="bear" height={side} seconds={1} />
      <View style={[styles.card, { width: side, height: side * 0.75 }]}>
        <Picture source={picture} style={styles.picture} />
        <View style={styles.corner}>{children}</View>
      </View>
    </FingerArea>
  );
}
const styles = StyleSheet.create({
  scene: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: space.s },
  card: { marginBottom: space.l },
  picture: { flex: 1, borderRadius: radius.m },
  // There it hides nobody's face.
  corner: { position: 'absolute', right: -space.m, bottom: -space.xl, width: '44%', height: '56%' },
});
