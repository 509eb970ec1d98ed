import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { space } from '../../ui/theme';
import { Hill } from '../land/Hill';
import { childTexts } from '../texts';
import { FootScene } from './FootScene';

interface Props {
  app: App;
  height: number;
  /** Somebody has touched one of the friends. */
  onTouch: (friend: View | null) => void;
  left: ReactNode;
  right: ReactNode;
}
/** The lower edge of a child's home: buttons at both sides, and between them its friends. */
export function ChildHomeFoot({ app, height, onTouch, left, right }: Props) {
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.foot}>
      <Hill />
      {left}
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.scene}>
        <FootScene {...{ height, room, onTouch }} label={say(app, childTexts, 'whatComes')} />
      </View>
      {right}
    </View>
  );
}
const styles = StyleSheet.create({
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: space.xs, padding: space.s },
  scene: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', marginBottom: -space.s },
});
