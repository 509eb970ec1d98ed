/** On Apple devices the first three; the system's own names on Android. */
export type PermissionName =
  'CAMERA' | 'PHOTO_LIBRARY' | 'MICROPHONE' | 'RECORD_AUDIO' | 'WRITE_EXTERNAL_STORAGE';
/** Blocked: refused, and the system doesn't ask again. */
export type PermissionStatus = 'granted' | 'unavailable' | 'denied' | 'blocked';
export type Statuses = Partial<Record<PermissionName, PermissionStatus>>;
export interface Permissions {
  check(names: PermissionName[]): Promise<Statuses>;
  request(names: PermissionName[]): Promise<Statuses>;
}
