/*
 * Finds out which film and sound track belong to a song, fetches one after the other, and only
 * then hands both to the player. The song comes from the opener, else from the server, else, when
 * nobody answers, from what an earlier visit remembered. A file that can't be fetched is replaced
 * by its web address, so a failed download still leaves something to play. The header's button
 * runs the same download again by force, through the screen instance that the header is given.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '../../api/records';
import { fetchResourceItems } from '../../api/resources';
import { countUsage } from '../../api/usage';
import { pack, textOf } from '../../app/pack';
import { type HeaderContext, Screen } from '../../app/Screen';
import { waits } from '../../app/waits';
import { RoundButton } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, touch } from '../../ui/theme';
import { RING_COLORS } from '../download/DownloadRing';
import { prepareMedia } from '../download/prepareMedia';
import { FilmTrouble } from '../player/FilmTrouble';
import { noteWatched, Sighting } from '../Sighting';
import { PlayerStage } from './PlayerStage';
import { playerBar } from './playerBar';
import { rememberedSong, rememberSong, type Song, type SongItem, songOf } from './song';

const texts = pack({ redownload: ['重新下載', '重新下载', 'Re-download'] });

interface Params {
  resourceId: Id;
  /** The song, where the opener has it at hand. */
  myData?: SongItem;
}
declare module '../../app/navigation' {
  interface RouteParams {
    KTVPlayer: Params;
  }
}
interface State {
  /** What the player gets, once both are there. */
  video?: string;
  audio?: string;
  downloading?: keyof typeof RING_COLORS;
  downloadRate: number;
  isError: boolean;
}

/** Plays a song: its film, and a second track in step with it. Both are downloaded first. */
export class KTVPlayer extends Screen<Params, State> {
  /**
   * The header reaches the screen through `screen`; as long as there is none, a press does
   * nothing. `left` stands after the spread and so replaces the back button that playerBar brings.
   */
  static navigationOptions = (props: HeaderContext<KTVPlayer>) => {
    const { app, navigation, screen } = props;
    const again = textOf(texts, app.state.language, 'redownload');
    return {
      ...playerBar('Song Player', props),
      left: (
        <RoundButton
          icon="back"
          label={textOf(app._langPack, app.state.language, 'backText')}
          color={colors.white}
          onPress={navigation.goBack}
        />
      ),
      right: (
        <Tap label={again} style={styles.again} onPress={() => screen?._redownload()}>
          <Txt inBar lines={1} color={colors.white}>
            {again}
          </Txt>
        </Tap>
      ),
    };
  };
  state: State = { downloadRate: 0, isError: false };
  private readonly sighting = new Sighting(this.timers, () => noteWatched(this.app, this.params.resourceId));
  /**
   * Kept outside the state, so a change is drawn only with the next setState. Both branches of
   * _fetchData make one after setting it, which takes FilmTrouble away or shows the error.
   */
  private song?: Song;
  private isOpen = true;

  protected onMount(): void {
    this.atClose(countUsage(this.app, this.params.resourceId));
    this.sighting.begin();
    this._fetchData();
  }
  protected onClose(): void {
    this.isOpen = false;
  }

  _fetchData = async (): Promise<void> => {
    this.setState({ isError: false });
    this.song = await this.findSong();
    if (this.song) this._download(this.song, false);
    else this.setState({ isError: true });
  };
  private async findSong(): Promise<Song | undefined> {
    const { myData, resourceId } = this.params;
    if (myData) return songOf(myData);
    const { result, data } = await fetchResourceItems<SongItem>(this.app, resourceId);
    // Nobody answered.
    if (result < 0) return rememberedSong(resourceId);
    // An empty list gives no song, and _fetchData then reports an error. What was remembered
    // earlier isn't overwritten in that case.
    const song = songOf(data[0]);
    if (song) rememberSong(resourceId, song);
    return song;
  }

  /** Both files come anew, unless some are just coming. */
  _redownload = async (): Promise<void> => {
    // `downloading` passes from 'video' to 'audio' and is cleared only by `play`, so presses
    // during the pause after a forced download are ignored as well.
    if (this.song && !this.state.downloading) await this._download(this.song, true);
  };

  private async _download({ film, track }: Song, force: boolean): Promise<void> {
    // Without a video PlayerStage draws no player, so none is up while the files are being
    // replaced.
    this.setState({ video: undefined });
    const video = await this.prepare('video', film, force);
    // Where the film has to come from the web, its track does as well.
    const audio = video && track && (await this.prepare('audio', track, force));
    // Film and track enter the state in one step, so the player never gets a new film with an old
    // track. If only the track fails, a local film plays with the track's web address; if the film
    // fails, both are web addresses.
    const play = () =>
      this.setState({
        downloading: undefined,
        video: video ?? film,
        audio: audio || track,
      });
    if (force) this.timers.after(waits.songRebuilt, play);
    else play();
  }
  private async prepare(
    downloading: keyof typeof RING_COLORS,
    address: string,
    force: boolean,
  ): Promise<string | undefined> {
    // Each file starts its own ring at 0; the name of the file also picks the ring's colour.
    this.setState({ downloading, downloadRate: 0 });
    const found = await prepareMedia([address], {
      force,
      onProgress: (downloadRate) => this.setState({ downloadRate }),
      isWanted: () => this.isOpen,
    });
    return found?.[0];
  }

  render() {
    // Between downloads the percentage has to be undefined and not 0, because PlayerStage draws
    // the ring for 0 too.
    const { video, audio, downloading, downloadRate, isError } = this.state;
    return (
      <PlayerStage
        app={this.app}
        navigation={this.navigation}
        video={video}
        audio={audio}
        percent={downloading && downloadRate}
        color={downloading && RING_COLORS[downloading]}
        player={{ onLoad: this.sighting.filmCame }}
      >
        {!this.song && (
          <FilmTrouble
            language={this.app.state.language}
            isError={isError}
            isWaiting
            isLong={false}
            onReload={() => this._fetchData()}
          />
        )}
      </PlayerStage>
    );
  }
}

const styles = StyleSheet.create({ again: { minHeight: touch, justifyContent: 'center' } });
