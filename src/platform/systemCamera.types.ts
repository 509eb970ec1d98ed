import type { Facing } from './Lens.types';

export interface Taken {
  path?: string;
  /** The device doesn't let the app use it. */
  isRefused?: boolean;
  /** The device brings none. */
  isMissing?: boolean;
}
/** When the camera was opened, and for what. */
export interface Opened {
  isFilm: boolean;
  openedAt?: number;
}
/** The camera that the device itself brings, full screen. Without a path nothing was taken. */
export interface SystemCamera {
  takePhoto?: (facing: Facing) => Promise<Taken>;
  /** Both are missing where the app's own viewfinder does it better. */
  takeFilm?: (seconds?: number) => Promise<Taken>;
  /** What was taken while the system has ended the app behind its camera. */
  lost(opened: Opened): Promise<string | undefined>;
}
