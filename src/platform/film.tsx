import { createVideoPlayer, VideoView } from 'expo-video';
import { files } from './files';
import { type Film, type FilmEvents, type FilmState, type FilmViewProps, landing } from './film.types';

/** So long a jump or the start of a film may take until it plays. */
const SHORT_STOP = 300;

class DeviceFilm implements Film {
  readonly player = createVideoPlayer(null);
  private state: FilmState = { paused: true, volume: 1 };
  private stopping?: ReturnType<typeof setTimeout>;

  constructor(private readonly events: FilmEvents) {
    const { player } = this;
    player.timeUpdateEventInterval = 0.25;
    player.bufferOptions = { preferredForwardBufferDuration: 120, minBufferForPlayback: 2.5 };
    player.addListener('sourceLoad', ({ duration }) => events.onLoad?.({ duration }));
    player.addListener('statusChange', ({ status }) => {
      if (status === 'error') events.onError?.();
      else if (status !== 'idle') events.onBuffer?.({ isBuffering: status === 'loading' });
    });
    player.addListener('timeUpdate', ({ currentTime, bufferedPosition }) =>
      events.onProgress?.({
        currentTime,
        playableDuration: Math.max(currentTime, bufferedPosition),
        seekableDuration: player.duration,
      }),
    );
    player.addListener('playToEnd', () => events.onEnd?.());
    player.addListener('playingChange', () => {
      clearTimeout(this.stopping);
      this.stopping = setTimeout(() => this.isHeld() && events.onHeld?.(), SHORT_STOP);
    });
  }
  /** A call, another app or the keys of a headset have stopped it, not its end and not the network. */
  private isHeld(): boolean {
    const { playing, status, currentTime, duration } = this.player;
    return (
      !this.state.paused && !playing && status === 'readyToPlay' && currentTime < landing(Infinity, duration)
    );
  }

  async load(source: string): Promise<void> {
    this.events.onLoadStart?.();
    try {
      await this.player.replaceAsync(await files.source(source));
      this.play();
    } catch {
      this.events.onError?.();
    }
  }
  set(state: FilmState): void {
    const { paused } = this.state;
    this.state = state;
    this.player.volume = state.volume;
    this.player.muted = state.volume === 0;
    if (state.paused !== paused) this.play();
  }
  seek(seconds: number): void {
    this.player.currentTime = landing(seconds, this.player.duration);
    this.play();
  }
  get currentTime(): number {
    return this.player.currentTime;
  }
  close(): void {
    clearTimeout(this.stopping);
    this.player.release();
  }

  private play(): void {
    if (this.state.paused) this.player.pause();
    else this.player.play();
  }
}

export const openFilm = (events: FilmEvents): Film => new DeviceFilm(events);

export const FilmView = ({ film, style }: FilmViewProps) => (
  <VideoView
    player={(film as DeviceFilm).player}
    nativeControls={false}
    contentFit="contain"
    // The faster kind neither fades nor takes round corners.
    surfaceType="textureView"
    pointerEvents="none"
    style={style}
  />
);
