/*
 * Plays films in a browser through one video element per film. A load turns the path into an
 * address and hands it to the element itself or to hls.js; either way leaves behind a function
 * that undoes it before the next load or at closing. The wanted state is kept apart from what the
 * element does, so that a start or stop from outside the app can be told from its own and
 * reported.
 */
import type Hls from 'hls.js';
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { files } from './files';
import { giveBack } from './files.web';
import { type Film, type FilmEvents, type FilmState, type FilmViewProps, landing } from './film.types';
import { patience } from './patience';
import { renewal } from './renewal';

/**
 * A query or hash may follow the ending: "a.m3u8?x=1" is a stream, "a.m3u8x" isn't.
 */
const isStream = (address: string): boolean => /\.m3u8($|[?#])/i.test(address);

/** How long nothing may come at first. */
const BEGINS = 20_000;
/** For each piece of a stream: how long all of it may take on a slow network. */
const PIECE = { maxTimeToFirstByteMs: BEGINS, maxLoadTimeMs: 300_000 };

class BrowserFilm implements Film {
  readonly element = document.createElement('video');
  private state: FilmState = { paused: true, volume: 1 };
  /**
   * A new object for each load, compared by identity: a load that finds another one here after
   * waiting has been overtaken, or the film closed.
   */
  private loading?: object;
  /**
   * Undoes what the current source needed. It is unset while the next address is being found,
   * which keeps `play` from starting the element too early.
   */
  private unload?: () => void;
  private readonly closing = new AbortController();

  constructor(private readonly events: FilmEvents) {
    const { element } = this;
    Object.assign(element, { playsInline: true, preload: 'auto' });
    Object.assign(element.style, { display: 'block', width: '100%', height: '100%', objectFit: 'contain' });

    const buffering = (isBuffering: boolean) => () => events.onBuffer?.({ isBuffering });
    this.on(['loadstart'], () => events.onLoadStart?.());
    // An unknown duration is NaN and fails the comparison; the Infinity of a live stream passes.
    this.on(
      ['durationchange'],
      () => element.duration > 0 && events.onLoad?.({ duration: element.duration }),
    );
    this.on(['loadstart', 'waiting'], buffering(true));
    this.on(['canplay', 'playing'], buffering(false));
    this.on(['timeupdate', 'progress', 'seeking', 'seeked'], () => this.tellProgress());
    this.on(['ended'], () => events.onEnd?.());
    this.on(['error'], () => events.onError?.());
    // By the time either is told, the opposite may hold again.
    this.on(['play'], () => {
      // Only a start that the app didn't ask for goes further. The pause event that follows finds
      // the state paused, so `onHeld` stays silent.
      if (!this.state.paused || element.paused) return;
      element.pause();
      events.onWanted?.();
    });
    // An element also pauses when it reaches its end; `ended` keeps that from counting as held.
    this.on(['pause'], () => !this.state.paused && element.paused && !element.ended && events.onHeld?.());
  }

  async load(source: string): Promise<void> {
    this.unload?.();
    this.unload = undefined;
    const loading = {};
    this.loading = loading;
    // If no address can be made, the source itself is tried, and the element's error event tells
    // if that can't be played.
    const address = await files.source(source).catch(() => source);
    const Stream =
      isStream(address) && 'MediaSource' in window
        ? (await renewal.fetchPart(() => import('hls.js'))).default
        : undefined;
    // Nothing else would give this address back, as no unload function has been made for it yet.
    if (this.loading !== loading) return giveBack(address, source);
    this.unload = Stream ? this.playStream(Stream, address) : this.playFile(address, source);
    this.play();
  }
  set(state: FilmState): void {
    const { paused } = this.state;
    this.state = state;
    // The element throws for a volume outside 0 to 1, and then `play` below isn't reached.
    this.element.volume = state.volume;
    this.element.muted = state.volume === 0;
    // A change of volume alone must not restart a film that something outside holds.
    if (state.paused !== paused) this.play();
  }
  seek(seconds: number): void {
    // With a duration of 60, a jump to 75 lands at 59.9 and one to -5 at 0; while the duration is
    // NaN, the seconds pass unchanged.
    this.element.currentTime = landing(seconds, this.element.duration);
    this.play();
  }
  get currentTime(): number {
    return this.element.currentTime;
  }
  close(): void {
    // Comes first, so that what the element fires while its source is taken away no longer reaches
    // the app.
    this.closing.abort();
    this.loading = undefined;
    this.unload?.();
    // Only an element without a source gives its memory back.
    this.element.removeAttribute('src');
    // Removing the attribute alone changes nothing; `load` makes the element let go of its source.
    this.element.load();
  }

  private on(names: (keyof HTMLMediaElementEventMap)[], take: () => void): void {
    for (const name of names) this.element.addEventListener(name, take, { signal: this.closing.signal });
  }
  /** For browsers that can't play a list of pieces by themselves. */
  private playStream(Stream: typeof Hls, address: string): () => void {
    // Only the time limits are replaced; the usual rules for trying again stay.
    const usual = Stream.DefaultConfig.fragLoadPolicy.default;
    const stream = new Stream({
      maxBufferLength: 120,
      fragLoadPolicy: { default: { ...usual, ...PIECE } },
    });
    stream.on(Stream.Events.ERROR, (_name, { fatal }) => fatal && this.events.onError?.());
    stream.loadSource(address);
    stream.attachMedia(this.element);
    return () => stream.destroy();
  }
  private playFile(address: string, source: string): () => void {
    const { element } = this;
    // Browsers wait for ever where a network swallows the answer without a word.
    const { signal, moved, end } = patience({ first: BEGINS });
    // Only an element still loading from the network when the signal aborts is reported as failed.
    const giveUp = () => element.networkState === element.NETWORK_LOADING && this.events.onError?.();
    signal.addEventListener('abort', giveUp);
    element.addEventListener('progress', moved, { signal });
    element.addEventListener('loadeddata', end, { signal });
    element.addEventListener('error', end, { signal });
    element.src = address;
    // Ends the waiting too, since a source replaced before its first frame could otherwise report
    // an error against the one that follows in the same element.
    return () => {
      end();
      giveBack(address, source);
    };
  }
  /**
   * Brings the element in line with the wanted state. A start that the browser refuses rejects
   * with NotAllowedError and is told as held; other rejections, such as a start cut short by a
   * pause, are passed over.
   */
  private play(): void {
    const { element } = this;
    if (this.state.paused) element.pause();
    // At its end a browser would begin again.
    else if (element.paused && !element.ended && this.unload)
      element.play().catch(({ name }: Error) => name === 'NotAllowedError' && this.events.onHeld?.());
  }
  private tellProgress(): void {
    const { currentTime, buffered, seekable } = this.element;
    // After jumps the buffer may lie in several ranges, and only the one around the current time
    // counts. With 0–10 and 30–50 loaded, 35 gives 50, while 12 lies in neither and stays 12.
    let playableDuration = currentTime;
    for (let place = 0; place < buffered.length; place++)
      if (buffered.start(place) <= currentTime && buffered.end(place) > currentTime)
        playableDuration = buffered.end(place);
    // With no range there, `end(-1)` would throw, hence 0.
    const seekableDuration = seekable.length ? seekable.end(seekable.length - 1) : 0;
    this.events.onProgress?.({ currentTime, playableDuration, seekableDuration });
  }
}

export const openFilm = (events: FilmEvents): Film => new BrowserFilm(events);

/** The film's one element moves into whichever view draws it; so it is never loaded again. */
export function FilmView({ film, style }: FilmViewProps) {
  const place = useRef<View>(null);
  // A layout effect runs before the browser paints, so the view isn't first shown empty.
  useLayoutEffect(() => {
    (place.current as unknown as HTMLElement).append((film as BrowserFilm).element);
  }, [film]);
  return <View ref={place} pointerEvents="none" style={style} />;
}
