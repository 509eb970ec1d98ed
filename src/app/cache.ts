import { files } from '../platform/files';
import type { Folder } from '../platform/files.types';
import { extensionsFor, fileName } from '../platform/fileTypes';

const FOLDERS: Folder[] = ['temporary', 'library', 'documents', 'caches'];
const MEDIA = new Set(extensionsFor('cache'));
/** Downloads may go, and what was cut off with the app; what a child has recorded or not yet handed in stays. */
export function isCleared(name: string): boolean {
  const whole = name.replace(/\.part$/, '');
  const isMedia = MEDIA.has((whole.split('.').pop() ?? '').toLowerCase());
  return isMedia && (whole !== name || !/_myvoice|_unsent/.test(name));
}

/** Where works lie of which a full device has taken no copy, and photos that nobody has been told of yet. */
export const spared = new Set<string>();
const isSpared = (path: string): boolean => [...spared].some((one) => fileName(one) === fileName(path));

const clearedIn = async (folder: Folder): Promise<string[]> =>
  (await files.list(folder).catch((): string[] => []))
    .reverse()
    .filter(isCleared)
    .map((name) => files.at(folder, name))
    .filter((path) => !isSpared(path));

export async function clearCache(): Promise<void> {
  for (const paths of await Promise.all(FOLDERS.map(clearedIn))) {
    try {
      for (const path of paths) await files.remove(path);
    } catch {
      // Another run is clearing this folder.
    }
  }
}

/** How many bytes that would free. */
export async function cacheSize(): Promise<number> {
  const paths = (await Promise.all(FOLDERS.map(clearedIn))).flat();
  const sizes = await Promise.all(paths.map((path) => files.size(path).catch(() => 0)));
  return sizes.reduce((sum, size) => sum + size, 0);
}
