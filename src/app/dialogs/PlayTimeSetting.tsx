/*
 * Lets a parent choose the minutes of play by slider or by the two round buttons, then start or
 * stop the limit. The choice lives in the app's state and not in the component, so what is drawn
 * here follows `timeSetting`, and the functions of `../playTimer` find it there when a button
 * calls them.
 */
import { StyleSheet, View } from 'react-native';
import { links } from '../../platform/links';
import { Button } from '../../ui/Button';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { RoundButton } from '../../ui/RoundButton';
import { Slider } from '../../ui/Slider';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import type { App } from '../App';
import { refreshSettings } from '../gate';
import {
  closeTimeSetting,
  endPlayLimit,
  fewerMinutes,
  LONGEST_PLAY,
  moreMinutes,
  startPlayLimit,
} from '../playTimer';
import { closeWord, wordsOf } from './words';

/** How long may the child play alone today? */
export default function PlayTimeSetting({ app }: { app: App }) {
  const say = wordsOf(app);
  const { timeSetting, healthAdvice, language } = app.state;
  // Slider and round buttons both write through here, which keeps `timeSetting` and
  // `tempTimeSetting` equal after each choice.
  const set = (minutes: number) => app.setState({ timeSetting: minutes, tempTimeSetting: minutes });
  // A `timeSetting` of 0 is drawn as 1, since the slider begins there, but the state stays 0 until
  // something is moved, and the stop button is missing until then. The round buttons count from
  // the state, not from the number drawn. While the slider moves, a repeated value is passed over,
  // which spares a render; `timeChanging` is up from start to end, and the list of settings is
  // refreshed only after it is down.
  return (
    <Layer veil="rgba(255,255,255,0.75)">
      <DialogFrame
        title={say('setupTimer')}
        closeLabel={closeWord(app)}
        onClose={() => closeTimeSetting(app)}
      >
        <Txt center kind="small" color={colors.inkSoft}>
          {say('appWillBeLocked')}
        </Txt>
        <View style={styles.minutes}>
          <Txt bold kind="huge" color={colors.greenDark} style={styles.number}>
            {timeSetting || 1}
          </Txt>
          <Txt>{say('minute')}</Txt>
        </View>
        <View style={styles.row}>
          <RoundButton
            icon="minus"
            label="−"
            fill={colors.greenPale}
            color={colors.greenDark}
            size={48}
            onPress={() => set(fewerMinutes(timeSetting))}
          />
          <Slider
            label={say('setupTimer')}
            min={1}
            max={LONGEST_PLAY}
            step={1}
            value={timeSetting || 1}
            onStart={() => app.put({ timeChanging: true })}
            onChange={(minutes) => minutes !== app.state.timeSetting && set(minutes)}
            onEnd={() => app.setState({ timeChanging: false }, () => refreshSettings(app))}
          />
          <RoundButton
            icon="plus"
            label="+"
            fill={colors.greenPale}
            color={colors.greenDark}
            size={48}
            onPress={() => set(moreMinutes(timeSetting))}
          />
        </View>
        <View style={styles.row}>
          {timeSetting > 0 && (
            <Button
              kind="plain"
              title={say('stopTimer')}
              onPress={() => endPlayLimit(app)}
              style={styles.button}
            />
          )}
          <Button title={say('startTimer')} onPress={() => startPlayLimit(app)} style={styles.button} />
        </View>
        <Button
          small
          kind="quiet"
          title={say('referenceLink')}
          onPress={() => void links.open(healthAdvice[language])}
        />
      </DialogFrame>
    </Layer>
  );
}
/**
 * The baseline puts the word for minutes on the foot of the large number. Each button has `flex:
 * 1`, so the two share the row evenly, and the start button fills it when it is alone.
 */
const styles = StyleSheet.create({
  minutes: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: space.s },
  number: { fontSize: 56, lineHeight: 66 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  button: { flex: 1, paddingHorizontal: space.m },
});
