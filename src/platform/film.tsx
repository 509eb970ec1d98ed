import { createVideoPlayer, type VideoPlayer, type VideoPlayerEvents, VideoView } from 'expo-video';
import { useSyncExternalStore } from 'react';
import { stayAwake } from './awake';
import { files } from './files';
import { type Film, type FilmEvents, type FilmState, type FilmViewProps, landing } from './film.types';
import { onHeadphonesGone } from './headphones';

/** So long a jump or the start of a film may take until it plays. */
const SHORT_STOP = 300;
/** Whoever still waits after that touches the display now and then. */
const LONG_STOP = 60_000;
const BUFFER = {
  preferredForwardBufferDuration: 120,
  minBufferForPlayback: 2.5,
  // Android keeps it in the app's own memory.
  maxBufferBytes: 32_000_000,
};
/** There may be many on a page that nobody starts. */
const BUFFER_AT_REST = { ...BUFFER, preferredForwardBufferDuration: 5 };

class DeviceFilm implements Film {
  /** Each source has one of its own: in a common one an earlier choice that is slow to come could replace a later one. */
  player?: VideoPlayer;
  private state: FilmState = { paused: true, volume: 1 };
  private choice?: object;
  private isOver = false;
  private sleepAgain?: () => void;
  private dozing?: ReturnType<typeof setTimeout>;
  private stopping?: ReturnType<typeof setTimeout>;
  private readonly views = new Set<() => void>();

  private readonly leaveHeadphones = onHeadphonesGone(() => this.player?.playing && this.player.pause());

  constructor(private readonly events: FilmEvents) {}

  async load(source: string): Promise<void> {
    this.events.onLoadStart?.();
    const choice = {};
    this.choice = choice;
    // What was on before is silent at once.
    this.player?.pause();
    const address = await files.source(source);
    if (this.choice !== choice) return;
    try {
      this.put(this.open(address));
      this.setVolume();
      this.play();
    } catch {
      this.events.onError?.();
    }
  }
  set(state: FilmState): void {
    const before = this.state;
    this.state = state;
    if (state.volume !== before.volume) this.setVolume();
    if (state.paused !== before.paused) this.play();
  }
  seek(seconds: number): void {
    const { player, isOver } = this;
    if (!player) return;
    this.isOver = false;
    player.currentTime = landing(seconds, player.duration);
    // Only one that was at its end has to be started again: what else stands still is loading, or held by somebody.
    if (isOver) this.play();
  }
  get currentTime(): number {
    return this.player?.currentTime ?? 0;
  }
  close(): void {
    this.choice = undefined;
    this.leaveHeadphones();
    this.keepAwake(false);
    this.put(undefined);
  }
  /** For its views: another player is on. */
  watch = (changed: () => void): (() => void) => {
    this.views.add(changed);
    return () => this.views.delete(changed);
  };

  private put(player?: VideoPlayer): void {
    const before = this.player;
    this.player = player;
    this.isOver = false;
    clearTimeout(this.stopping);
    for (const changed of [...this.views]) changed();
    before?.release();
  }
  private open(address: string): VideoPlayer {
    const { events } = this;
    const player = createVideoPlayer(address);
    player.timeUpdateEventInterval = 0.25;
    player.bufferOptions = BUFFER_AT_REST;
    // An iPhone would sleep while there is only something to hear, and Android not while a film rests.
    player.keepScreenOnWhilePlaying = false;
    let hasFailed = false;
    /** What one still says that has given way to another concerns nobody. */
    const on = <Name extends keyof VideoPlayerEvents>(name: Name, take: VideoPlayerEvents[Name]) =>
      player.addListener(name, ((event: never) => {
        if (player === this.player) (take as (event: never) => void)(event);
      }) as VideoPlayerEvents[Name]);

    on('sourceLoad', ({ duration }) => {
      // Apple devices tell it of what they can't play, too. For Android a film without a known end lasts less than nothing.
      const length = duration < 0 ? Infinity : duration;
      if (length > 0 && !hasFailed) events.onLoad?.({ duration: length });
    });
    on('statusChange', ({ status }) => {
      if (status === 'error') {
        hasFailed = true;
        this.keepAwake(false);
        events.onError?.();
      } else if (status === 'readyToPlay') {
        // Some that were broken off behind the app mend themselves.
        hasFailed = false;
        this.keepAwake(!this.state.paused && !this.isOver);
        events.onBuffer?.({ isBuffering: false });
      } else if (status === 'loading' && !hasFailed) {
        this.keepAwake(this.sleepAgain !== undefined);
        events.onBuffer?.({ isBuffering: true });
      }
    });
    on('timeUpdate', ({ currentTime, bufferedPosition }) =>
      events.onProgress?.({
        currentTime,
        playableDuration: Math.max(currentTime, bufferedPosition),
        seekableDuration: player.duration,
      }),
    );
    on('playToEnd', () => {
      this.isOver = true;
      this.keepAwake(false);
      events.onEnd?.();
    });
    on('playingChange', () => {
      clearTimeout(this.stopping);
      this.stopping = setTimeout(() => this.follow(player), SHORT_STOP);
    });
    return player;
  }
  /** The keys of a headset, a call, another app: whoever has started or stopped it, the app hears of it. */
  private follow({ playing, status }: VideoPlayer): void {
    const { paused } = this.state;
    if (playing && paused) {
      this.play();
      this.events.onWanted?.();
    }
    if (!playing && !paused && !this.isOver && status === 'readyToPlay') this.events.onHeld?.();
  }

  private play(): void {
    const { player } = this;
    if (!player) return;
    const { paused } = this.state;
    this.keepAwake(!paused);
    if (paused) return player.pause();
    player.bufferOptions = BUFFER;
    player.play();
  }
  private keepAwake(isOn: boolean): void {
    clearTimeout(this.dozing);
    if (isOn) {
      this.sleepAgain ??= stayAwake();
      if (this.player?.status === 'loading') this.dozing = setTimeout(() => this.keepAwake(false), LONG_STOP);
    } else {
      this.sleepAgain?.();
      this.sleepAgain = undefined;
    }
  }
  private setVolume(): void {
    const { player } = this;
    const { volume } = this.state;
    if (!player || player.volume === Math.fround(volume)) return;
    const isMuted = volume === 0;
    player.volume = volume;
    // With each word on it an Apple device takes the sound for playing, also from a microphone.
    if (player.muted !== isMuted) player.muted = isMuted;
    // Two changes on their way would chase each other for ever on Android: its time is told once this one is there.
    void player.currentTime;
  }
}

export const openFilm = (events: FilmEvents): Film => new DeviceFilm(events);

export function FilmView({ film, style }: FilmViewProps) {
  const shown = film as DeviceFilm;
  const player = useSyncExternalStore(shown.watch, () => shown.player);
  return (
    <VideoView
      player={player as VideoPlayer}
      nativeControls={false}
      contentFit="contain"
      // The faster kind neither fades nor takes round corners.
      surfaceType="textureView"
      // Apple devices would lay a button of their own over a film that rests on written words.
      allowsVideoFrameAnalysis={false}
      pointerEvents="none"
      style={style}
    />
  );
}
