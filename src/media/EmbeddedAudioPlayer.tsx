import { useMemo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { textOf } from '../app/pack';
import { WebPage } from '../platform/WebPage';
import { RoundButton } from '../ui/RoundButton';
import { Slider } from '../ui/Slider';
import { colors } from '../ui/theme';
import { logged } from './player/logged';
import { PageFilm } from './player/PageFilm';
import { initialPlayer, PlayerFrame, type PlayerProps, type PlayerState } from './player/PlayerFrame';
import { soundPage } from './player/soundPage';
import { TimeText } from './player/TimeText';
import { Tracks } from './player/Tracks';
import { playerTexts } from './player/texts';

const LINES = {
  onLoad: 'onVideoLoad:',
  onBuffer: 'onVideoBuffer:',
  onProgress: 'onVideoProgress:',
  onEnd: 'onVideoEnd',
  onError: 'onVideoError',
};

/** A sound in a small box: where it is, and a button. */
export class EmbeddedAudioPlayer extends PlayerFrame<PlayerProps, PlayerState> {
  protected readonly entry = 'EmbeddedAudioPlayer';
  state: PlayerState = initialPlayer(this.props);
  /** Where the sound goes on once it is loaded anew. */
  private resumeAt = 0;

  _videoOnLoad(load: { duration: number }): void {
    super._videoOnLoad(load);
    if (this.resumeAt) this.seek(this.resumeAt);
    this.resumeAt = 0;
  }

  /** A setting decides whether the sound plays in a web page. */
  protected openTracks(): Tracks {
    const { useWebPlayer } = this.props.app.state;
    return new Tracks(
      logged(this.events, LINES),
      useWebPlayer ? (events) => new PageFilm(events) : undefined,
    );
  }
  /** Nothing here would make a second track heard. */
  protected load(): void {
    this.tracks.load(this.props.video);
  }
  protected onAppChange(): void {
    super.onAppChange();
    if (this.props.app.state.useWebPlayer !== Boolean(this.page)) this.reopen();
  }

  render() {
    const { app, width, height, video } = this.props;
    const { paused, progress, duration, playableDuration, isBuffering, isError } = this.state;
    const wait = (
      <ActivityIndicator size="small" color={isBuffering && !paused ? colors.off : 'transparent'} />
    );
    const say = (key: keyof typeof playerTexts) => textOf(playerTexts, app.state.language, key);
    return (
      <View style={[styles.box, { width, height }]}>
        {this.page && <SoundPage key={video} film={this.page} address={video} />}
        <Slider
          label={say('position')}
          value={progress}
          max={duration}
          loaded={playableDuration}
          disabled={duration === 0}
          onChange={this.slide}
          onEnd={this.land}
          style={styles.slider}
        />
        <View style={styles.row}>
          <TimeText seconds={progress} whole={duration} />
          {wait}
          <RoundButton
            icon={isError ? 'retry' : paused ? 'play' : 'pause'}
            label={say(paused ? 'play' : 'pause')}
            color={colors.white}
            fill={colors.greenDark}
            onPress={this.playOrReopen}
          />
          {wait}
          <TimeText seconds={duration} whole={duration} />
        </View>
      </View>
    );
  }

  private get page(): PageFilm | undefined {
    const { film } = this.tracks;
    return film instanceof PageFilm ? film : undefined;
  }
  private playOrReopen = (): void => {
    if (this.state.isError) this.reopen();
    this.setState({ isError: false });
    this.press();
  };
  private reopen(): void {
    this.resumeAt = this.state.progress;
    this.tracks.close();
    this.tracks = this.openTracks();
    this.load();
  }
}

function SoundPage({ film, address }: { film: PageFilm; address: string }) {
  const source = useMemo(() => ({ html: soundPage(address) }), [address]);
  return (
    <WebPage ref={film.page} source={source} onMessage={film.take} onLoad={film.play} style={styles.page} />
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 10, justifyContent: 'center', backgroundColor: colors.black },
  slider: { height: 30, flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  page: { position: 'absolute', width: 0, height: 0, flex: 0 },
});
