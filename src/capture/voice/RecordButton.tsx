/*
 * Draws the elapsed time and one round button that starts or stops a recording, with a glow behind
 * it that follows the voice. It keeps no recording state: the parent passes isRecording and
 * seconds and changes them after onPress. The loudness comes through a store instead and drives an
 * animated value directly, so a change of level needs no new render here.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { timeFormatter } from '../../app/dates';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { glide } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import type { Store } from '../../ui/store';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { voiceTexts } from './texts';

interface Props {
  app: App;
  isRecording: boolean;
  seconds: number;
  /**
   * Expected between 0 and 1; the glow's scale is worked out for that range, and a higher level
   * would swell it beyond 1.6.
   */
  level: Store<number>;
  onPress: () => void;
}
const ROOM_FOR_A_FRIEND = 700;

/** The big red button; around it grows a glow as loud as the voice. */
export function RecordButton({ app, isRecording, seconds, level, onPress }: Props) {
  const { width, height } = useWindow();
  // The smallest of three bounds wins, so the button fits either way up: a window of 360 by 640
  // gives 129.6 (192 by height), one of 800 by 1280 stops at 170.
  const size = Math.min(height * 0.3, width * 0.36, 170);
  const glow = useRef(new Animated.Value(0)).current;
  // What subscribe returns becomes the effect's cleanup, so the listening ends with the button or
  // when another store is passed.
  useEffect(() => level.subscribe(() => glide(glow, level.get(), 100).start()), [level, glow]);
  const round = { width: size, height: size, borderRadius: size / 2 };
  // Silence leaves a thin rim at 1.05, level 0.5 gives 1.325 and full level 1.6. The glow is drawn
  // before the button and so lies behind it.
  const scale = glow.interpolate({ inputRange: [0, 1], outputRange: [1.05, 1.6] });
  return (
    <View style={styles.area}>
      {height > ROOM_FOR_A_FRIEND && (
        <Picture
          source={isRecording ? pictures.bearHappy : pictures.bearThinking}
          fit="contain"
          style={styles.friend}
        />
      )}
      <Txt bold kind="huge" color={isRecording ? colors.redDark : colors.inkSoft} style={styles.time}>
        {timeFormatter(seconds)}
      </Txt>
      <View>
        {isRecording && <Animated.View style={[styles.glow, round, { transform: [{ scale }] }]} />}
        <Tap
          label={say(app, voiceTexts, isRecording ? 'stop' : 'start')}
          give={0.9}
          onPress={onPress}
          style={[styles.button, round]}
        >
          <Icon name={isRecording ? 'stop' : 'microphone'} size={size * 0.42} color={colors.white} />
          <Txt bold color={colors.white}>
            {say(app, voiceTexts, isRecording ? 'stop' : 'start')}
          </Txt>
        </Tap>
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the time from shifting as it counts, and the glow is positioned
 * absolutely so that it takes no room in the layout.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: space.l },
  friend: { width: 130, height: 130 },
  time: { fontVariant: ['tabular-nums'] },
  glow: { position: 'absolute', backgroundColor: colors.red, opacity: 0.25 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.redDark,
    ...shadow.lifted,
  },
});
