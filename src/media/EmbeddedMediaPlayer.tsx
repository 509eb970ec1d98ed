/*
 * Plays one film of a list and moves through the list by buttons or at a film's end. A change
 * fades the picture out, sets the new index and keeps the wanted start aside until the film has
 * loaded; then position, pause and sound are applied and the picture fades in. The player in the
 * screen and the one over the app share position and settings through mediaPlayerParams in the
 * app's state. Whoever docks writes a new object there, and each mounted player notices the change
 * by the object's identity.
 */
import { Component, createRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { mayPlay, registerMedia } from '../app/runningMedia';
import { say } from '../app/talk';
import { Timers } from '../app/timers';
import { waits } from '../app/waits';
import { VideoView } from '../platform/VideoView';
import { glide } from '../ui/motion';
import { RoundButton } from '../ui/RoundButton';
import { Txt } from '../ui/Txt';
import { childTouch, colors } from '../ui/theme';
import { logged } from './player/logged';
import { MediaControls } from './player/MediaControls';
import { PictureTap } from './player/PictureTap';
import { SlidingBar } from './player/SlidingBar';
import { type PlayerText, playerTexts } from './player/texts';

/** How a film goes on once it is there. */
interface Start {
  /** In seconds. */
  progress: number;
  paused: boolean;
  muted: boolean;
}
/**
 * The index, position, pause and sound are read once, when the player is created; later changes to
 * these props aren't followed. The lists are read afresh at each use.
 */
interface Props extends Start {
  app: App;
  video: string | string[];
  /** Handed on with the list. */
  audio?: string | string[];
  activeIndex: number;
}
interface State extends Start {
  activeIndex: number;
  /**
   * 0 until the film has loaded, and again when another film is chosen.
   */
  duration: number;
  seekableDuration: number;
  /**
   * Set when the film fails, and cleared when show() goes to another index.
   */
  isError: boolean;
  /**
   * What the last tap asked for. The bars also stay while the film is paused or in trouble,
   * whatever this says.
   */
  showControls: boolean;
  /** Its picture goes, and another film comes. */
  isLeaving: boolean;
}

/** Plays a list of films within a screen or over the whole app; its dock button leads from one to the other. */
export class EmbeddedMediaPlayer extends Component<Props, State> {
  /**
   * Paused at 0 whatever the props say: their values wait in start until the film has loaded.
   */
  state: State = {
    activeIndex: this.props.activeIndex,
    progress: 0,
    paused: true,
    muted: false,
    duration: 0,
    seekableDuration: 0,
    isError: false,
    showControls: true,
    isLeaving: false,
  };
  private readonly timers = new Timers();
  /**
   * Starts invisible; begin() brings the picture in.
   */
  private readonly opacity = new Animated.Value(0);
  private readonly film = createRef<VideoView>();
  /**
   * Used up by the next begin(). Partial, because a change of film names no muted value, and so
   * the sound stays as the user left it.
   */
  private start?: Partial<Start> = startOf(this.props);
  /**
   * The params last seen. Taking them at creation keeps those already in the app's state from
   * passing for a handover.
   */
  private shared = this.props.app.state.mediaPlayerParams;
  private endings: (() => void)[] = [];

  private readonly events = logged(
    {
      onLoad: ({ duration }) => this.loaded(duration),
      onProgress: ({ currentTime, seekableDuration }) =>
        this.setState({ progress: currentTime, seekableDuration }),
      // With two films, index 1 is the last (1 >= 2 - 1), so the list returns to 0 and waits there
      // paused. Before that, the next film follows and plays.
      onEnd: () => {
        const isLast = this.state.activeIndex >= this.films.length - 1;
        if (isLast) this.choose(0, { progress: 0, paused: true });
        else this.choose(this.state.activeIndex + 1);
      },
      onError: () => this.setState({ isError: true }),
      onHeld: () => this.setState({ paused: true }),
      // A wish to play from outside is followed only if mayPlay agrees at that moment.
      onWanted: () => mayPlay(this.props.app) && this.setState({ paused: false }),
    },
    {
      onLoadStart: 'video_onLoadStart:',
      onLoad: 'video_onLoad:',
      onBuffer: 'video_onBuffer:',
      onProgress: 'video_onProgress:',
      onEnd: 'video_onEnd:',
      onError: 'onError:',
    },
  );

  componentDidMount(): void {
    const { app } = this.props;
    this.endings = [
      app.subscribe(this.mirror),
      registerMedia(app, {
        isPlaying: () => !this.state.paused,
        pause: () => this.setState({ paused: true }),
        resume: () => this.setState({ paused: false }),
        leaveFullscreen: () => undefined,
      }),
    ];
  }
  componentWillUnmount(): void {
    // A fade may still be running; its timer would otherwise call show() on a player that is gone.
    this.timers.stopAll();
    for (const end of this.endings) end();
  }

  /**
   * A fade, or an app that isn't active, holds the film without touching state.paused, so it plays
   * on by itself afterwards. An empty list gives no source: then the message and the top bar are
   * shown, without picture or lower bar.
   */
  render() {
    const { activeIndex, paused, muted, isError, showControls, isLeaving } = this.state;
    const source = this.films[activeIndex];
    const hasTrouble = isError || !source;
    // They lead out and on, so they stay when nothing plays.
    const isShown = showControls || paused || hasTrouble;
    return (
      <View style={styles.stage}>
        {source && (
          <Animated.View style={[StyleSheet.absoluteFill, { opacity: this.opacity }]}>
            <VideoView
              ref={this.film}
              source={source}
              paused={paused || isLeaving || this.props.app.state.appState !== 'active'}
              muted={muted}
              style={StyleSheet.absoluteFill}
              {...this.events}
            />
            <PictureTap
              language={this.props.app.state.language}
              isBare={!isShown}
              onPress={() => this.setState({ showControls: !isShown })}
            />
          </Animated.View>
        )}
        {hasTrouble && (
          <Txt center color={colors.white}>
            {this.say('noFilm')}
          </Txt>
        )}
        {source && (
          <SlidingBar edge="bottom" isShown={isShown}>
            {this.renderControls()}
          </SlidingBar>
        )}
        <SlidingBar edge="top" isShown={isShown}>
          {this.renderTop()}
        </SlidingBar>
      </View>
    );
  }
  /**
   * Docking and sound stay within reach even when no film can play. The counter is one ahead of
   * the index: index 1 of two films reads 2/2.
   */
  private renderTop() {
    const { activeIndex, muted } = this.state;
    const isOverApp = this.props.app.state.displayMediaPlayer;
    const look = { color: colors.white, size: childTouch };
    return (
      <View style={styles.top}>
        <RoundButton
          icon={isOverApp ? 'undock' : 'dock'}
          label={this.say('dock')}
          {...look}
          onPress={this.dock}
        />
        <Txt bold color={colors.white}>
          {`${activeIndex + 1}/${this.films.length}`}
        </Txt>
        <RoundButton
          icon={muted ? 'soundOff' : 'soundOn'}
          label={this.say('sound')}
          {...look}
          onPress={() => this.setState({ muted: !muted })}
        />
      </View>
    );
  }
  /**
   * At either end of the list the handler is left undefined, so there is nothing to call beyond
   * the first or last film.
   */
  private renderControls() {
    const { activeIndex, paused, progress, duration, seekableDuration } = this.state;
    const isLast = activeIndex >= this.films.length - 1;
    return (
      <MediaControls
        {...{ paused, progress, duration }}
        language={this.props.app.state.language}
        playableDuration={seekableDuration}
        onPlay={() => this.setState({ paused: !paused })}
        onSkip={(seconds) => this.seek(progress + seconds)}
        onMove={this.seek}
        onPrevious={activeIndex > 0 ? () => this.choose(activeIndex - 1) : undefined}
        onNext={isLast ? undefined : () => this.choose(activeIndex + 1)}
      />
    );
  }

  /**
   * One address becomes a list of one, so the rest of the code knows only lists.
   */
  private get films(): string[] {
    return [this.props.video].flat();
  }
  private say = (key: PlayerText): string => say(this.props.app, playerTexts, key);
  /**
   * The state is set first, so that the slider moves at once and doesn't wait for the film's next
   * progress event. Without a source there is no view, and the seek is skipped.
   */
  private seek = (progress: number): void => {
    this.setState({ progress });
    this.film.current?.seek(progress);
  };

  /**
   * Holds the film, fades it out, and lets show() change it when the fade's time is over. Unless
   * told otherwise, the next film plays from 0.
   */
  private choose(activeIndex: number, start: Partial<Start> = { progress: 0, paused: false }): void {
    this.setState({ isLeaving: true });
    glide(this.opacity, 0, waits.playlistFade).start();
    this.timers.after(waits.playlistFade, () => this.show(activeIndex, start));
  }
  /**
   * The start must be in place before the index changes, because the load that follows uses it.
   * The handover from the other player comes here directly, without a fade.
   */
  private show(activeIndex: number, start: Partial<Start>): void {
    this.start = start;
    this.setState({ isLeaving: false });
    // The film that is there already won't load again.
    if (activeIndex === this.state.activeIndex) this.begin();
    else this.setState({ activeIndex, isError: false, duration: 0 });
  }
  private loaded(duration: number): void {
    this.setState({ duration });
    this.begin();
  }
  /**
   * Runs once for each start: with none waiting, a further load neither rewinds nor changes the
   * pause. Keys missing from the start keep their present value in the state.
   */
  private begin(): void {
    if (!this.start) return;
    this.setState(this.start as Start);
    // Compared with undefined, because 0 is a real target: a film that begins anew has to be sent
    // back.
    if (this.start.progress !== undefined) this.film.current?.seek(this.start.progress);
    this.start = undefined;
    glide(this.opacity, 1, waits.playlistFade).start();
  }

  /**
   * Turns displayMediaPlayer over and hands on the lists with the present position, pause and
   * sound. A single address is wrapped and a missing audio becomes an empty list, so the params
   * hold lists in each case.
   */
  private dock = (): void => {
    const { app, video, audio = [] } = this.props;
    const isOverApp = app.state.displayMediaPlayer;
    const { activeIndex } = this.state;
    const mediaPlayerParams = {
      video: [video].flat(),
      audio: [audio].flat(),
      activeIndex,
      ...startOf(this.state),
    };
    // This player's own mirror sees the new params too and takes over their paused value, so its
    // pause has to come after that, in the callback. Coming back from over the app needs no pause
    // here.
    app.setState({ displayMediaPlayer: !isOverApp, mediaPlayerParams }, () => {
      if (!isOverApp) this.setState({ paused: true });
    });
  };
  /** The other player has handed over: go on from there. */
  private mirror = (): void => {
    const { mediaPlayerParams } = this.props.app.state;
    // Compared by identity, so a handover needs a new object. One with equal values counts as
    // well, while other changes of the app's state leave the film where it is.
    if (mediaPlayerParams !== this.shared) {
      this.shared = mediaPlayerParams;
      this.show(mediaPlayerParams.activeIndex, startOf(mediaPlayerParams));
    }
    // Rendering reads language, appState and displayMediaPlayer straight from the app, and React
    // doesn't see those change by itself.
    this.forceUpdate();
  };
}

/**
 * Picks the three shared values out of props, state or params, so that duration or isError don't
 * travel along.
 */
const startOf = ({ progress, paused, muted }: Start): Start => ({ progress, paused, muted });

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.black,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
