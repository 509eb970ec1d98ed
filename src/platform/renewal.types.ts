export interface Renewal {
  /** New versions come from a store. Else whoever opens the app has the newest that its host has. */
  hasStore: boolean;
  /**
   * Fetches a part that stays out of the first download. Where its file has gone, the host has a new release: then that
   * is loaded, unless somebody is writing and hasn't asked for it.
   */
  fetchPart<Part>(load: () => Promise<Part>, isAsked?: boolean): Promise<Part>;
  /** Begins anew with the release that the host has, if it is another. */
  renew(isAsked?: boolean): Promise<void>;
}
