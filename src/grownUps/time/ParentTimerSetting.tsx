/*
 * Lets a grown-up switch the recess timer on or off and choose the minutes of play and of rest.
 * Changes pass through withSameGrownUp before they reach switchTimer or chooseMinutes, and the
 * sheet then shows what the app's state holds. The wheel lies over the sheet while a field is
 * being chosen. Closing takes one of two ways, depending on whether a rest is running and a
 * grown-up is still there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { hasCompany, withSameGrownUp } from '../../app/grownUp';
import { closeDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { DialogFrame } from '../../ui/DialogFrame';
import { Icon } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { TapSound } from '../../ui/TapSound';
import { Toggle } from '../../ui/Toggle';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { Wheel } from '../../ui/wheelPicker';
import { type ParentalText, parentalTexts } from '../texts';
import { closeTimerSetting, isResting, minutesOf } from './recess';
import { chooseMinutes, LONGEST, type Minutes, switchTimer } from './timerSetting';

/**
 * Merges this dialog's name into the shared list of dialogs. It asks for no props of its own
 * beyond the app.
 */
declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentTimerSetting: object;
  }
}

/** How long may the child play before a rest, and how long is that? What is chosen counts once the sheet is closed. */
export function ParentTimerSetting({ app }: { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  // Which of the two lengths the wheel is open for; undefined means that the wheel is closed.
  // Going back then closes the wheel first and leaves the sheet open.
  const [choosing, setChoosing] = useState<Minutes>();
  const isOn = app.state.useParentTimer;
  // The change is handed over as a function, not carried out here, so withSameGrownUp decides when
  // it runs.
  const settle = (change: () => void) => withSameGrownUp(app, 'TIMESETTING', change);
  // A rest that has begun since the grown-up went goes on.
  const isLeft = () => isResting(app) && !hasCompany(app);
  // Asked at the moment of closing, since a rest may begin while the sheet is open. If one is
  // running and no grown-up is there, just the sheet goes and the rest stays; otherwise
  // closeTimerSetting does the closing.
  const close = () => (isLeft() ? closeDialog(app, 'ParentTimerSetting') : void closeTimerSetting(app));
  return (
    <TapSound.Provider value="tap">
      <Layer onBack={choosing ? () => setChoosing(undefined) : close}>
        <DialogFrame title={text('screenTime')} onClose={close} widest={540}>
          <View style={styles.switch}>
            <Picture source={pictures.sleepingBear} fit="contain" style={styles.bear} />
            <Toggle
              label={text('screenTime')}
              isOn={isOn}
              color={colors.blue}
              onChange={(on) => settle(() => switchTimer(app, on))}
            />
          </View>
          {isOn ? <Sentence app={app} onChoose={setChoosing} /> : <Txt center>{text('offHint1')}</Txt>}
          <Txt center kind="small" color={colors.inkSoft}>
            {text('offHint2')}
          </Txt>
          {isOn && (
            <Txt center kind="small" color={colors.inkSoft}>
              {say(app, parentalTexts, 'onHint2', { minutes: minutesOf(app, 'newPlayTime') })}
            </Txt>
          )}
        </DialogFrame>
        {choosing && (
          <Wheel
            title={text('select')}
            confirm={text('confirm')}
            cancel={text('cancel')}
            labels={Array.from({ length: LONGEST }, (_, place) =>
              say(app, parentalTexts, 'minutes', { minutes: place + 1 }),
            )}
            selected={minutesOf(app, choosing) - 1}
            onConfirm={(place) => {
              // The wheel counts places from 0, minutes start at 1: 25 minutes are shown as place
              // 24 and come back as 24 + 1. The field is fixed in this function, so clearing the
              // choice on the next line does not disturb a change that runs later.
              settle(() => chooseMinutes(app, choosing, place + 1));
              setChoosing(undefined);
            }}
            onCancel={() => setChoosing(undefined)}
          />
        )}
      </Layer>
    </TapSound.Provider>
  );
}

/** English names the rest first, Chinese the play. */
function Sentence({ app, onChoose }: { app: App; onChoose: (minutes: Minutes) => void }) {
  // Built anew at each drawing, because reverse() changes the array itself; a shared one would
  // flip back and forth. With 20 minutes of play and 5 of rest, English reads "Rest for 5
  // minute(s) every 20 minute(s)", while Chinese names the 20 first.
  const order: Minutes[] = ['newPlayTime', 'newRecessTime'];
  if (app.state.language === 'english') order.reverse();
  // The spaces at the ends of the English pieces are cut off, as columnGap already sets the pieces
  // apart.
  const part = (key: ParentalText) => <Txt bold>{say(app, parentalTexts, key).trim()}</Txt>;
  // The name of the field is also the key of its label, such as "Rest: 5 min". The label tells
  // which length is meant, where the eye sees a bare number.
  const capsule = (field: Minutes) => {
    const minutes = minutesOf(app, field);
    return (
      <Tap
        label={say(app, parentalTexts, field, { minutes })}
        onPress={() => onChoose(field)}
        style={styles.capsule}
      >
        <Txt bold kind="large" color={colors.blueDark}>
          {minutes}
        </Txt>
        <Icon name="down" size={16} color={colors.blueDark} />
      </Tap>
    );
  };
  return (
    <View style={styles.sentence}>
      {part('setting1')}
      {capsule(order[0])}
      {part('setting2')}
      {capsule(order[1])}
      {part('setting3')}
    </View>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.l },
  bear: { width: 96, height: 74 },
  sentence: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: space.s,
    columnGap: 6,
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  capsule: {
    minWidth: 66,
    height: 44,
    borderRadius: radius.round,
    backgroundColor: colors.bluePale,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
