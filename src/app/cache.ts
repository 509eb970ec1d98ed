import { files } from '../platform/files';
import type { Folder } from '../platform/files.types';

const FOLDERS: Folder[] = ['temporary', 'library', 'documents', 'caches'];
const MEDIA = new Set(
  'mp4 3gp m3gp mov mp3 wav gif bmp jpg jpeg png webp pdf doc docx xls xlsx ppt pptx ppsx txt'.split(' '),
);
/** A download that was cut off with the app. */
const unfinished = (name: string): string => name.replace(/\.part$/, '');
/** Downloads may go; what a child has recorded stays. */
export const isCleared = (name: string): boolean =>
  MEDIA.has((unfinished(name).split('.').pop() ?? '').toLowerCase()) && !name.includes('_myvoice');

export async function clearCache(): Promise<void> {
  const lists = await Promise.all(FOLDERS.map((folder) => files.list(folder).catch((): string[] => [])));
  for (const [place, folder] of FOLDERS.entries()) {
    try {
      for (const name of (lists[place] ?? []).reverse().filter(isCleared))
        await files.remove(files.at(folder, name));
    } catch {
      // Another run is clearing this folder.
    }
  }
}
