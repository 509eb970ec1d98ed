import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { CLOSED, EmbeddedVideoPlayer2 } from '../../media/EmbeddedVideoPlayer2';
import { playerTexts } from '../../media/player/texts';
import { colors, radius } from '../../ui/theme';
import { HallCover, useFrameSize } from './HallCover';

type Props = ScreenProps & Pick<ComponentProps<typeof EmbeddedVideoPlayer2>, 'video' | 'parent'>;
export function FilmLayer(props: Props) {
  const { app, parent } = props;
  return (
    <HallCover name={say(app, playerTexts, 'film')} onClose={() => parent.setState(CLOSED)}>
      <View style={styles.frame}>
        <EmbeddedVideoPlayer2 {...props} {...useFrameSize(16 / 9)} isInline isCourseware={false} />
      </View>
    </HallCover>
  );
}
const styles = StyleSheet.create({
  frame: { borderWidth: 5, borderColor: colors.blue, borderRadius: radius.m, overflow: 'hidden' },
});
