/*
 * Asks for a language with one row for each label, showing the voice's animal beside the words.
 * Each way out runs through the local close, which hands closeDialog an optional follow-up: a
 * chosen row passes one that calls onChoose, while the cross, going back and a tap beside the
 * frame pass none.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { closeDialog } from '../../app/openDialogs';
import { voicePicture } from '../../courses/voicePicture';
import { DialogFrame } from '../../ui/DialogFrame';
import { FingerArea } from '../../ui/FingerArea';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';

/**
 * Goes by the row's place, not by its language: rows 0 to 2 take these, and from place 3 on the
 * lookup finds nothing and OTHER steps in.
 */
const COLORS = ['#206bd4', '#de2121', '#3b7512'];
const OTHER = '#a505ab';

interface Props {
  /**
   * labels and voices run in parallel, so place 1 in both means the same row, and onChoose gets
   * that place. Labels also serve as keys and must differ.
   */
  title: string;
  labels: readonly string[];
  /** Each is known by its animal, too. */
  voices: readonly VoiceLanguage[];
  /** Runs when the menu is gone. */
  onChoose: (place: number) => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    VoiceLanguageMenu: Props;
  }
}

/** In which language shall it speak? */
export function VoiceLanguageMenu({ app, title, labels, voices, onChoose }: Props & { app: App }) {
  const isTight = useTightWords();
  // Callers wrap this in an arrow function; passed directly as a handler, it could take the
  // event's argument for the follow-up.
  const close = (then?: () => void) => closeDialog(app, 'VoiceLanguageMenu', then);
  return (
    <Layer onBack={() => close()}>
      <FingerArea onPress={() => close()} style={StyleSheet.absoluteFill} />
      <DialogFrame title={title} onClose={() => close()}>
        {labels.map((label, place) => (
          <Tap key={label} label={label} onPress={() => close(() => onChoose(place))} style={styles.label}>
            <Picture
              source={voicePicture(app.state.region, voices[place])}
              fit="contain"
              style={styles.animal}
            />
            <Txt bold kind={isTight ? 'large' : 'title'} color={COLORS[place] ?? OTHER} style={styles.name}>
              {label}
            </Txt>
          </Tap>
        ))}
      </DialogFrame>
    </Layer>
  );
}

const styles = StyleSheet.create({
  label: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.ground,
  },
  animal: { width: 52, height: 52 },
  // The animals stand in one line.
  name: { minWidth: 112 },
});
