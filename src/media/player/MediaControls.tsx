import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { type Pack, textOf } from '../../app/pack';
import { RoundButton, type RoundButtonProps } from '../../ui/RoundButton';
import { childTouch, colors, space, touch } from '../../ui/theme';
import { STEP, Timeline } from './Timeline';
import { type PlayerText, playerTexts } from './texts';

/** From this width on everything stands in one line. */
const WIDE = 560;

interface MediaControlsProps {
  language: Language;
  /** What the buttons are called. */
  texts?: Pack<PlayerText>;
  paused: boolean;
  progress: number;
  duration: number;
  playableDuration: number;
  onPlay: () => void;
  /** Goes back and forward by so many seconds; never past either end. */
  onSkip: (seconds: number) => void;
  onMove: (seconds: number) => void;
  onRelease?: (seconds: number) => void;
  /** Missing: there is none. */
  onPrevious?: () => void;
  onNext?: () => void;
  /** There is no height for two lines: what the slider does, too, gives way. */
  isTight?: boolean;
  /** What else belongs to the film; it stands in the line, too, where everything does. */
  children?: ReactNode;
}
/** Where the film is, and all that moves it. */
export function MediaControls({ language, paused, progress, duration, ...props }: MediaControlsProps) {
  const { texts = playerTexts, playableDuration, onMove, onRelease } = props;
  const [width, setWidth] = useState(0);
  const say = (key: PlayerText) => textOf(texts, language, key);
  const button = (icon: RoundButtonProps['icon'] & PlayerText, onPress?: () => void) => (
    <RoundButton
      icon={icon}
      label={say(icon)}
      // Four of them and the one that plays fit beside each other.
      size={Math.min(childTouch, Math.max(touch, (width - childTouch) / 4))}
      color={colors.white}
      onPress={onPress}
      disabled={!onPress}
      style={!onPress && styles.missing}
    />
  );
  // The slider does what these do.
  const isBrief = props.isTight === true && width < WIDE;
  const hasSkips = !isBrief && (width === 0 || width >= childTouch + 4 * touch);
  const back = Math.min(STEP, progress);
  const forward = Math.min(STEP, Math.max(0, duration - progress));
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={(isBrief || width >= WIDE) && styles.line}
    >
      <Timeline {...{ language, progress, duration, playableDuration, onMove, onRelease }} />
      <View style={styles.buttons}>
        {(!isBrief || props.onPrevious) && button('previous', props.onPrevious)}
        {hasSkips && button('back5', () => props.onSkip(-back))}
        <RoundButton
          icon={paused ? 'play' : 'pause'}
          label={say(paused ? 'play' : 'pause')}
          size={childTouch}
          color={colors.white}
          fill={colors.greenDark}
          onPress={props.onPlay}
        />
        {hasSkips && button('forward5', () => props.onSkip(forward))}
        {(!isBrief || props.onNext) && button('next', props.onNext)}
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row-reverse', alignItems: 'center', gap: space.m },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  missing: { opacity: 0.3 },
});
