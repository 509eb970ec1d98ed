export interface Jpeg {
  bytes: Uint8Array;
  width: number;
  height: number;
}
/** A photo the right way up, however the camera was held, and at most so many pixels long. */
export type UprightPhoto = (path: string, longest: number) => Promise<Jpeg>;
