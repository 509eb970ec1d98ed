import { StyleSheet } from 'react-native';
import type { App } from '../app/App';
import { launcherTexts } from '../app/launcher/texts';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { Dance } from '../ui/Dance';
import { Dialog } from '../ui/Dialog';
import { Picture } from '../ui/Picture';
import { Txt } from '../ui/Txt';
import { colors } from '../ui/theme';
import { BearShows } from './BearShows';
import { type Obstacle, obstacles } from './pictures';
import { childTexts } from './texts';

interface Props {
  /** Of the lesson. */
  picture?: string | null;
  why: Obstacle;
  /** Homework is handed in together, all else is learned together. */
  isProject?: boolean;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    LessonShut: Props;
  }
}

/** Held across, all the words are in view. */
const WIDEST = 520;

/** The bear waves for a grown-up to come, or for the child to come back another day. */
export function LessonShut({ app, picture, why, isProject }: Props & { app: App }) {
  const sentence = say(app, childTexts, why);
  return (
    <Dialog isForChild title={sentence} onClose={() => closeDialog(app, 'LessonShut')} widest={WIDEST}>
      <BearShows {...{ app, sentence, picture }}>
        <Dance name="sway" seconds={1.6} style={StyleSheet.absoluteFill}>
          <Picture source={obstacles[why]} fit="contain" />
        </Dance>
      </BearShows>
      <Txt center kind="small" color={colors.inkSoft}>
        {why === 'notYet'
          ? say(app, launcherTexts, 'comingSoon')
          : say(app, childTexts, isProject ? 'itIsProject' : 'noVideoHTML')}
      </Txt>
    </Dialog>
  );
}
