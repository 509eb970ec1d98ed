import type { StyleProp, ViewStyle } from 'react-native';

/** Times are in seconds. */
export interface FilmProgress {
  currentTime: number;
  /** How far it can play on without waiting. */
  playableDuration: number;
  seekableDuration: number;
}
export interface FilmEvents {
  onLoadStart?: () => void;
  onLoad?: (load: { duration: number }) => void;
  onBuffer?: (buffer: { isBuffering: boolean }) => void;
  onProgress?: (progress: FilmProgress) => void;
  onEnd?: () => void;
  onError?: () => void;
  /** Something outside the app holds it: a browser that wants a tap first, or the keys of a headset. */
  onHeld?: () => void;
  /** The keys of a headset or a lock screen want it to play; it stays paused unless the app plays it. */
  onWanted?: () => void;
}
export interface FilmState {
  paused: boolean;
  /** From 0 to 1. */
  volume: number;
}
/** A film or a sound. It plays on wherever its picture is drawn, also while that moves to another place. */
export interface Film {
  /** Takes an address or a local path, and starts from the beginning. */
  load(source: string): void;
  set(state: FilmState): void;
  seek(seconds: number): void;
  readonly currentTime: number;
  close(): void;
}
export interface FilmViewProps {
  film: Film;
  style?: StyleProp<ViewStyle>;
}
export interface FilmStillProps {
  /** An address or a local path. */
  source: string;
  style?: StyleProp<ViewStyle>;
}

/** Where a jump leads: the last moment is always played, so that every film ends in the same way. */
export const landing = (seconds: number, duration: number): number =>
  duration > 0 ? Math.max(0, Math.min(seconds, duration - 0.1)) : seconds;
