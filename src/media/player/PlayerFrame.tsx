import { mayPlay, silenceMedia } from '../../app/runningMedia';
import { waits } from '../../app/waits';
import type { FilmEvents, FilmProgress } from '../../platform/film.types';
import { unsignedAddress } from '../download/storedFiles';
import { initialFrame, MediaFrame, type MediaFrameProps, type MediaFrameState } from '../MediaFrame';
import { landingAt } from './landing';
import { Tracks } from './Tracks';

type Step = () => void;

export interface PlayerProps extends MediaFrameProps {
  /** For a film that is a part of its page, like a step of an exercise: it stays in its place when it opens; others take the whole display. */
  isInline?: boolean;
  /** An address or a local path. */
  video: string;
  /** A second sound track, played in step. */
  audio?: string | null;
  /** True pauses what plays; false resumes nothing. */
  paused?: boolean;
  /** True: the end is the screen's affair; false: back to the beginning. */
  hasOnEnd?: boolean;
  onEnd?: (rewind: Step, playOrPause: Step, airPlayConnected: boolean, airPlayMirroring: boolean) => void;
  onLoadStart?: Step;
  /** The film has come. */
  onLoad?: Step;
}
export interface PlayerState extends MediaFrameState {
  paused: boolean;
  duration: number;
  progress: number;
  playableDuration: number;
  seekableDuration: number;
  isBuffering: boolean;
  isError: boolean;
  /** The finger is on the position slider. */
  isSliding: boolean;
  volume: number;
  isPlayingAudio: boolean;
}
export const initialPlayer = ({ isPreview = false }: MediaFrameProps): PlayerState => ({
  ...initialFrame(),
  paused: isPreview,
  duration: 0,
  progress: 0,
  playableDuration: 0,
  seekableDuration: 0,
  isBuffering: true,
  isError: false,
  isSliding: false,
  volume: 1,
  isPlayingAudio: false,
});

/** Another signature makes no other film: it counts when that is loaded anew. */
const isSameFilm = (one: string, other: string): boolean =>
  one === other || unsignedAddress(one) === unsignedAddress(other);

/** What players of films and of sounds have in common. */
export abstract class PlayerFrame<Props extends PlayerProps, State extends PlayerState> extends MediaFrame<
  Props,
  State
