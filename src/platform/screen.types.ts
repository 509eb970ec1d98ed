export interface ScreenControl {
  lock(to: 'portrait' | 'landscape'): void;
  /** Every orientation is allowed again. */
  unlock(): void;
  /** The app keeps it across: whoever turns the device changes nothing. */
  isHeldAcross(): boolean;
  /** "PORTRAIT", "LANDSCAPE-LEFT" and the like. */
  orientation(): Promise<string>;
  onOrientation(tell: (name: string) => void): () => void;
  /** Android: the system's bars give way to the content; held across they are away in any case. */
  setImmersive(on: boolean): void;
  /** Other apps have a part of the display: then an iPad may keep its camera from all of them, without a word. */
  isShared(): boolean;
  /** How far down, in points, the buttons reach by which the system moves such a window. */
  buttonsEnd(): number;
  hideSplash(): void;
}
