/** How the device shows documents that aren't pages of the app's own making. */
export interface Documents {
  /** Whether it takes addresses of the web as they are, so that nothing has to be fetched before. */
  takesAddresses: boolean;
  /** Whether the system draws files that end so on a page of the app. */
  draws(extension: string): boolean;
}
