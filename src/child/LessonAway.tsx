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
import { colors } from '../ui/theme';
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

/** A lesson that can't come now. One large button asks for it again, or a network that is back. */
export function LessonAway({ app, picture, onRetry }: Props & { app: App }) {
  const sentence = say(app, childTexts, 'lessonAway');
  useEffect(() => onNetworkBack({ app, isOnTop: () => true }, onRetry), [app, onRetry]);
  return (
    <Dialog isForChild title={sentence} onClose={() => closeDialog(app, 'LessonAway')}>
      <BearShows {...{ app, sentence, picture }}>
        <Picture source={pictures.offline} fit="contain" style={StyleSheet.absoluteFill} />
      </BearShows>
      <View style={styles.middle}>
        <RoundButton
          icon="retry"
          label={say(app, childTexts, 'retry')}
          size={76}
          color={colors.white}
          fill={colors.greenDark}
          onPress={onRetry}
        />
      </View>
    </Dialog>
  );
}
const styles = StyleSheet.create({ middle: { alignItems: 'center' } });
