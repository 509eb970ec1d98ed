import { device } from '../platform/device';
import type { App } from './App';
import { askPerson } from './talk';
import { screenPack } from './texts/common';

const texts = screenPack({
  noValidPhotoPath1: [
    '預設相機沒有傳回有效的相片，請嘗試從相簿選取。',
    '默认相机没有返回有效的照片，请尝试从相册选择。',
    'The default camera did not return a valid photo path, please try using the album to select a photo.',
  ],
  noValidPhotoPath2: [
    '所選相簿沒有傳回有效的相片，請嘗試其他相簿。',
    '所选相册没有返回有效的照片，请尝试其他相册。',
    'The selected album did not return a valid photo path, please try using another album.',
  ],
  noValidVideoPath1: [
    '預設攝錄機沒有傳回有效的影片，請嘗試從影片庫選取。',
    '默认摄像机没有返回有效的视频，请尝试从视频库选择。',
    'The default camera did not return a valid video path, please try using the video album to select a video.',
  ],
  noValidVideoPath2: [
    '所選影片庫沒有傳回有效的影片，請嘗試其他影片庫。',
    '所选视频库没有返回有效的视频，请尝试其他视频库。',
    'The selected video album did not return a valid video path, please try using another video album.',
  ],
});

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
  void askPerson(app, texts, refusal);
  return false;
}
