import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { sayAloud } from '../app/aloud';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { Dance } from '../ui/Dance';
import { Dialog } from '../ui/Dialog';
import { onSize } from '../ui/onSize';
import { Picture } from '../ui/Picture';
import { Touchable } from '../ui/Touchable';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { Waver } from '../ui/Waver';
import { useWindow } from '../ui/window';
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

/** As narrow as any dialog, until it is measured. */
const NARROW = 200;

/** The bear waves for a grown-up to come: this one is for a large and a small hand. */
export function GrownUpNeeded({ app, picture }: Props & { app: App }) {
  const { height } = useWindow();
  const [room, setRoom] = useState(NARROW);
  // The bear, the picture, and the hands that reach out of it.
  const side = Math.min((room - space.s - space.m) / 2, height * 0.42, 260);
  const sentence = say(app, childTexts, 'withGrownUp');
  const speak = useCallback(() => sayAloud(app, sentence), [app, sentence]);
  useEffect(speak, [speak]);
  return (
    <Dialog isForChild title={sentence} onClose={() => closeDialog(app, 'GrownUpNeeded')}>
      <Touchable
        accessible={false}
        onPress={speak}
        onLayout={onSize(({ width }) => setRoom(width))}
        style={styles.scene}
      >
        <Waver friend="bear" height={side} seconds={1} />
        <View style={[styles.card, { width: side, height: side * 0.75 }]}>
          <Picture source={picture} style={styles.picture} />
          <Dance name="sway" seconds={1.6} style={styles.hands}>
            <Picture source={childPictures.hands} fit="contain" />
          </Dance>
        </View>
      </Touchable>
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
  // In the corner, where they hide nobody's face.
  hands: { position: 'absolute', right: -space.m, bottom: -space.xl, width: '44%', height: '56%' },
});
