/** Hands a file to other apps or people. True when the device says that it has been done. */
export type ShareFile = (path: string) => Promise<boolean>;

export const SHARE_TITLE = 'File Sharing';
