import type { ScreenProps } from '../app/Screen';
import { EmbeddedVideoPlayer as Player, type VideoPlayerProps } from './EmbeddedVideoPlayer';

declare module '../app/navigation' {
  interface RouteParams {
    EmbeddedVideoPlayer: Partial<VideoPlayerProps> & { video: string };
  }
}

/** The player as a page of its own: what it is opened with are the player's properties. */
export const EmbeddedVideoPlayer = ({ app, navigation }: ScreenProps) => (
  <Player
    app={app}
    navigation={navigation}
    width={app.state.screenWidth}
    height={app.state.screenHeight}
    video={navigation.params.video}
    {...navigation.params}
  />
);
