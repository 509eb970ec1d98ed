/*
 * Shows a play button and a timeline for one sound, and leaves the playing to PlayerFrame and its
 * Tracks. The state that PlayerFrame keeps decides what the button shows and where the timeline
 * stands. After an error the same button closes the broken tracks, opens new ones and loads the
 * sound again. The position is remembered across that gap and sought once the new load reports
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '../app/pack';
import { RoundButton } from '../ui/RoundButton';
import { childTouch, colors, space } from '../ui/theme';
import { Waiting } from '../ui/Waiting';
import { logged } from './player/logged';
import { initialPlayer, PlayerFrame, type PlayerProps, type PlayerState } from './player/PlayerFrame';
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

  /**
   * Seeks after the frame has dealt with the load. A sound that broke off at 42 s is loaded anew
   * and sent to 42. The mark then returns to 0, so that a later load isn't sent there too.
   */
  _videoOnLoad(load: { duration: number }): void {
    super._videoOnLoad(load);
    if (this.resumeAt) this.seek(this.resumeAt);
    this.resumeAt = 0;
  }

  /**
   * Also used by reopen, which needs a fresh set of tracks wired to the same events.
   */
  protected openTracks(): Tracks {
    return new Tracks(logged(this.events, LINES));
  }
  /** Nothing here would make a second track heard. */
  protected load(): void {
    this.tracks.load(this.props.video);
  }

  /**
   * An error puts the retry icon on the button whether or not the sound is paused. The waiting
   * sign shows while a sound that should play is buffering, not while it is paused.
   */
  render() {
    const { app, width, height } = this.props;
    const { paused, progress, duration, playableDuration, isBuffering, isError } = this.state;
    const { language } = app.state;
    const say = (key: keyof typeof playerTexts) => textOf(playerTexts, language, key);
    return (
      <View style={[styles.box, { width, height }]}>
        <View>
          <RoundButton
            icon={isError ? 'retry' : paused ? 'play' : 'pause'}
            label={say(paused ? 'play' : 'pause')}
            size={childTouch}
            color={colors.white}
            fill={colors.greenDark}
            onPress={this.playOrReopen}
          />
          {isBuffering && !paused && <Waiting size={childTouch} color={colors.off} style={styles.waiting} />}
        </View>
        <Timeline
          {...{ language, progress, duration, playableDuration }}
          onMove={this.slide}
          onRelease={this.land}
        />
      </View>
    );
  }

  /**
   * A broken sound is loaded anew first, and then the press takes its usual way. An arrow
   * function, so that it keeps its this when handed to the button.
   */
  private playOrReopen = (): void => {
    if (this.state.isError) this.reopen();
    this.setState({ isError: false });
    this.press();
  };
  /**
   * The position is saved before load(), because _videoOnLoad reads it when the new tracks answer.
   * The old tracks are closed before their only reference is replaced.
   */
  private reopen(): void {
    this.resumeAt = this.state.progress;
    this.tracks.close();
    this.tracks = this.openTracks();
    this.load();
  }
}

/**
 * The waiting sign covers the button exactly, and takes no touches, so that a press still reaches
 * the button beneath it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.s,
    backgroundColor: colors.black,
  },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
