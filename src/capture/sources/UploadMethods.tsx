import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { type Pack, textOf } from '../../app/pack';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { shapeOf } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { CaptureText } from '../texts';
import type { Source } from './sources';

interface Props {
  from: readonly Source[];
  texts: Pack<CaptureText>;
  language: Language;
  onChoose: (source?: Source) => void;
}
declare module '../../app/openDialogs' {
  interface DialogProps {
    UploadMethods: Props;
  }
}
const LOOKS: Record<Source, { picture: number; color: string }> = {
  videoCamera: { picture: pictures.toolVideoCamera as number, color: '#e6f1fc' },
  videoLibrary: { picture: pictures.toolVideoLibrary as number, color: '#fdeaea' },
  photoCamera: { picture: pictures.toolPhotoCamera as number, color: '#fff3da' },
  photoLibrary: { picture: pictures.toolPhotoLibrary as number, color: '#e9f8e4' },
  photoLibrary2: { picture: pictures.toolPhotoLibrary as number, color: '#e9f8e4' },
  voiceRecorder: { picture: pictures.toolRecorder as number, color: '#f5eaf6' },
  sketchBoard: { picture: pictures.toolDrawing as number, color: '#fff3da' },
};
const COLUMNS = { phone: 2, phoneAcross: 4, tablet: 3, tabletAcross: 4 };

/** With what would you like to make it? */
export function UploadMethods({ app, from, texts, language, onChoose }: Props & { app: App }) {
  const { width, height } = useWindowDimensions();
  const say = (key: CaptureText) => textOf(texts, language, key);
  const choose = (source?: Source) => closeDialog(app, 'UploadMethods', () => onChoose(source));
  const columns = Math.min(COLUMNS[shapeOf(width, height)], from.length);
  return (
    <Layer veil="rgba(0,0,0,0.5)" onBack={() => choose()}>
      <DialogFrame
        title={say('uploadMethod')}
        closeLabel={say('cancel')}
        onClose={() => choose()}
        style={{ width: Math.min(width * 0.94, columns * 170) }}
      >
        <ScrollView bounces={false} contentContainerStyle={styles.tiles}>
          {from.map((source) => (
            <Tap
              key={source}
              label={say(source)}
              onPress={() => choose(source)}
              style={[styles.tile, { width: `${100 / columns - 3}%` }]}
            >
              <View style={[styles.circle, { backgroundColor: LOOKS[source].color }]}>
                <Picture source={LOOKS[source].picture} fit="contain" style={styles.picture} />
              </View>
              <Txt kind="small" bold center lines={2}>
                {say(source)}
              </Txt>
            </Tap>
          ))}
        </ScrollView>
      </DialogFrame>
    </Layer>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  tile: { alignItems: 'center', gap: space.xs, paddingVertical: space.s },
  circle: {
    width: 84,
    height: 84,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.white,
  },
  picture: { width: 56, height: 56 },
});
