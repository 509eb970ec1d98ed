/*
 * Asks which kind of child account to add and gives the answer back as a promise. `chooseKind`
 * opens the dialog with the promise's own resolver as `onChoose`; a tile resolves it with its
 * kind, and closing resolves it with undefined, so the caller is not left waiting either way.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { Dialog } from '../../ui/Dialog';
import type { IconName } from '../../ui/Icon';
import { IconTile } from '../../ui/IconTile';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { accountTexts } from './texts';

type Kind = 'pupil' | 'child';
interface Props {
  onChoose: (kind?: Kind) => void;
}
/**
 * Ties the dialog's name to its props in the shared types, beside the props of other dialogs.
 */
declare module '../../app/dialogProps' {
  interface DialogProps {
    AddChild: Props;
  }
}
/**
 * The order here is the order on screen. `kind` is both the answer and the React key, so it must
 * not repeat.
 */
const LOOKS: { kind: Kind; icon: IconName; color: string; title: keyof typeof accountTexts }[] = [
  { kind: 'pupil', icon: 'intranet', color: colors.orange, title: 'addRealKidTitle' },
  { kind: 'child', icon: 'child', color: colors.green, title: 'addVisitorKidTitle' },
];

/** Nothing when the question was left. */
export const chooseKind = (app: App): Promise<Kind | undefined> =>
  new Promise((onChoose) => openDialog(app, 'AddChild', { onChoose }));

/** Has the child an account of its school? */
export function AddChild({ app, onChoose }: Props & { app: App }) {
  // The answer is handed to `closeDialog` as what comes afterwards, so that the caller's next step
  // does not start on top of this dialog.
  const choose = (kind?: Kind) => closeDialog(app, 'AddChild', () => onChoose(kind));
  return (
    <Dialog title={say(app, accountTexts, 'addAccount')} onClose={() => choose()}>
      <View style={styles.row}>
        {LOOKS.map(({ kind, icon, color, title }) => (
          <Tap
            key={kind}
            label={say(app, accountTexts, title)}
            onPress={() => choose(kind)}
            style={styles.kind}
          >
            <IconTile icon={icon} color={color} size={84} />
            <Txt bold center>
              {say(app, accountTexts, title)}
            </Txt>
          </Tap>
        ))}
      </View>
    </Dialog>
  );
}

/**
 * The tiles share the row equally, up to 160 each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.l },
  kind: { flex: 1, maxWidth: 160, alignItems: 'center', gap: space.s },
});
