/*
 * Shows a player's state as a play or pause button, a slider and the time left, and sends touches
 * back to that player. Position and length are read from its store, so the row keeps nothing of
 * its own. Dragging pauses first, seeks with each change and plays on release, even if it was
 * paused before.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { timeFormatter } from '../../app/dates';
import { say } from '../../app/talk';
import { heardLength } from '../../app/texts/lengths';
import { RoundButton } from '../../ui/RoundButton';
import { Slider } from '../../ui/Slider';
import { useStore } from '../../ui/store';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, space } from '../../ui/theme';
import { voiceTexts } from './texts';
import type { VoicePlayer } from './VoicePlayer';

/** Hear it again: play, where it stands, and how much is left. */
export function VoiceControls({ app, player }: { app: App; player: VoicePlayer }) {
  // While the length is still 0 the slider gets 0.1 as its maximum, so its range is never empty.
  // The time left stops at 0 should the position run past the length: 12.3 of 12 shows 0, not a
  // negative time.
  const { isPaused, at, length } = useStore(player.state);
  const word = say(app, voiceTexts, isPaused ? 'play' : 'pause');
  return (
    <View style={styles.row}>
      <RoundButton
        icon={isPaused ? 'play' : 'pause'}
        label={word}
        size={childTouch}
        color={colors.white}
        fill={isPaused ? colors.greenDark : colors.orangeDark}
        onPress={isPaused ? player.play : player.pause}
      />
      <Slider
        label={say(app, voiceTexts, 'play')}
        valueText={heardLength(app.state.language, at)}
        value={at}
        max={Math.max(length, 0.1)}
        onStart={player.pause}
        onChange={(value) => player.seek(value)}
        onEnd={player.play}
      />
      <Txt bold color={colors.inkSoft} style={styles.time}>
        {timeFormatter(Math.max(0, length - at))}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    width: '100%',
    maxWidth: 520,
    paddingHorizontal: space.l,
  },
  time: { fontVariant: ['tabular-nums'] },
});
