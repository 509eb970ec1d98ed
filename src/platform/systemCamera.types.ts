interface FilmLimits {
  seconds: number;
  isSmall: boolean;
}
export interface Taken {
  path?: string;
  /** The device doesn't let the app use it. */
  isRefused?: boolean;
}
/** The camera that the device itself brings, full screen. Without a path nothing was taken. */
export interface SystemCamera {
  takePhoto(): Promise<Taken>;
  /** Missing where the app's own viewfinder does it better. */
  takeFilm?: (limits: FilmLimits) => Promise<Taken>;
  /** What was taken last, if the system ended the app behind its camera. It tells only once. */
  lost(): Promise<Taken>;
}
