export interface FileOpener {
  /** Whether it takes addresses of the web as they are, so that nothing has to be fetched before. */
  takesAddresses: boolean;
  /** Shows a file in another app. False when the device has none for that type. */
  open(place: string, mime: string): Promise<boolean>;
}
