import { StyleSheet, View } from 'react-native';
import type { Language } from '../api/records';
import { textOf } from '../app/pack';
import { parentalTexts } from '../grownUps/texts';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { shapeOf } from '../ui/shape';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { useAllSides, useWindow } from '../ui/window';

interface Props {
  title: string;
  /** Only while a link waits for its course. */
  caption?: string;
  language: Language;
  onTogether: () => void;
  onAlone: () => void;
}

/** With a parent, or alone? Two pictures that a child can read. */
export function ModeChoice({ title, caption, language, onTogether, onAlone }: Props) {
  const { width, height } = useWindow();
  const isPhoneUpright = shapeOf(width, height) === 'phone';
  const side = isPhoneUpright ? width * 0.42 : Math.min(width / 3.2, height * 0.62);
  const picture = { width: side, height: side };
  return (
    <View style={[StyleSheet.absoluteFill, useAllSides()]}>
      <Picture source={pictures.childHomeBackground} style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <Txt bold kind="huge" center style={{ width: isPhoneUpright ? width * 0.85 : width / 2 }}>
          {title}
        </Txt>
        {caption ? (
          <Txt bold center color={colors.greenDark}>
            {caption}
          </Txt>
        ) : null}
        <View style={styles.row}>
          <Tap label={textOf(parentalTexts, language, 'parentMode')} onPress={onTogether}>
            <Picture source={pictures.parentChildMode[language]} fit="contain" style={picture} />
          </Tap>
          <Tap label={textOf(parentalTexts, language, 'childMode')} onPress={onAlone}>
            <Picture source={pictures.childOnlyMode[language]} fit="contain" style={picture} />
            <Picture
              source={pictures.newMode}
              fit="contain"
              style={[styles.badge, { width: side / 3.5, height: side / 3.5 }]}
            />
          </Tap>
        </View>
      </View>
    </View>
  );
}
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  row: { flexDirection: 'row', gap: space.l },
  badge: { position: 'absolute', top: -10, left: -10 },
});
