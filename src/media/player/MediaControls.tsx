import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { RoundButton, type RoundButtonProps } from '../../ui/RoundButton';
import { Slider } from '../../ui/Slider';
import { useShape } from '../../ui/shape';
import { colors } from '../../ui/theme';
import { TimeText } from './TimeText';
import { type PlayerText, playerTexts } from './texts';

const STEP = 5;

export interface MediaControlsProps {
  language: Language;
  paused: boolean;
  progress: number;
  duration: number;
  playableDuration: number;
  onPlay: () => void;
  /** Goes back and forward by so many seconds; never past either end. */
  onSkip: (seconds: number) => void;
  onMove: (seconds: number) => void;
  onRelease?: () => void;
  /** Missing: there is none. */
  onPrevious?: () => void;
  onNext?: () => void;
}
/** Where the film is, and all that moves it. */
export function MediaControls({ language, paused, progress, duration, ...props }: MediaControlsProps) {
  const isTablet = useShape().startsWith('tablet');
  const say = (key: PlayerText) => textOf(playerTexts, language, key);
  const button = (icon: RoundButtonProps['icon'] & PlayerText, onPress?: () => void) => (
    <RoundButton
      icon={icon}
      label={say(icon)}
      size={isTablet ? 54 : 44}
      color={colors.white}
      onPress={onPress}
      disabled={!onPress}
      style={!onPress && styles.missing}
    />
  );
  const back = Math.min(STEP, progress);
  const forward = Math.min(STEP, Math.max(0, duration - progress));
  return (
    <View>
      <Slider
        label={say('position')}
        value={progress}
        max={duration}
        loaded={props.playableDuration}
        disabled={duration === 0}
        onChange={props.onMove}
        onEnd={props.onRelease}
      />
      <View style={styles.row}>
        <TimeText seconds={progress} whole={duration} />
        {button('previous', props.onPrevious)}
        {button('back5', () => props.onSkip(-back))}
        <RoundButton
          icon={paused ? 'play' : 'pause'}
          label={say(paused ? 'play' : 'pause')}
          size={isTablet ? 72 : 56}
          color={colors.white}
          fill={colors.green}
          onPress={props.onPlay}
        />
        {button('forward5', () => props.onSkip(forward))}
        {button('next', props.onNext)}
        <TimeText seconds={duration} whole={duration} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  missing: { opacity: 0.3 },
});
