/*
 * Ties the props of a drawn film to a player object that lives as long as the component. Props
 * flow down through `apply` and `load`, events come back through the callbacks given to
 * `openFilm`, and `FilmView` draws the same object each time.
 */
import { Component } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FilmView, openFilm } from './film';
import type { FilmEvents } from './film.types';

interface VideoViewProps extends FilmEvents {
  /** An address or a local path. */
  source: string;
  paused?: boolean;
  muted?: boolean;
  /** From 0 to 1. */
  volume?: number;
  style?: StyleProp<ViewStyle>;
}
/** A film where it stands, without controls. Through a `ref` it can be told to `seek`. */
export class VideoView extends Component<VideoViewProps> {
  /**
   * The props are looked up when an event comes, so the newest handlers are called although the
   * film is opened only once.
   */
  private readonly film = openFilm({
    onLoadStart: () => this.props.onLoadStart?.(),
    onLoad: (load) => this.props.onLoad?.(load),
    onBuffer: (buffer) => this.props.onBuffer?.(buffer),
    onProgress: (progress) => this.props.onProgress?.(progress),
    onEnd: () => this.props.onEnd?.(),
    onError: () => this.props.onError?.(),
    onHeld: () => this.props.onHeld?.(),
    onWanted: () => this.props.onWanted?.(),
  });

  seek = (seconds: number): void => this.film.seek(seconds);

  componentDidMount(): void {
    this.apply();
    this.film.load(this.props.source);
  }
  componentDidUpdate({ source }: VideoViewProps): void {
    this.apply();
    // Only another address loads anew; a change of volume or pause leaves the film where it is.
    if (source !== this.props.source) this.film.load(this.props.source);
  }
  componentWillUnmount(): void {
    this.film.close();
  }
  private apply(): void {
    const { paused = false, muted = false, volume = 1 } = this.props;
    this.film.set({ paused, volume: muted ? 0 : volume });
  }
  render() {
    return <FilmView film={this.film} style={this.props.style} />;
  }
}
