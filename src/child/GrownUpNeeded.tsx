import { StyleSheet } from 'react-native';
import type { App } from '../app/App';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { Dance } from '../ui/Dance';
import { Dialog } from '../ui/Dialog';
import { Picture } from '../ui/Picture';
import { Txt } from '../ui/Txt';
import { colors } from '../ui/theme';
import { BearShows } from './BearShows';
import { childPictures } from './pictures';
import { childTexts } from './texts';

interface Props {
  /** Of what the child can't do alone. */
  picture?: string | null;
  /** Homework is handed in together, all else is learned together. */
  isProject?: boolean;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    GrownUpNeeded: Props;
  }
}

/** Held across, all the words are in view. */
const WIDEST = 520;

/** The bear waves for a grown-up to come: this one is for a large and a small hand. */
export function GrownUpNeeded({ app, picture, isProject }: Props & { app: App }) {
  const sentence = say(app, childTexts, 'withGrownUp');
  return (
    <Dialog isForChild title={sentence} onClose={() => closeDialog(app, 'GrownUpNeeded')} widest={WIDEST}>
      <BearShows {...{ app, sentence, picture }}>
        <Dance name="sway" seconds={1.6} style={StyleSheet.absoluteFill}>
          <Picture source={childPictures.hands} fit="contain" />
        </Dance>
      </BearShows>
      <Txt center kind="small" color={colors.inkSoft}>
        {say(app, childTexts, isProject ? 'itIsProject' : 'noVideoHTML')}
      </Txt>
    </Dialog>
  );
}
