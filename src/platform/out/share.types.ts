/**
 * Hands a file to other apps or people. True when the device says that it has been done, false when it doesn't or when
 * somebody thought better of it. It fails when the file can't be handed over.
 */
export type ShareFile = (path: string) => Promise<boolean>;

export const SHARE_TITLE = 'PlumGrove';
