import type { Work } from '../outbox/parcels';
import { fileExtension, fileName, isSound, mimeOf } from '../platform/fileTypes';
import { pictures } from '../ui/pictures';

export type { Work };

/** Phones film in two containers; the cloud takes both for one kind. */
const typeOf = (path: string): string => {
  const extension = fileExtension(path);
  return extension === 'mov' ? 'video/mp4' : mimeOf(extension);
};
export const workAt = (path: string, name = fileName(path)): Work => ({ path, name, type: typeOf(name) });

const PICTURES: Record<string, unknown> = {
  image: pictures.toolPhotoLibrary,
  video: pictures.toolVideoCamera,
};
/** What stands for it while it can't be seen itself. */
export const standInPicture = ({ path, type }: Work): number =>
  (isSound(path)
    ? pictures.toolRecorder
    : (PICTURES[type.replace(/\/.*/, '')] ?? pictures.toolDocument)) as number;
