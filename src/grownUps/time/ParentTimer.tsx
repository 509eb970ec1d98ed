/*
 * Covers the screen during a recess with the sleeping bear, a ring that fills as the rest passes,
 * and a button for grown-ups. The time left comes from the store of the running turn, so the clock
 * redraws as that store changes. Nothing here counts down or closes the dialog at zero; the button
 * merely opens ParentUnlocker.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { sayAloud } from '../../app/aloud';
import { clockText } from '../../app/dates';
import { openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { takeDisplay } from '../../platform/takeDisplay';
import { Button } from '../../ui/Button';
import { Layer } from '../../ui/Layer';
import { Ring } from '../../ui/Ring';
import { useStore } from '../../ui/store';
import { TapSound } from '../../ui/TapSound';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { parentalTexts } from '../texts';
import { Asleep } from './Asleep';
import { minutesOf, turnOf } from './recess';

declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentTimer: object;
  }
}

/** The recess: eyes rest until it is over, or until a grown-up ends it. */
export function ParentTimer({ app }: { app: App }) {
  // In seconds. Without a turn it is 0, which draws a full ring.
  const left = useStore(turnOf(app))?.recessTimeLeft ?? 0;
  // The setting is in minutes, the time left in seconds. For a rest of 5 minutes this is 300, and
  // with 75 left the ring stands at 100 - 7500 / 300 = 75 percent.
  const whole = 60 * minutesOf(app, 'newRecessTime');
  const sentence = say(app, parentalTexts, 'eyesAreTired');
  // Depends on the sentence, not on the time left: otherwise it would be spoken anew at each tick.
  useEffect(() => sayAloud(app, sentence), [app, sentence]);
  useEffect(takeDisplay, []);
  return (
    <TapSound.Provider value="tap">
      <Layer veil="rgba(12,22,52,0.94)">
        <Asleep title={sentence} text={say(app, parentalTexts, 'screenTooLong')}>
          <View style={styles.row}>
            <Ring size={76} line={7} percent={100 - (left * 100) / whole} color="#ffd352" ground="#3c4a7c">
              <Txt inBar bold kind="small" color={colors.white}>
                {clockText(left)}
              </Txt>
            </Ring>
            <Button
              title={say(app, parentalTexts, 'unlock')}
              icon="lock"
              kind="plain"
              color={colors.orange}
              onPress={() => openDialog(app, 'ParentUnlocker')}
            />
          </View>
        </Asleep>
      </Layer>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.l,
    rowGap: space.s,
    padding: space.s,
  },
});
