/*
 * Asks which picture or document should lie under a drawing. chooseBackground opens the dialog and
 * wraps it in a promise, whose resolve function is handed over as onChoose. The dialog shows the
 * backgrounds in a row that scrolls sideways, and a tap, the blank sheet or closing all go through
 * one function that closes the dialog and passes on the answer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { WorkPreview } from '../../courses/files/WorkPreview';
import { fileName } from '../../platform/fileTypes';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { type Phrasing, phrasing } from '../phrasing';

/** What lies under a drawing: a picture or a PDF file, of the web or of this device. */
export interface Background {
  /**
   * Also the key of its place in the row, so an address may occur only once among the backgrounds
   * offered.
   */
  address: string;
  /**
   * Decides the type given to the preview, and whether a name stands below it: pictures get none.
   */
  isPdf?: boolean;
  /** What a document is called. */
  name?: string;
}
interface Props {
  manner: Phrasing;
  backgrounds: readonly Background[];
  /** White paper will do as well. */
  offersBlank?: boolean;
  /**
   * Three answers: a background, 'blank' for white paper, or nothing when the dialog was closed
   * without a choice.
   */
  onChoose: (background?: Background | 'blank') => void;
}
/**
 * Adds this dialog to the shared list of names and props, by which openDialog and closeDialog can
 * check theirs.
 */
declare module '../../app/dialogProps' {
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
  const { say } = phrasing(app, manner);
  const { width, height } = useWindow();
  // The tightest limit wins: a window of 400 by 800 gives min(200, 320, 260) = 200, one of 1024 by
  // 768 gives 260.
  const side = Math.min(width * 0.5, height * 0.4, 260);
  // Room for the whole row with its gaps and a margin on both sides. The dialog may grow to this,
  // but its limit never falls below 560.
  const all = backgrounds.length * (side + space.m) + 2 * space.xl;
  const choose = (one?: Background | 'blank') => closeDialog(app, 'Backgrounds', () => onChoose(one));
  return (
    <Dialog title={say('sketchBoard')} onClose={() => choose()} widest={Math.max(all, 560)}>
      <Txt center color={colors.inkSoft}>
        {say('chooseBackground')}
      </Txt>
      <ScrollView horizontal contentContainerStyle={styles.row}>
        {backgrounds.map((one, place) => (
          <View key={one.address} style={{ width: side, gap: space.xs }}>
            <WorkPreview
              app={app}
              address={one.address}
              type={one.isPdf ? 'application/pdf' : 'image/*'}
              label={`${place + 1}/${backgrounds.length}`}
              onPress={() => choose(one)}
              style={[styles.paper, { height: side * 0.75 }]}
            />
            {one.isPdf && (
              <Txt bold kind="small" center lines={2}>
                {one.name ?? fileName(one.address)}
              </Txt>
            )}
          </View>
        ))}
      </ScrollView>
      {offersBlank && <Button large kind="plain" title={say('blankSheet')} onPress={() => choose('blank')} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: space.m },
  paper: { borderWidth: 2, borderColor: colors.line },
});
