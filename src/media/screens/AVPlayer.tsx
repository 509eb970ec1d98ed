import type { Id } from '../../api/records';
import { Screen, type ScreenProps } from '../../app/Screen';
import { fileExtension, isWebAddress } from '../../platform/fileTypes';
import { askDownload } from '../download/askDownload';
import { prepareMedia } from '../download/prepareMedia';
import { noteWatched, Sighting } from '../Sighting';
import { PlayerStage } from './PlayerStage';
import { PLAYER_TITLE, playerBar } from './playerBar';

export interface FilmParams {
  /** Addresses or local paths; the first one plays. */
  videos: string[];
  /** To play from in place of a film that isn't downloaded. */
  streamingVideos?: string[];
  /** To look at where there is only something to hear. */
  picture?: string | null;
  /** The lesson that it belongs to. */
  resourceId?: Id;
}
declare module '../../app/navigation' {
  interface RouteParams {
    AVPlayer: FilmParams;
  }
}
interface State {
  /** What the player gets: empty until that is settled. */
  videoArray: string[];
  /** How much of it has come, while it is downloaded. */
  downloadRate?: number;
}

/** Plays a film. Grown-ups may have it downloaded before. */
export class AVPlayer<Params extends FilmParams = FilmParams> extends Screen<Params, State> {
  static navigationOptions = (props: ScreenProps) => playerBar(PLAYER_TITLE, props);
  state: State = { videoArray: [] };
  /** Who has seen the film has done the lesson. */
  protected readonly isCounted: boolean = false;
  private readonly sighting = new Sighting(
    this.timers,
    () => this.params.resourceId && noteWatched(this.app, this.params.resourceId),
    () => Boolean(this.params.videos[0]),
  );
  private isOpen = true;

  protected onMount(): void {
    const { videos } = this.params;
    if (this.isCounted) this.sighting.begin();
    if (this.isOffered(videos[0] ?? '')) this._downloadVideo();
    else this.setState({ videoArray: videos });
  }
  protected onClose(): void {
    this.isOpen = false;
  }

  protected isOffered(address: string): boolean {
    // A stream is a list of pieces; the list alone plays nothing.
    return isWebAddress(address) && fileExtension(address) !== 'm3u8';
  }

  private get streaming(): string | undefined {
    const [stream] = this.params.streamingVideos ?? [];
    return stream?.includes('.m3u8') ? stream : undefined;
  }

  _downloadVideo = async (): Promise<void> => {
    const { videos } = this.params;
    const found = await prepareMedia(videos, {
      ask: askDownload(this.app, new Promise((closed) => this.atClose(closed))),
      streaming: this.streaming,
      onProgress: (downloadRate) => this.setState({ downloadRate }),
      isWanted: () => this.isOpen,
    });
    this.setState({ downloadRate: undefined, videoArray: found ?? videos });
  };

  render() {
    const { videoArray, downloadRate } = this.state;
    return (
      <PlayerStage
        app={this.app}
        navigation={this.navigation}
        video={videoArray[0]}
        percent={downloadRate}
        player={{ onLoad: this.sighting.filmCame, picture: this.params.picture }}
      />
    );
  }
}
