export type LibraryKind = 'photo' | 'video';
export interface LibraryItem {
  id: string;
  /** What it looks like; a film shows its first picture, where the device tells it. */
  picture: string;
  path: string;
  /** Makes a photo that only some can read into one that all can. */
  jpeg?: () => Promise<string>;
  name: string;
  /** As the device knows it; a name may say nothing, or something else. */
  type?: string;
}
export interface Chosen {
  items: LibraryItem[];
  /** Some of it lies in a cloud only, and couldn't be fetched. */
  isIncomplete?: boolean;
}
export interface Library {
  /** What was chosen is fetched, or made smaller, before it is handed over. */
  takesTime: boolean;
  /** Has photos or films chosen in the device's own window; gives none when that was left, nothing while it is open. */
  choose(kind: LibraryKind, most: number): Promise<Chosen | undefined>;
  /** Adds a picture. False when the device doesn't take it. */
  savePhoto(path: string): Promise<boolean>;
}
