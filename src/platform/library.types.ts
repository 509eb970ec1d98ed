export type LibraryKind = 'photo' | 'video';
export interface LibraryItem {
  id: string;
  /** What it looks like; a film shows its first picture. */
  picture: string;
  /** Where the file lies, once it is needed. */
  path: () => Promise<string>;
  name: string;
  /** As the device knows it; a name may say nothing, or something else. */
  type?: string;
}
export interface Library {
  /** Photos or films of the device from the newest on, from that place on. */
  list(kind: LibraryKind, from: number, count: number): Promise<{ items: LibraryItem[]; hasMore: boolean }>;
  /** Where a device doesn't open its library, files are chosen in a window of its own. */
  choose?: (kind: LibraryKind, several: boolean) => Promise<LibraryItem[]>;
  /** Adds a picture. False when the device doesn't take it. */
  savePhoto(path: string): Promise<boolean>;
}
