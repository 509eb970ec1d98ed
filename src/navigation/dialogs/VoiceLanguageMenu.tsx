import { Pressable, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { CloseButton } from '../../ui/CloseButton';
import { Layer } from '../../ui/Layer';
import { shapeOf } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, shadow } from '../../ui/theme';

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
  const { screenWidth, screenHeight } = app.state;
  const close = (then?: () => void) => closeDialog(app, 'VoiceLanguageMenu', then);
  const width = screenWidth * (shapeOf(screenWidth, screenHeight) === 'phone' ? 2 / 3 : 2 / 5);
  return (
    <Layer veil="rgba(0,0,0,0.6)" onBack={() => close()}>
      <Pressable accessibilityLabel="×" onPress={() => close()} style={StyleSheet.absoluteFill} />
      <View pointerEvents="box-none" style={[styles.panel, { width }]}>
        <View pointerEvents="none" style={styles.strip}>
          <Txt bold center lines={2} color={colors.white}>
            {title}
          </Txt>
        </View>
        <View pointerEvents="box-none" style={styles.labels}>
          {labels.map((label, place) => (
            <Tap key={label} label={label} onPress={() => close(() => onChoose(place))} style={styles.label}>
              <Txt bold center color={COLORS[place] ?? OTHER} style={styles.text}>
                {label}
              </Txt>
            </Tap>
          ))}
        </View>
        <CloseButton onPress={() => close()} style={styles.close} />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  panel: {
    borderWidth: 4,
    borderColor: colors.green,
    borderRadius: 10,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  strip: {
    minHeight: 44,
    paddingHorizontal: 36,
    backgroundColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
  },
  labels: { paddingVertical: 25, gap: 6 },
  label: { minHeight: 48, justifyContent: 'center' },
  text: { fontSize: 25, lineHeight: 34 },
  close: { position: 'absolute', top: 0, right: 0 },
});
