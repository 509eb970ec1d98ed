export interface FileOpener {
  /** Whether it takes addresses of the web as they are, so that nothing has to be fetched before. */
  takesAddresses: boolean;
  /** Whether the system draws files that end so on a page of the app. */
  draws(extension: string): boolean;
  /** Shows a file in another app. False when the device has none for that type. */
  open(place: string, mime: string): Promise<boolean>;
}
