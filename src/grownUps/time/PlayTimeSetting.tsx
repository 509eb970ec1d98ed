/*
 * Lets a grown-up choose how many minutes the child may play alone, then start that limit or end a
 * running one. The number lives in this component while it is being changed by slider or buttons;
 * it reaches startPlayLimit when the start button is pressed. Starting and ending both go through
 * withSameGrownUp first. Closing the dialog calls neither, so a number that was not started has no
 * effect on the limit.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { withSameGrownUp } from '../../app/grownUp';
import { closeDialog } from '../../app/openDialogs';
import { wordsOf } from '../../app/texts/dialogWords';
import { heardLength } from '../../app/texts/lengths';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { letters } from '../../ui/letters';
import { RoundButton } from '../../ui/RoundButton';
import { Slider } from '../../ui/Slider';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { openOutside } from '../openOutside';
import { dailyMinutes } from './childsDay';
import { endPlayLimit, fewerMinutes, LONGEST_PLAY, moreMinutes, startPlayLimit } from './playTime';

declare module '../../app/dialogProps' {
  interface DialogProps {
    PlayTimeSetting: object;
  }
}

/** In minutes: as many as most families would choose, for whoever starts it at once. */
const FIRST_CHOICE = 30;

/** How long may the child play alone today? */
export function PlayTimeSetting({ app }: { app: App }) {
  const say = wordsOf(app);
  const { timeSetting, healthAdvice, language, asyncStorage } = app.state;
  // The first of these that is not 0 wins: a running limit, then the child's daily minutes, then
  // the first choice. With no limit and 45 daily minutes it opens at 45; with neither, at 30. It
  // is read at the first drawing, so a later change of the limit does not move the slider.
  const [minutes, setMinutes] = useState(
    timeSetting || dailyMinutes(app, asyncStorage.id ?? '') || FIRST_CHOICE,
  );
  // The promise of the change is dropped on purpose with void: the dialog does not wait for it to
  // finish.
  const settle = (change: () => Promise<void>) => withSameGrownUp(app, 'TIMESETTING', () => void change());
  // Both round buttons work on the number as last drawn. How far a press goes, and where it stops,
  // is up to the function handed in.
  const step = (icon: 'minus' | 'plus', label: string, change: (minutes: number) => number) => (
    <RoundButton
      icon={icon}
      label={label}
      fill={colors.greenPale}
      color={colors.greenDark}
      size={48}
      onPress={() => setMinutes(change(minutes))}
    />
  );
  // Held across, a phone has room for it only so.
  const isLow = useShape() === 'phoneAcross';
  // Made once and placed once: in the foot of the dialog on a phone held across, otherwise below
  // the slider. The button for stopping appears just while a limit is set.
  const start = (
    <View style={styles.row}>
      {timeSetting > 0 && (
        <Button
          kind="plain"
          title={say('stopTimer')}
          onPress={() => settle(() => endPlayLimit(app))}
          style={styles.button}
        />
      )}
      <Button
        title={say('startTimer')}
        onPress={() => settle(() => startPlayLimit(app, minutes))}
        style={styles.button}
      />
    </View>
  );
  // The large number is hidden from screen readers because the slider carries the same value in
  // words. heardLength is given seconds, so 30 minutes go in as 1800.
  return (
    <Dialog
      title={say('setupTimer')}
      onClose={() => closeDialog(app, 'PlayTimeSetting')}
      foot={isLow && start}
    >
      <Txt center kind="small" color={colors.inkSoft}>
        {say('appWillBeLocked')}
      </Txt>
      <View style={isLow ? styles.row : styles.column}>
        <View aria-hidden style={styles.minutes}>
          <Txt bold kind="huge" color={colors.greenDark} style={styles.number}>
            {minutes}
          </Txt>
          <Txt>{say('minute')}</Txt>
        </View>
        <View style={[styles.row, isLow && styles.beside]}>
          {step('minus', say('lessTime'), fewerMinutes)}
          <Slider
            label={say('setupTimer')}
            valueText={heardLength(language, minutes * 60)}
            min={1}
            max={LONGEST_PLAY}
            step={1}
            value={minutes}
            onChange={setMinutes}
          />
          {step('plus', say('moreTime'), moreMinutes)}
        </View>
      </View>
      {!isLow && start}
      <Button
        small
        kind="quiet"
        title={say('referenceLink')}
        onPress={() => void openOutside(app, healthAdvice[language])}
      />
    </Dialog>
  );
}
const styles = StyleSheet.create({
  minutes: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: space.s },
  number: letters(56),
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  column: { gap: space.m },
  beside: { flex: 1 },
  button: { flex: 1, paddingHorizontal: space.m },
});
