/*
 * Lays out the lower edge in a row over the hill: room for the clock while there is one, the left
 * buttons, the friends, the right buttons. The middle takes what the others leave, and its
 * measured width goes to FootScene.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { space } from '../../ui/theme';
import { ClockRoom } from '../ClockRoom';
import { Hill } from '../land/Hill';
import { FootScene } from './FootScene';

interface Props {
  app: App;
  height: number;
  /** Nobody hops below another screen. */
  isSeen: boolean;
  left: ReactNode;
  right: ReactNode;
}
/** The lower edge of a child's home: buttons at both sides, and between them its friends. */
export function Foot({ app, height, isSeen, left, right }: Props) {
  // Zero until the first layout, which makes FootScene draw nobody. The measured View stays
  // mounted while isSeen is false, so the width is still known when the friends return.
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.foot}>
      <Hill />
      <ClockRoom app={app} />
      {left}
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.scene}>
        {isSeen && <FootScene height={height} room={room} />}
      </View>
      {right}
    </View>
  );
}
/**
 * The negative margin of the scene undoes the padding of the foot, so the friends stand on the
 * very edge.
 */
const styles = StyleSheet.create({
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: space.xs, padding: space.s },
  scene: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', marginBottom: -space.s },
});
