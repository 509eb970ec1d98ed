/** An address, a local path or one of the clips that come with the app. */
export type SoundSource = string | number;

/** Told only after `startSound` has returned. */
export interface SoundEvents {
  /** It sounds; told again and again for as long as it does. */
  onMove(): void;
  /** It waits for more of it, which still comes; told again and again for as long as it does. */
  onLoad?(): void;
  onEnd(): void;
  onError(): void;
}
/** Plays a sound once, from its beginning. Returns how to stop it, which may be called again; after that nothing more is told. */
export type StartSound = (source: SoundSource, events: SoundEvents) => () => void;
