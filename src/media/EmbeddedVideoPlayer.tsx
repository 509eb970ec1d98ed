/*
 * Lays a film, the handling of its troubles and a layer of controls over one another, and turns
 * what is pressed into state that the next render reads. Most presses pass through `using`, which
 * reports the use to the fading controls before the work itself is done, often by the frame that
 * this player extends. The seconds of a stall are counted in state and passed on to the trouble
 * view as a long wait from the tenth on. Timers come from the frame, so whatever still waits is
 * stopped when the player goes.
 */
import { createRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { askPerson, say } from '../app/talk';
import { waits } from '../app/waits';
import { isSound } from '../platform/fileTypes';
import { FilmView } from '../platform/film';
import { goesByButtons } from '../platform/focus';
import { volume } from '../platform/volume';
import { Icon } from '../ui/Icon';
import { opaque } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { RoundButton } from '../ui/RoundButton';
import { childTouch, colors, touch } from '../ui/theme';
import { BufferedTime } from './player/BufferedTime';
import { ControlGroup } from './player/ControlGroup';
import { ControlLayer, ControlPanel } from './player/ControlLayer';
import { FadingControls } from './player/FadingControls';
import { FilmTrouble } from './player/FilmTrouble';
import { MediaControls } from './player/MediaControls';
import { PictureTap } from './player/PictureTap';
import { initialPlayer, PlayerFrame, type PlayerProps, type PlayerState } from './player/PlayerFrame';
import { SoundControls } from './player/SoundControls';
import { type PlayerText, playerTexts } from './player/texts';

export interface VideoPlayerProps extends PlayerProps {
  /** False: the way out leads straight out; else it asks first. */
  isCourseware?: boolean;
  /** False for a film of which only full screen can be left, not the screen around it. */
  hasExit?: boolean;
  /**
   * The flag decides whether the button is there, the function what it does: `goPrevious` without
   * `hasPrevious` shows nothing. The same holds for the next film.
   */
  hasPrevious?: boolean;
  goPrevious?: () => void;
  hasNext?: boolean;
  goNext?: () => void;
  /** There to look at while only a sound plays. */
  picture?: string | null;
  /** Opens the document that belongs to the film. */
  pdfCallback?: () => void;
}
interface VideoPlayerState extends PlayerState {
  /** Seconds for which the film has been waiting. */
  bufferingTimer: number;
  /**
   * While this is false the control layer isn't rendered at all, unless the film is broken.
   */
  showControlBool: boolean;
  /**
   * Falls back to false whenever the controls come or go, so the slider is never open from an
   * earlier time.
   */
  showVolumeBool: boolean;
}

/** Below this height, in points, the controls need all of it. */
const LOW = 240;
/** Lower than that, two lines of controls don't fit below those at the top. */
const TIGHT = 150;

/** The film player that screens put wherever they need one. */
export class EmbeddedVideoPlayer<Props extends VideoPlayerProps = VideoPlayerProps> extends PlayerFrame<
  Props,
  VideoPlayerState
> {
  /** One film fades before the next one comes. */
  protected readonly swapTime: number = waits.mediaSwap;
  /**
   * The level starts from the volume that the players share, not from a fixed value.
   */
  state: VideoPlayerState = {
    ...initialPlayer(this.props),
    volume: volume.get(),
    bufferingTimer: 0,
    showControlBool: true,
    showVolumeBool: false,
  };
  /**
   * Gives the controls the mounted view to ask about. It is null until the first render is done.
   */
  private readonly stage = createRef<View>();
  /**
   * The second argument is a function because the pause and the mounted view have to be read at
   * the moment of asking, not when the player is built.
   */
  protected readonly controls = new FadingControls(
    this.timers,
    () => this.state.paused || goesByButtons(this.stage.current),
    (showControlBool) => this.setState({ showControlBool, showVolumeBool: false }),
  );
  /**
   * The running count and the pending swap. Each is stopped before a new one takes its place, so
   * there is at most one of either.
   */
  private stall?: ReturnType<typeof this.timers.every>;
  private swap?: ReturnType<typeof this.timers.after>;

  componentDidMount(): void {
    super.componentDidMount();
    // A player turned down to 0 stays silent when the shared volume changes: a change to 0.6 moves
    // a player at 0.4, but not one at 0. The frame calls what is in `endings` on unmount, which
    // ends the subscription.
    this.endings.push(volume.onChange((level) => this.state.volume > 0 && this.setState({ volume: level })));
  }
  /**
   * Changes this player alone; the shared volume is set by `keepSound`.
   */
  private turnSound = (level: number): void => {
    this.setState({ volume: level });
    this.controls.hold();
  };
  /** On its way down to silence a finger passes all that is hardly heard: the other films stay as they were. */
  private keepSound = (level: number): void => {
    // Zero isn't passed on, so silence holds for this player only.
    if (level > 0) volume.set(level);
  };

  _videoOnBuffer(buffer: { isBuffering: boolean }): void {
    // This has to come before the call to super, because it needs `isBuffering` as it was before
    // this event. A second report of the same stall therefore doesn't set the count back to 0.
    if (!buffer.isBuffering) this.timers.stop(this.stall);
    // The first load of a film takes its time; only a film that has stopped is counted.
    else if (!this.state.isBuffering) this.countStall();
    super._videoOnBuffer(buffer);
  }
  _videoOnError(): void {
    super._videoOnError();
    // A broken film is counted too, from 0, whether or not it was waiting before.
    this.countStall();
  }

  protected onAppChange(): void {
    super.onAppChange();
    // Only the background pauses: iOS also passes through "inactive", and the film plays on then.
    // Nothing here starts it again on the way back. As this runs at every change of the app, the
    // look at `paused` spares needless updates.
    if (this.props.app.state.appState === 'background' && !this.state.paused) this.setState({ paused: true });
  }
  componentDidUpdate(before: Props, was: VideoPlayerState): void {
    super.componentDidUpdate(before, was);
    // Catches pauses that no button made, such as the one for the background. Without the
    // comparison with `was`, every update during a pause would count as a new use.
    if (this.state.paused && !was.paused) this.controls.used();
  }
  /**
   * Fades out, lets the frame change the film while nothing is seen, then fades in. A second call
   * during the wait stops the first, so a quick run through several films leads to one swap.
   */
  protected swapFilm(): void {
    this.timers.stop(this.swap);
    this.fade(0, this.swapTime);
    this.swap = this.timers.after(this.swapTime, () => {
      super.swapFilm();
      this.fade(1, this.swapTime);
    });
  }

  /** A small picture within a page has no room to spare. */
  private get isLow(): boolean {
    // At a height of 200 the player is low within the page but not in full screen, where the
    // height given by the page no longer counts. Exactly 240 isn't low.
    return !this.state.fullscreenBool && this.props.height < LOW;
  }

  /**
   * Later children lie on top, so the buttons get a touch before the tap area behind them does.
   * Only the film and its picture share the frame's fading opacity; the controls have their own.
   */
  render() {
    const { isError, isBuffering, paused, bufferingTimer, showControlBool, fullscreenBool } = this.state;
    const { isLow } = this;
    return this.frame(
      <View ref={this.stage} style={styles.stage}>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: this.opacity }]}>
          <FilmView film={this.tracks.film} style={StyleSheet.absoluteFill} />
          {isSound(this.props.video) && this.renderPicture()}
        </Animated.View>
        <PictureTap
          language={this.props.app.state.language}
          isBare={!showControlBool}
          onPress={this.controls.toggle}
        />
        <FilmTrouble
          language={this.props.app.state.language}
          isError={isError}
          isLow={isLow}
          isWaiting={isBuffering && !paused}
          isLong={bufferingTimer >= 10}
          onReload={this.reload}
        />
        {(showControlBool || isError) && (
          <ControlLayer
            // The ways out and on stay while the film doesn't play.
            opacity={isError ? opaque : this.controls.opacity}
            isFullscreen={fullscreenBool}
            isLow={isLow}
            top={
              <>
                {this.renderWays()}
                {this.renderSound()}
              </>
            }
            bottom={
              isError ? (
                this.renderNeighbours()
              ) : (
                <ControlPanel isLow={isLow}>{this.renderControls()}</ControlPanel>
              )
            }
          />
        )}
      </View>,
    );
  }
  /**
   * Covers the film view, which stays mounted underneath. Without a picture an icon takes its
   * place.
   */
  private renderPicture(): ReactNode {
    const { picture } = this.props;
    return (
      <View style={styles.picture}>
        {picture ? (
          <Picture source={picture} fit="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="music" size={120} color={colors.white} />
        )}
      </View>
    );
  }
  /** The way out, and into full screen. */
  protected renderWays(): ReactNode {
    const { fullscreenBool } = this.state;
    // Left out, `hasExit` means yes. The exit is offered in full screen only, and never for a
    // preview.
    const { hasExit = true, isPreview } = this.props;
    const look = { color: colors.white, size: this.isLow ? touch : childTouch };
    return (
      <ControlGroup>
        {fullscreenBool && hasExit && !isPreview && (
          <RoundButton icon="exit" label={this.say('leave')} {...look} onPress={this.leave} />
        )}
        <RoundButton
          icon={fullscreenBool ? 'exitFullscreen' : 'enterFullscreen'}
          label={this.say('fullscreen')}
          {...look}
          onPress={this.using(() => this._toggleFullscreen(null))}
        />
      </ControlGroup>
    );
  }
  private renderSound(): ReactNode {
    const { volume: level, isPlayingAudio, showVolumeBool } = this.state;
    // Used only where the film comes with a second sound track; without one no switch is handed
    // on.
    const toggle = () => this.setState({ isPlayingAudio: !isPlayingAudio });
    return (
      <SoundControls
        language={this.props.app.state.language}
        isLow={this.isLow}
        level={level}
        onTurn={this.turnSound}
        onTurned={this.keepSound}
        showSlider={showVolumeBool}
        onToggleSlider={() => this.setState({ showVolumeBool: !showVolumeBool })}
        secondTrack={this.props.audio ? { isOn: isPlayingAudio, toggle } : undefined}
        onUse={this.controls.used}
      />
    );
  }
  /**
   * Undefined stands for "no such film", and the views leave out the button for it.
   */
  private get neighbours() {
    const { hasPrevious, goPrevious, hasNext, goNext } = this.props;
    return {
      onPrevious: hasPrevious ? this.using(goPrevious) : undefined,
      onNext: hasNext ? this.using(goNext) : undefined,
    };
  }
  /** A broken film doesn't keep anybody from the others. */
  private renderNeighbours(): ReactNode {
    const { onPrevious, onNext } = this.neighbours;
    const look = { color: colors.white, size: childTouch };
    // The empty view keeps the left place taken: with `space-between` a lone next button would
    // move over to the left.
    return (
      <View style={styles.neighbours}>
        {onPrevious ? (
          <RoundButton icon="previous" label={this.say('previous')} {...look} onPress={onPrevious} />
        ) : (
          <View />
        )}
        {onNext && <RoundButton icon="next" label={this.say('next')} {...look} onPress={onNext} />}
      </View>
    );
  }
  private renderControls(): ReactNode {
    const { app, pdfCallback } = this.props;
    const { paused, progress, duration, playableDuration, seekableDuration } = this.state;
    const { language } = app.state;
    // A height of 140 is low and tight, 200 is only low, and in full screen neither applies,
    // whatever the height.
    return (
      <>
        {!this.isLow && <BufferedTime {...{ language, playableDuration, seekableDuration }} />}
        <MediaControls
          {...{ language, paused, progress, duration, playableDuration }}
          {...this.neighbours}
          isTight={this.isLow && this.props.height < TIGHT}
          onPlay={this.using(this.press)}
          onSkip={this.using(this.skip)}
          onMove={(seconds) => {
            // A drag reports many positions, and each one holds the controls; letting go counts as
            // a use.
            this.controls.hold();
            this.slide(seconds);
          }}
          onRelease={this.using(this.land)}
        >
          {pdfCallback && (
            <RoundButton
              icon="pdf"
              label={this.say('document')}
              color={colors.white}
              size={childTouch}
              onPress={() => this.openDocument(pdfCallback)}
              style={styles.document}
            />
          )}
        </MediaControls>
      </>
    );
  }

  /**
   * The inner `say` is the imported function, not this field, so this doesn't call itself.
   */
  protected say = (key: PlayerText): string => say(this.props.app, playerTexts, key);
  /** Whoever presses something still needs the controls. */
  private using =
    <Told extends unknown[]>(act?: (...told: Told) => void) =>
    (...told: Told): void => {
      // Comes first, so the use is reported even where there is no `act` to call.
      this.controls.used();
      act?.(...told);
    };
  /**
   * At 42 seconds a skip of -10 gives 32. The state is set along with the seek, so the shown time
   * needn't wait for the film to report it.
   */
  private skip = (seconds: number): void => {
    const progress = this.state.progress + seconds;
    this.setState({ progress });
    this.seek(progress);
  };
  private leave = async (): Promise<void> => {
    const { app, navigation, isCourseware } = this.props;
    // Only an explicit false skips the question; left out, it is asked. Any answer but "yes" ends
    // full screen and stays on the page.
    if (isCourseware === false || (await askPerson(app, playerTexts, 'exit', ['yes', 'no'])) === 'yes')
      navigation.goBack();
    else this._toggleFullscreen(false);
  };
  /**
   * The film pauses in either case. From full screen the document waits until the covering layer
   * has had time to go, and it isn't opened if the player is unmounted meanwhile.
   */
  private openDocument(open: () => void): void {
    this.setState({ paused: true });
    if (!this.state.fullscreenBool) return open();
    this._toggleFullscreen(false);
    this.timers.after(waits.afterModal, open);
  }
  /**
   * Asked for by a person, the film plays. Otherwise it plays only if it was playing before. The
   * times go back to 0 first, and loading follows after a short wait.
   */
  private reload = (isAsked: boolean): void => {
    this.setState({
      isError: false,
      paused: !isAsked && !this.wasPlaying,
      duration: 0,
      playableDuration: 0,
      progress: 0,
    });
    this.timers.after(waits.mediaReload, () => this.load());
  };

  /**
   * Starts again from 0 with a single timer; without the stop two timers would add 2 each second.
   * After ten ticks `isLong` in `render` becomes true.
   */
  private countStall(): void {
    this.timers.stop(this.stall);
    this.setState({ bufferingTimer: 0 });
    this.stall = this.timers.every(1000, () =>
      this.setState(({ bufferingTimer }) => ({ bufferingTimer: bufferingTimer + 1 })),
    );
  }
}

const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: colors.black },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  document: { alignSelf: 'center' },
  neighbours: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
});
