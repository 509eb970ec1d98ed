import { useCallback, useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../app/App';
import { sayAloud } from '../app/aloud';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { Dance } from '../ui/Dance';
import { Dialog } from '../ui/Dialog';
import { Picture } from '../ui/Picture';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { Waver } from '../ui/Waver';
import { childPictures } from './pictures';
import { childTexts } from './texts';

interface Props {
  /** Of what the child can't do alone. */
  picture?: string | null;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    GrownUpNeeded: Props;
  }
}

/** The bear waves for a grown-up to come: this one is for a large and a small hand. */
export function GrownUpNeeded({ app, picture }: Props & { app: App }) {
  const { width, height } = useWindowDimensions();
  const side = Math.min(width * 0.34, height * 0.42, 260);
  const sentence = say(app, childTexts, 'withGrownUp');
  const speak = useCallback(() => sayAloud(app, sentence), [app, sentence]);
  useEffect(speak, [speak]);
  return (
    <Dialog isForChild title={sentence} onClose={() => closeDialog(app, 'GrownUpNeeded')}>
      <Pressable accessible={false} onPress={speak} style={styles.scene}>
        <Waver friend="bear" height={side} seconds={1} />
        <View style={[styles.card, { width: side, height: side * 0.75 }]}>
          <Picture source={picture} style={styles.picture} />
          <Dance name="sway" seconds={1.6} style={styles.hands}>
            <Picture source={childPictures.hands} fit="contain" />
          </Dance>
        </View>
      </Pressable>
      <Txt center kind="small" color={colors.inkSoft}>
        {say(app, childTexts, 'whereTogether')}
      </Txt>
    </Dialog>
  );
}
const styles = StyleSheet.create({
  scene: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: space.s },
  card: { marginBottom: space.l },
  picture: { flex: 1, borderRadius: radius.m },
  hands: { position: 'absolute', right: -space.m, bottom: -space.l, width: '56%', height: '70%' },
});
