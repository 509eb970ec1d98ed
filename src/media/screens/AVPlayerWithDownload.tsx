import type { ScreenProps } from '../../app/Screen';
import { colors } from '../../ui/theme';
import { ShareButton } from '../viewers/ShareButton';
import { AVPlayer, type FilmParams } from './AVPlayer';
import { PLAYER_TITLE, playerBar } from './playerBar';

interface Params extends FilmParams {
  /** True: the film is offered for download. Only false takes the share button away. */
  isDownload?: boolean;
  /** What it is called, where no lesson below it says so. */
  name?: string;
}
declare module '../../app/navigation' {
  interface RouteParams {
    AVPlayerWithDownload: Params;
  }
}

/** The player for whatever is attached to homework, articles and the like. */
export class AVPlayerWithDownload extends AVPlayer<Params> {
  static navigationOptions = (props: ScreenProps) => {
    const { videos = [], isDownload } = props.navigation.params;
    const share = isDownload !== false && (
      <ShareButton app={props.app} address={videos[0] ?? ''} color={colors.white} />
    );
    return playerBar(PLAYER_TITLE, props, share);
  };

  protected readonly isCounted = true;

  protected isOffered(address: string): boolean {
    return this.params.isDownload === true && super.isOffered(address);
  }
}
