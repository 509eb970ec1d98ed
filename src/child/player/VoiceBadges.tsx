/*
 * Shows the chosen voice as a badge that opens and closes a panel with the other voices. Only
 * whether the panel is open is kept here; the chosen voice belongs to the parent, which learns of
 * a new one through onChoose and passes it back in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { nameOfVoice, type VoiceLanguage } from '../../app/launcher/voices';
import { voicePicture } from '../../courses/voicePicture';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { childTouch, radius, shadow, space } from '../../ui/theme';

interface Props {
  app: App;
  voices: VoiceLanguage[];
  chosen: VoiceLanguage;
  /** Where the others come out. */
  side?: 'left' | 'right' | 'below';
  onChoose: (voice: VoiceLanguage) => void;
}
/** The animal that speaks; a tap on it calls the others. */
export function VoiceBadges({ app, voices, chosen, side = 'left', onChoose }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { region } = app.state;
  // Serves both the chosen badge and those in the panel; they differ only in what a tap does.
  const badge = (voice: VoiceLanguage, onPress: () => void) => (
    <Tap key={voice} label={nameOfVoice(app.state, voice)} give={1.2} onPress={onPress}>
      <Picture source={voicePicture(region, voice)} fit="contain" style={styles.badge} />
    </Tap>
  );
  // Closes the panel first, so it is shut when the new voice arrives as the chosen one.
  const choose = (voice: VoiceLanguage) => () => {
    setOpen(false);
    onChoose(voice);
  };
  return (
    <View>
      {badge(chosen, () => setOpen(!isOpen))}
      {isOpen && (
        <View style={[styles.others, side !== 'below' && styles.row, styles[side]]}>
          {voices.filter((voice) => voice !== chosen).map((voice) => badge(voice, choose(voice)))}
        </View>
      )}
    </View>
  );
}
/**
 * The panel hangs beside the badge without taking room in the layout. Below it, the panel sticks
 * out by its own padding, so its badges line up with the one above.
 */
const styles = StyleSheet.create({
  others: {
    position: 'absolute',
    gap: space.s,
    padding: space.s,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.9)',
    ...shadow.lifted,
  },
  row: { flexDirection: 'row', paddingVertical: 0 },
  left: { right: childTouch + space.s },
  right: { left: childTouch + space.s },
  below: { top: childTouch + space.s, right: -space.s },
  badge: { width: childTouch, height: childTouch },
});
