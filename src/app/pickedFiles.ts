import { device } from '../platform/device';
import type { App } from './App';
import { askPerson } from './talk';

type AlbumType = 'photoCamera' | 'photoAlbum' | 'videoCamera' | 'videoAlbum';
interface Picked {
  assets?: { uri?: string; fileName?: string }[];
}
const PHOTO = ['jpg', 'jpeg', 'png'];
const VIDEO = ['mp4', 'mov', '3gp'];
const KINDS = {
  photoCamera: { extensions: PHOTO, refusal: 'noValidPhotoPath1' },
  photoAlbum: { extensions: PHOTO, refusal: 'noValidPhotoPath2' },
  videoCamera: { extensions: VIDEO, refusal: 'noValidVideoPath1' },
  videoAlbum: { extensions: VIDEO, refusal: 'noValidVideoPath2' },
} as const;

const isPath = (text = ''): boolean => text.split('/').length >= 3;
function isUsable(path: string, extensions: readonly string[]): boolean {
  const extension = path.slice(path.lastIndexOf('.') + 1);
  const isOneCase = extension === extension.toLowerCase() || extension === extension.toUpperCase();
  return path.startsWith('content://') || (isOneCase && extensions.includes(extension.toLowerCase()));
}

/** Some Android cameras and albums hand back what can't be used; the user is told to try another way. */
export function validateAlbumPath(app: App, albumType: AlbumType, { assets }: Picked): boolean {
  if (device.os === 'ios') return true;
  const { extensions, refusal } = KINDS[albumType];
  const { uri, fileName } = assets?.[0] ?? {};
  const path = albumType === 'videoAlbum' && isPath(fileName) ? fileName : uri;
  if (path && isPath(path) && isUsable(path, extensions)) return true;
  void askPerson(app, app._langPack, refusal);
  return false;
}
