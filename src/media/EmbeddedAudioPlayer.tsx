import { useMemo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { textOf } from '../app/pack';
import { WebPage } from '../platform/WebPage';
import { RoundButton } from '../ui/RoundButton';
import { childTouch, colors, space } from '../ui/theme';
import { logged } from './player/logged';
import { PageFilm } from './player/PageFilm';
import { initialPlayer, PlayerFrame, type PlayerProps, type PlayerState } from './player/PlayerFrame';
import { soundPage } from './player/soundPage';
import { Timeline } from './player/Timeline';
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
    const { language } = app.state;
    const say = (key: keyof typeof playerTexts) => textOf(playerTexts, language, key);
    return (
      <View style={[styles.box, { width, height }]}>
        {this.page && <SoundPage key={video} film={this.page} address={video} />}
        <View>
          <RoundButton
            icon={isError ? 'retry' : paused ? 'play' : 'pause'}
            label={say(paused ? 'play' : 'pause')}
            size={childTouch}
            color={colors.white}
            fill={colors.greenDark}
            onPress={this.playOrReopen}
          />
          {isBuffering && !paused && (
            <ActivityIndicator size={childTouch} color={colors.off} style={styles.waiting} />
          )}
        </View>
        <Timeline
          {...{ language, progress, duration, playableDuration }}
          onMove={this.slide}
          onRelease={this.land}
        />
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
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.s,
    backgroundColor: colors.black,
  },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  page: { position: 'absolute', width: 0, height: 0, flex: 0 },
});
