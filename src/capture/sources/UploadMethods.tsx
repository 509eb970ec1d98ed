/*
 * Lets somebody choose among the sources offered for making a piece of work. The shape and width
 * of the window give the number of columns, and from that follow the widths of the dialog and its
 * tiles. A tap hands on its source, and closing hands on nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { type Pack, textOf } from '../../app/pack';
import { Dialog } from '../../ui/Dialog';
import { grown } from '../../ui/letters';
import { useShape, useShortPhone } from '../../ui/shape';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import type { CaptureText } from '../texts';
import { SourceTile } from './SourceTile';
import type { Source } from './sources';

interface Props {
  from: readonly Source[];
  texts: Pack<CaptureText>;
  language: Language;
  onChoose: (source?: Source) => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    UploadMethods: Props;
  }
}
/** Below this width six in a row would have no room for their names. */
const ABREAST = 560;
/**
 * The most tiles in a row for each shape that useShape can tell.
 */
const COLUMNS = { phone: 2, phoneAcross: 6, tablet: 3, tabletAcross: 4 };

/** With what would you like to make it? */
export function UploadMethods({ app, from, texts, language, onChoose }: Props & { app: App }) {
  const { width } = useWindow();
  const say = (key: CaptureText) => textOf(texts, language, key);
  // Both ways out pass here, so onChoose gets its answer through closeDialog; without an argument
  // it means that nothing was chosen.
  const choose = (source?: Source) => closeDialog(app, 'UploadMethods', () => onChoose(source));
  const most = COLUMNS[useShape()];
  // Never more columns than sources. Six sources on an upright phone give 2 columns and tiles of
  // 100 / 2 - 3 = 47%; the 3% leave space for the gaps. A single source gives one column and a
  // dialog at most 170 wide.
  const columns = Math.min(useShortPhone() && width < grown(ABREAST) ? 4 : most, from.length);
  return (
    <Dialog
      title={say('uploadMethod')}
      onClose={() => choose()}
      style={{ width: Math.min(width * 0.94, columns * 170) }}
    >
      <View style={styles.tiles}>
        {from.map((source) => (
          <SourceTile
            key={source}
            source={source}
            title={say(source)}
            onPress={() => choose(source)}
            style={{ width: `${100 / columns - 3}%` }}
          />
        ))}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
});
