import type { StyleProp, ViewStyle } from 'react-native';

export type Facing = 'back' | 'front';
/** Why there is nothing to see: the app may not use the camera, or there is none. */
export type LensFault = 'refused' | 'missing';

export interface LensProps {
  facing?: Facing;
  /** Whether it takes films, with sound, or photos. */
  films?: boolean;
  /** Its lamp: it flashes with a photo, and burns as long as a film is to be taken. */
  isLit?: boolean;
  /** The text of every code it sees, again and again for as long as it does. */
  onCode?: (text: string) => void;
  /** Told whether there is a lamp, as far as that can be known. */
  onReady?: (hasLight: boolean) => void;
  onFault?: (fault: LensFault) => void;
  style?: StyleProp<ViewStyle>;
}
export interface LensHandle {
  /** The path of the photo, which is upright. */
  takePhoto(): Promise<string>;
  /** The path of the film, once it has been stopped or is as long as it may be. */
  film(seconds: number): Promise<string>;
  stop(): void;
}
