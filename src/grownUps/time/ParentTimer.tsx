import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../../app/App';
import { clockText } from '../../app/dates';
import { openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useStore } from '../../ui/store';
import { TapSound } from '../../ui/TapSound';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { type ParentalText, parentalTexts } from '../texts';
import { turnOf } from './recess';

declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentTimer: object;
  }
}

/** The recess: eyes rest until it is over, or until a grown-up ends it. */
export function ParentTimer({ app }: { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  const { width, height } = useWindowDimensions();
  const [showsTime, showTime] = useState(false);
  const left = useStore(turnOf(app))?.recessTimeLeft ?? 0;
  const side = Math.min(width * 0.7, height * 0.45);
  return (
    <TapSound.Provider value="tap">
      <Layer veil="rgba(12,22,52,0.9)">
        <Picture source={pictures.sleepingBear} fit="contain" style={{ width: side, height: side * 0.77 }} />
        <Txt bold kind="title" center color={colors.white} style={styles.words}>
          {text('title1') + text('title2')}
        </Txt>
        <View style={styles.buttons}>
          <Button
            title={showsTime ? clockText(left) : text('iGotIt')}
            color={colors.blue}
            onPress={() => showTime(!showsTime)}
            style={styles.button}
          />
          <Button
            title={text('unlock')}
            icon="lock"
            color={colors.orange}
            onPress={() => openDialog(app, 'ParentUnlocker')}
            style={styles.button}
          />
        </View>
      </Layer>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  words: { maxWidth: 640, padding: space.l },
  buttons: { flexDirection: 'row', gap: space.m, padding: space.s },
  button: { minWidth: 150, minHeight: 60, paddingHorizontal: space.l },
});
