import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { onNetworkBack } from '../app/inView';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { Dialog } from '../ui/Dialog';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { RoundButton } from '../ui/RoundButton';
import { useShape } from '../ui/shape';
import { colors, space } from '../ui/theme';
import { BearShows } from './BearShows';
import { childTexts } from './texts';

interface Props {
  /** Of the lesson that didn't come. */
  picture?: string | null;
  onRetry: () => void;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    LessonAway: Props;
  }
}

/** Held across, the button stands beside the pictures: below them it would be out of view. */
const WIDEST = 520;

/** A lesson that can't come now. One large button asks for it again, or a network that is back. */
export function LessonAway({ app, picture, onRetry }: Props & { app: App }) {
  const isAcross = useShape() === 'phoneAcross';
  const sentence = say(app, childTexts, 'lessonAway');
  useEffect(() => onNetworkBack({ app, isOnTop: () => true }, onRetry), [app, onRetry]);
  return (
    <Dialog
      isForChild
      title={sentence}
      onClose={() => closeDialog(app, 'LessonAway')}
      widest={isAcross ? WIDEST : undefined}
    >
      <View style={[styles.content, isAcross && styles.abreast]}>
        <View style={isAcross && styles.scene}>
          <BearShows {...{ app, sentence, picture }}>
            <Picture source={pictures.offline} fit="contain" style={StyleSheet.absoluteFill} />
          </BearShows>
        </View>
        <RoundButton
          icon="retry"
          label={say(app, childTexts, 'retry')}
          size={76}
          color={colors.white}
          fill={colors.greenDark}
          onPress={onRetry}
          style={styles.button}
        />
      </View>
    </Dialog>
  );
}
const styles = StyleSheet.create({
  content: { gap: space.m },
  abreast: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  scene: { flex: 1 },
  button: { alignSelf: 'center' },
});
