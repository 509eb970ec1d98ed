export type LibraryKind = 'photo' | 'video';
export interface LibraryItem {
  id: string;
  /** What it looks like; a film shows its first picture, where the device tells it. */
  picture: string;
  /** Where the file lies, once it is needed. */
  path: () => Promise<string>;
  name: string;
  /** As the device knows it; a name may say nothing, or something else. */
  type?: string;
}
export interface Library {
  /** Has photos or films chosen in the device's own window; gives none when that was left, nothing while it is open. */
  choose(kind: LibraryKind, most: number): Promise<LibraryItem[] | undefined>;
  /** Adds a picture. False when the device doesn't take it. */
  savePhoto(path: string): Promise<boolean>;
}
