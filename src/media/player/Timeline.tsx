/*
 * Draws the time passed, a slider and the whole length in one line. It holds no position itself:
 * the slider reports to `onMove` and `onRelease`, and the new place comes back as `progress`.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { heardLength } from '../../app/texts/lengths';
import { Slider } from '../../ui/Slider';
import { TimeText } from './TimeText';
import { playerTexts } from './texts';

/** How far one press leads, in seconds. */
export const STEP = 5;

interface Props {
  language: Language;
  progress: number;
  duration: number;
  playableDuration: number;
  onMove: (seconds: number) => void;
  onRelease?: (seconds: number) => void;
}
/** Where a film or a sound is, between the time that has passed and the whole. */
export function Timeline({ language, progress, duration, playableDuration, onMove, onRelease }: Props) {
  // Lengths for the screen reader only; the two clocks beside the slider are hidden from it.
  const length = (seconds: number) => heardLength(language, seconds);
  // Both clocks get `duration` as their whole, so they agree on showing hours: 65 of 600 seconds
  // reads 01:05 and 10:00. Without a length the slider is disabled.
  return (
    <View style={styles.line}>
      <TimeText seconds={progress} whole={duration} />
      <Slider
        label={textOf(playerTexts, language, 'position')}
        valueText={textOf(playerTexts, language, 'reached', {
          at: length(progress),
          whole: length(duration),
        })}
        value={progress}
        max={duration}
        keyStep={STEP}
        loaded={playableDuration}
        disabled={duration === 0}
        onChange={onMove}
        onEnd={onRelease}
      />
      <TimeText seconds={duration} whole={duration} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
});
