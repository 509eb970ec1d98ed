import { Pressable, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius } from '../../ui/theme';

const COLORS = ['#206bd4', '#de2121', '#3b7512'];
const OTHER = '#a505ab';

interface Props {
  title: string;
  labels: readonly string[];
  /** Runs when the menu is gone. */
  onChoose: (place: number) => void;
}
declare module '../../app/openDialogs' {
  interface DialogProps {
    VoiceLanguageMenu: Props;
  }
}

/** In which language shall it speak? */
export function VoiceLanguageMenu({ app, title, labels, onChoose }: Props & { app: App }) {
  const close = (then?: () => void) => closeDialog(app, 'VoiceLanguageMenu', then);
  return (
    <Layer veil="rgba(0,0,0,0.6)" onBack={() => close()}>
      <Pressable accessible={false} onPress={() => close()} style={StyleSheet.absoluteFill} />
      <DialogFrame title={title} onClose={() => close()}>
        {labels.map((label, place) => (
          <Tap key={label} label={label} onPress={() => close(() => onChoose(place))} style={styles.label}>
            <Txt bold center kind="title" color={COLORS[place] ?? OTHER}>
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
    borderRadius: radius.m,
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
});
