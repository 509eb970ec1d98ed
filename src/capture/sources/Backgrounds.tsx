import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { fileName } from '../../platform/fileTypes';
import { Button } from '../../ui/Button';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { type Manner, speaker } from '../manner';
import type { Background } from './sources';

interface Props {
  manner: Manner;
  backgrounds: readonly Background[];
  /** White paper will do as well. */
  offersBlank?: boolean;
  onChoose: (background?: Background | 'blank') => void;
}
declare module '../../app/openDialogs' {
  interface DialogProps {
    Backgrounds: Props;
  }
}

/** On which of the lesson's pictures or documents would you like to draw? Nothing when the question was left. */
export const chooseBackground = (
  app: App,
  choice: Omit<Props, 'onChoose'>,
): Promise<Background | 'blank' | undefined> =>
  new Promise((onChoose) => openDialog(app, 'Backgrounds', { ...choice, onChoose }));

export function Backgrounds({ app, manner, backgrounds, offersBlank, onChoose }: Props & { app: App }) {
  const { say } = speaker(app, manner);
  const { width, height } = useWindowDimensions();
  const side = Math.min(width * 0.5, height * 0.4, 260);
  const size = { width: side, height: side * 0.75 };
  const choose = (one?: Background | 'blank') => closeDialog(app, 'Backgrounds', () => onChoose(one));
  return (
    <Layer veil="rgba(0,0,0,0.65)" onBack={() => choose()}>
      <DialogFrame
        title={say('sketchBoard')}
        closeLabel={say('close')}
        onClose={() => choose()}
        style={{ width: Math.min(width * 0.92, 640) }}
      >
        <Txt center color={colors.inkSoft}>
          {say('chooseBackground')}
        </Txt>
        <ScrollView horizontal contentContainerStyle={styles.row}>
          {backgrounds.map((one, place) => (
            <Tap
              key={one.address}
              label={`${place + 1}/${backgrounds.length}`}
              onPress={() => choose(one)}
              style={[styles.picture, size]}
            >
              {one.isPdf ? (
                <View style={styles.document}>
                  <Picture source={pictures.toolDocument} fit="contain" style={styles.sign} />
                  <Txt bold kind="small" center lines={2}>
                    {one.name ?? fileName(one.address)}
                  </Txt>
                </View>
              ) : (
                <Picture source={one.address} fit="contain" style={size} />
              )}
            </Tap>
          ))}
        </ScrollView>
        {offersBlank && (
          <Button large kind="plain" title={say('blankSheet')} onPress={() => choose('blank')} />
        )}
      </DialogFrame>
    </Layer>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: space.m },
  picture: { borderRadius: radius.m, overflow: 'hidden', backgroundColor: colors.ground },
  document: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.s, padding: space.m },
  sign: { width: 64, height: 64 },
});
