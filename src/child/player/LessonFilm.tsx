/*
 * Plays the parts of a lesson one after the other, with its picture on top until a part has loaded
 * and with the controls over it. The player's events drive the state: a load start runs begin, a
 * finished load runs come, and an error runs fail, which may lead to reload. Whether it may play
 * is asked of isHeld each time, because the app, the navigation and other media can all stop it.
 * The place where a part broke off is kept outside the state, from reload until come has jumped
 * back to it.
 */
import { Component, createRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { NavigationHandle } from '../../app/navigation';
import { mayPlay, registerMedia } from '../../app/runningMedia';
import { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import { FilmTrouble } from '../../media/player/FilmTrouble';
import { landingAt } from '../../media/player/landing';
import { MediaControls } from '../../media/player/MediaControls';
import { PictureTap } from '../../media/player/PictureTap';
import { isSound } from '../../platform/fileTypes';
import { VideoView } from '../../platform/VideoView';
import { gradient } from '../../ui/gradient';
import { opaque } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { Reveal } from '../../ui/Reveal';
import { SecondChance } from '../../ui/SecondChance';
import { radius, space } from '../../ui/theme';
import { grownPicture } from '../shelf/sizes';
import { filmTexts } from '../texts';
import { filmMove, type StageSizes } from './sizes';

interface Props {
  app: App;
  navigation: NavigationHandle;
  /** Addresses of its parts; they play one after the other. */
  parts: string[];
  /** Of the lesson; it stands here until the film does, and as long as there is only something to hear. */
  picture?: string | null;
  /** It has been seen to its end before, and doesn't begin by itself again. */
  isSeen: boolean;
  /**
   * Shared with the parent, which shows and hides the controls through it; hold opens it from
   * here, too.
   */
  controls: Reveal;
  stage: StageSizes;
  onTap: () => void;
  onLoad: () => void;
  /**
   * Counts from zero. It is also called with 0 after the last part, just before onOver.
   */
  onPart: (part: number) => void;
  onOver: () => void;
}
/**
 * The number of tries is the key of the VideoView, so raising it throws the old player away and
 * mounts a new one. Waiting is true from the start, until the player reports on its buffer.
 */
const initialState = {
  part: 0,
  paused: false,
  progress: 0,
  duration: 0,
  playableDuration: 0,
  isWaiting: true,
  isError: false,
  tries: 0,
};
const VOLUME = 0.6;

/** The film of a lesson in one voice; another voice or lesson has another one. */
export class LessonFilm extends Component<Props, typeof initialState> {
  state = initialState;
  private readonly film = createRef<VideoView>();
  private readonly timers = new Timers();
  /** The film takes the place of its picture. */
  private readonly arrival = new Reveal(() => this.forceUpdate());
  /**
   * What undoes the subscriptions made on mounting; each is called once on unmounting.
   */
  private readonly endings: (() => void)[] = [];
  /**
   * True from the first report of an end until waits.mediaEnd has passed; further reports are
   * dropped meanwhile.
   */
  private isEnding = false;
  /** Where one that broke off goes on, in seconds. */
  private brokeOffAt = 0;
  private readonly reload = () => {
    // If a part breaks off at 42 seconds, this keeps 42, and begin and come carry it over to the
    // new player. Should an attempt fail with progress still at 0, the earlier value stays.
    this.brokeOffAt = this.state.progress || this.brokeOffAt;
    this.setState(({ tries }) => ({ tries: tries + 1, isError: false }));
  };
  private readonly chance = new SecondChance(this.reload);

  componentDidMount(): void {
    const { app } = this.props;
    this.endings.push(
      app.subscribe(() => this.isHeld() && !this.state.paused && this.hold()),
      registerMedia(app, {
        isPlaying: () => !this.state.paused,
        pause: this.hold,
        // Others may ask it to go on while it is still held, for example in the background; then
        // it stays paused.
        resume: () => this.setState({ paused: this.isHeld() }),
        leaveFullscreen: () => undefined,
      }),
    );
  }
  componentWillUnmount(): void {
    // A timer or a second chance that came later would set the state of a component that is gone.
    this.timers.stopAll();
    this.chance.end();
    for (const end of this.endings) end();
  }

  /** Nobody can watch it now; afterwards it waits for the child. */
  private isHeld(): boolean {
    const { app, navigation } = this.props;
    return app.state.appState === 'background' || !navigation.isOnTop() || !mayPlay(app);
  }
  pause = (): void => this.setState({ paused: true });
  /**
   * This is a wish rather than an order: while isHeld says so, the film stays paused.
   */
  play = (): void => this.setState({ paused: this.isHeld() });
  /** The child hasn't stopped it itself, so its controls show how it goes on. */
  private hold = (): void => {
    this.pause();
    this.props.controls.move(true);
  };

  /**
   * Runs whenever the player starts to load, be it the first part, another part or a new try. It
   * sets paused afresh, so a film that fail had paused plays on after a reload, and a part chosen
   * during a pause starts by itself.
   */
  private begin = () => {
    // The next part may take its time, too.
    if (this.arrival.isOpen) this.arrival.move(false);
    const progress = this.brokeOffAt;
    // Only the first part of a lesson already seen waits for a tap. With a place to go back to, it
    // is a film that broke off, and that one goes on.
    const isOver = this.state.part === 0 && this.props.isSeen && !progress;
    this.setState({ progress, duration: 0, playableDuration: 0, paused: isOver || this.isHeld() });
  };
  private come = (duration: number) => {
    // A length that is NaN or infinite becomes 0, so the controls always get a finite number.
    this.setState({ duration: Number.isFinite(duration) ? duration : 0 });
    // The jump has to wait until the part is loaded. The place is cleared right after it, so that
    // it counts for one load only.
    if (this.brokeOffAt) this.move(this.brokeOffAt);
    this.brokeOffAt = 0;
    this.chance.end();
    if (!this.arrival.isOpen) this.arrival.move(true);
    this.props.onLoad();
  };
  /** The ways out and on stay beside a film that doesn't come; one that a child waits for is fetched again. */
  private fail = () => {
    // Asked before hold, which pauses: a film that was already paused gets no automatic new try,
    // and its reload is left to the child.
    if (!this.state.paused) this.chance.begin();
    this.setState({ isError: true });
    this.hold();
  };
  /** Some players tell the end more than once. */
  private end = () => {
    if (this.isEnding) return;
    this.isEnding = true;
    // This also runs between two parts, so an end reported twice can't skip a part.
    this.timers.after(waits.mediaEnd, () => {
      this.isEnding = false;
    });
    const { part } = this.state;
    // Of three parts, 0 and 1 lead on to the next one here; the end of part 2 goes on below and
    // closes the lesson.
    if (part < this.props.parts.length - 1) return this.show(part + 1);
    this.setState({ paused: true, progress: 0 });
    // With a single part, show(0) leaves the source as it is and nothing loads again, so the film
    // has to be wound back here.
    this.film.current?.seek(0);
    this.show(0);
    this.props.onOver();
  };
  private show(part: number) {
    // The place belonged to the part that is left; kept, it would make the new part start in its
    // middle.
    this.brokeOffAt = 0;
    this.setState({ part });
    this.props.onPart(part);
  }
  private move = (progress: number) => {
    // Set at once, so that the bar stands at the new place without waiting for the player's next
    // report.
    this.setState({ progress });
    this.film.current?.seek(progress);
  };

  /**
   * The cover stays opaque for a part that is only sound and otherwise fades as arrival opens. The
   * play button changes its meaning: it reloads after an error, plays when paused and pauses
   * otherwise. No waiting is shown during a pause.
   */
  render() {
    const { app, parts, picture, controls, stage, onTap } = this.props;
    const { part, tries, paused, progress, duration, playableDuration, isWaiting, isError } = this.state;
    const isLast = part === parts.length - 1;
    return (
      <>
        <Animated.View style={[styles.film, filmMove(controls, stage)]}>
          <VideoView
            key={tries}
            ref={this.film}
            source={parts[part]}
            paused={paused}
            muted={paused}
            volume={VOLUME}
            onLoadStart={this.begin}
            onLoad={({ duration }) => this.come(duration)}
            onBuffer={({ isBuffering }) => this.setState({ isWaiting: isBuffering, isError: false })}
            onProgress={({ currentTime, playableDuration }) =>
              this.setState({ progress: currentTime, playableDuration })
            }
            onEnd={this.end}
            onError={this.fail}
            onHeld={this.hold}
            onWanted={this.play}
            style={StyleSheet.absoluteFill}
          />
          <Animated.View
            style={[styles.cover, { opacity: isSound(parts[part]) ? opaque : this.arrival.from(1, 0) }]}
          >
            <Picture
              source={picture}
              style={[grownPicture(stage.width, stage.height), { borderRadius: radius.l }]}
            />
          </Animated.View>
        </Animated.View>
        <PictureTap language={app.state.language} isBare={!controls.isOpen} onPress={onTap} />
        <View pointerEvents="box-none" style={[styles.trouble, controls.isOpen ? stage.room : styles.whole]}>
          <FilmTrouble
            language={app.state.language}
            isError={isError}
            isLow
            isWaiting={isWaiting && !paused}
            isLong={false}
            onReload={this.reload}
          />
        </View>
        {controls.isShown && (
          <Animated.View
            style={[
              styles.controls,
              {
                bottom: stage.height - stage.room.height,
                width: stage.room.width,
                opacity: controls.progress,
              },
            ]}
          >
            <MediaControls
              {...{ paused, progress, duration, playableDuration }}
              language={app.state.language}
              texts={filmTexts}
              onPlay={isError ? this.reload : paused ? this.play : this.pause}
              onSkip={(seconds) => {
                this.move(progress + seconds);
                // A skip also sets a paused film going; dragging along the bar doesn't.
                this.play();
              }}
              onMove={this.move}
              onRelease={(seconds) => this.move(landingAt(seconds, playableDuration))}
              onPrevious={part > 0 ? () => this.show(part - 1) : undefined}
              onNext={isLast ? undefined : () => this.show(part + 1)}
            />
          </Animated.View>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({
  film: StyleSheet.absoluteFill,
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  trouble: { position: 'absolute', left: 0, top: 0 },
  whole: { width: '100%', height: '100%' },
  controls: {
    position: 'absolute',
    left: 0,
    padding: space.s,
    ...gradient('rgba(0,0,0,0), rgba(0,0,0,0.8)'),
  },
});
