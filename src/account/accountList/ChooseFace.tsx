/*
 * Lets somebody pick where their picture comes from: the camera, the library or a drawn animal.
 * `chooseFace` opens the dialog and returns a promise that the dialog's `onChoose` resolves. It
 * takes no picture itself; the caller gets the choice and acts on it.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { SourceTile } from '../../capture/sources/SourceTile';
import { Dialog } from '../../ui/Dialog';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { AnimalChoice } from '../family/AnimalChoice';
import { accountTexts } from './texts';

/** A photo, by the way it is made, or an animal. */
export type FaceChoice = 'photoCamera' | 'photoLibrary' | { animal: string };
interface Props {
  /**
   * A photo source arrives as a plain string and an animal as an object, so `typeof` tells them
   * apart. Undefined means that the dialog was closed.
   */
  onChoose: (choice?: FaceChoice) => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    ChooseFace: Props;
  }
}

/** Nothing when the question was left. */
export const chooseFace = (app: App): Promise<FaceChoice | undefined> =>
  new Promise((onChoose) => openDialog(app, 'ChooseFace', { onChoose }));

/** What shall everybody recognise you by? */
export function ChooseFace({ app, onChoose }: Props & { app: App }) {
  // Read through a hook, so the width follows when the window turns. A window 400 wide gives a
  // dialog of 376, one 800 wide stops at 420.
  const { width } = useWindow();
  // Tiles, animals and the close button all end here, so the promise is answered on each way out,
  // by way of `closeDialog`.
  const choose = (choice?: FaceChoice) => closeDialog(app, 'ChooseFace', () => onChoose(choice));
  return (
    <Dialog
      title={say(app, accountTexts, 'changeImage')}
      onClose={() => choose()}
      style={{ width: Math.min(width * 0.94, 420) }}
    >
      <View style={styles.content}>
        <View style={styles.row}>
          <SourceTile
            source="photoCamera"
            title={say(app, accountTexts, 'takePhoto')}
            onPress={() => choose('photoCamera')}
            style={styles.source}
          />
          <SourceTile
            source="photoLibrary"
            title={say(app, accountTexts, 'chooseFromCameraroll')}
            onPress={() => choose('photoLibrary')}
            style={styles.source}
          />
        </View>
        <Txt center color={colors.inkSoft}>
          {say(app, accountTexts, 'pleaseChooseCartoon')}
        </Txt>
        <AnimalChoice app={app} onChoose={(animal) => choose({ animal })} />
      </View>
    </Dialog>
  );
}

/**
 * The source tiles have a fixed width and wrap below each other where the row is too narrow.
 */
const styles = StyleSheet.create({
  content: { gap: space.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.xs },
  source: { width: 124 },
});
