import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { NavigationHandle } from '../../app/navigation';
import { onSize } from '../../ui/onSize';
import { colors } from '../../ui/theme';
import { DownloadRing } from '../download/DownloadRing';
import { EmbeddedVideoPlayer, type VideoPlayerProps } from '../EmbeddedVideoPlayer';

interface Props {
  app: App;
  navigation: NavigationHandle;
  /** The player comes with the film. */
  video?: string;
  audio?: string;
  /** How much has been downloaded, while anything is. */
  percent?: number;
  color?: string;
  /** What else the player is to do. */
  player?: Partial<VideoPlayerProps>;
  children?: ReactNode;
}
/** The black page on which a film is first fetched and then played. */
export function PlayerStage({ app, navigation, video, audio, percent, color, player, children }: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.stage} onLayout={onSize(setSize)}>
      {video && size.width > 0 && (
        <EmbeddedVideoPlayer
          {...{ app, navigation, video, audio }}
          {...size}
          isCourseware={false}
          hasOnEnd={false}
          {...player}
        />
      )}
      {percent !== undefined && <DownloadRing percent={percent} color={color} />}
      {children}
    </View>
  );
}
const styles = StyleSheet.create({ stage: { flex: 1, backgroundColor: colors.black } });