> {
  protected readonly events: FilmEvents = {
    onLoadStart: () => this.props.onLoadStart?.(),
    onLoad: (load) => this._videoOnLoad(load),
    onBuffer: (buffer) => this._videoOnBuffer(buffer),
    onProgress: (progress) => this._videoOnProgress(progress),
    onEnd: () => this._videoOnEnd(),
    onError: () => this._videoOnError(),
    onHeld: () => this.note({ paused: true }),
    onWanted: () => mayPlay(this.props.app) && this.note({ paused: false }),
  };
  protected tracks = this.openTracks();
  /** Which film is in the player; the one that the screen has chosen may still have to take its place. */
  private shown = this.props.video;
  /** When it broke off. */
  protected wasPlaying = false;
  private ending?: ReturnType<typeof this.timers.after>;

  componentDidMount(): void {
    super.componentDidMount();
    this.endings.push(() => this.tracks.close());
    this.apply();
    this.load();
    const { isInline, isPreview } = this.props;
    if (!isInline && !isPreview) this.timers.after(0, () => this._toggleFullscreen(true));
  }
  componentDidUpdate(before: Props, _was: State): void {
    const { video, paused } = this.props;
    if (paused && !this.state.paused) this.note({ paused: true });
    if (!isSameFilm(video, before.video)) this.swapFilm();
    this.apply();
  }

  _videoOnLoad({ duration }: { duration: number }): void {
    this.note({ duration: Number.isFinite(duration) && duration > 0 ? duration : 0 });
    this.props.onLoad?.();
  }
  _videoOnBuffer({ isBuffering }: { isBuffering: boolean }): void {
    // What had been given up has come all the same.
    const comesLate = this.state.isError && !isBuffering;
    this.note({ isBuffering, isError: false, ...(comesLate && { paused: !this.wasPlaying }) });
  }
  _videoOnProgress({ currentTime, ...reached }: FilmProgress): void {
    const { isFreezing, isSliding } = this.state;
    if (!isFreezing && !Number.isNaN(currentTime))
      this.note(isSliding ? reached : { ...reached, progress: currentTime });
  }
  _videoOnError(): void {
    if (!this.state.isError) this.wasPlaying = !this.state.paused;
    this.note({ paused: true, isError: true, isBuffering: true });
  }
  _videoOnEnd(): void {
    this.timers.stop(this.ending);
    this.ending = this.timers.after(waits.mediaEnd, () => {
      const { hasOnEnd, onEnd } = this.props;
      // Nothing tells whether the picture is sent to another screen.
      if (hasOnEnd) onEnd?.(() => this.rewind(), this.playOrPause, false, false);
      else if (hasOnEnd === false) this.rewind();
      else this.note({ paused: true });
    });
  }

  protected openTracks(): Tracks {
    return new Tracks(this.events);
  }
  protected load(): void {
    this.tracks.load(this.props.video, this.props.audio);
  }
  /** Hands on whether it plays and how loud. */
  private apply(): void {
    const { paused, isFreezing, isSliding, volume: level, isPlayingAudio } = this.state;
    const { app, video } = this.props;
    const isAway = app.state.appState !== 'active' || !isSameFilm(video, this.shown);
    this.tracks.set({ paused: paused || isFreezing || isSliding || isAway, volume: level, isPlayingAudio });
  }
  protected seek(seconds: number): void {
    // Whoever goes back from the end wants to go on watching.
    this.timers.stop(this.ending);
    this.tracks.seek(seconds);
  }
  /** The picture follows the finger; the sound waits. */
  protected slide = (progress: number): void => {
    this.note({ isSliding: true, progress });
    this.seek(progress);
  };
  /** The slider is let go. */
  protected land = (progress: number): void => {
    this.seek(landingAt(progress, this.state.playableDuration));
    this.note({ isSliding: false });
  };
  protected rewind(): void {
    this.note({ progress: 0, paused: true });
    this.seek(0);
    if (this.state.fullscreenBool) this._toggleFullscreen(false);
  }
  /** The play button. A film that has reached its end begins anew. */
  protected press = (): void => {
    const { paused, progress, duration } = this.state;
    if (paused) silenceMedia(this.props.app);
    if (paused && duration > 0 && progress >= duration) {
      this.note({ progress: 0 });
      this.seek(0);
    }
    this.note({ paused: !paused });
  };
  private playOrPause = (): void => {
    const paused = !this.state.paused;
    this.note({ paused });
    if (!paused) this.seek(0);
    else if (this.state.fullscreenBool) this._toggleFullscreen(false);
  };

  /** Under another screen it is silent, and covers nothing. */
  protected onAppChange(): void {
    if (this.props.navigation.isOnTop()) return;
    this.wasPlaying = false;
    if (!this.state.paused) this.note({ paused: true });
    if (this.state.fullscreenBool) this._toggleFullscreen(false);
  }
  /** The film moves along as it is, so nothing has to settle; and a picture that nobody sees needs no fading. */
  protected pace(): { fade: number; settle: number } {
    const isSeen = this.state.duration > 0 && this.props.navigation.isOnTop();
    return { fade: isSeen ? waits.mediaFade : 0, settle: 0 };
  }

  /** The screen has chosen another one. */
  protected swapFilm(): void {
    this.timers.stop(this.ending);
    const { isError, paused } = this.state;
    // The film before was paused only because it failed.
    this.note({ isBuffering: true, isError: false, paused: paused && !isError });
    this.shown = this.props.video;
    this.load();
  }
  /** Takes what players know besides. */
  protected note(fields: Partial<PlayerState>): void {
    super.note(fields);
  }
}
