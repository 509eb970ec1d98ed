import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { feelLongPress } from '../../platform/feel';
import { canSetLoudness } from '../../platform/loudness';
import { volume } from '../../platform/volume';
import { Icon } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { Slider } from '../../ui/Slider';
import { Tap } from '../../ui/Tap';
import { childTouch, colors, touch } from '../../ui/theme';
import { ControlGroup } from './ControlGroup';
import { type PlayerText, playerTexts } from './texts';

interface Props {
  language: Language;
  /** Every point of the height is needed. */
  isLow: boolean;
  /** 0 for a film that is to be silent. */
  level: number;
  onTurn: (level: number) => void;
  /** The finger has left it there. */
  onTurned: (level: number) => void;
  showSlider: boolean;
  onToggleSlider: () => void;
  /** Missing where the film has no second track. */
  secondTrack?: { isOn: boolean; toggle: () => void };
  /** Something has been pressed or moved. */
  onUse: () => void;
}
/** Whoever turns the sound on wants to hear something. */
const AUDIBLE = 0.35;

/** A tap on the speaker turns the sound off and on, a long press brings the slider; the buttons stay where they are. */
export function SoundControls({
  language,
  isLow,
  level,
  onTurn,
  onTurned,
  showSlider,
  onToggleSlider,
  secondTrack,
  onUse,
}: Props) {
  const say = (key: PlayerText) => textOf(playerTexts, language, key);
  const size = isLow ? touch : childTouch;
  const turnTo = (to: number) => {
    onTurn(to);
    onTurned(to);
    onUse();
  };
  const bringSlider = () => {
    feelLongPress();
    onToggleSlider();
    onUse();
  };
  return (
    <ControlGroup style={!isLow && styles.above}>
      {showSlider && (
        <Slider
          label={say('volume')}
          valueText={`${Math.round(level * 100)} %`}
          value={level}
          onChange={onTurn}
          onEnd={turnTo}
          style={styles.slider}
        />
      )}
      <View style={styles.buttons}>
        <Tap
          label={say('sound')}
          accessibilityRole="switch"
          accessibilityState={{ checked: level > 0 }}
          style={[styles.speaker, { width: size, height: size }]}
          onPress={() => turnTo(level === 0 ? Math.max(volume.get(), AUDIBLE) : 0)}
          onLongPress={canSetLoudness() ? bringSlider : undefined}
        >
          <Icon
            name={level === 0 ? 'soundOff' : 'soundOn'}
            size={Math.round(size * 0.62)}
            color={colors.white}
          />
        </Tap>
        {secondTrack && (
          <RoundButton
            icon="secondTrack"
            label={say('secondTrack')}
            isOn={secondTrack.isOn}
            size={size}
            color={secondTrack.isOn ? colors.orange : colors.inkFaint}
            onPress={() => {
              secondTrack.toggle();
              onUse();
            }}
          />
        )}
      </View>
    </ControlGroup>
  );
}

const styles = StyleSheet.create({
  above: { flexDirection: 'column-reverse' },
  buttons: { flexDirection: 'row' },
  slider: { width: 120, flexGrow: 0, marginHorizontal: 8 },
  speaker: { alignItems: 'center', justifyContent: 'center' },
});
