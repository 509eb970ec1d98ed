import { device } from '../platform/device';
import { extensionsFor } from '../platform/fileTypes';
import type { App } from './App';
import { askPerson } from './talk';
import { screenPack } from './texts/common';

const texts = screenPack({
  photoCamera: [
    '預設相機沒有傳回有效的相片，請嘗試從相簿選取。',
    '默认相机没有返回有效的照片，请尝试从相册选择。',
    'The default camera did not return a valid photo path, please try using the album to select a photo.',
  ],
  videoCamera: [
    '預設攝錄機沒有傳回有效的影片，請嘗試從影片庫選取。',
    '默认摄像机没有返回有效的视频，请尝试从视频库选择。',
    'The default camera did not return a valid video path, please try using the video album to select a video.',
  ],
});
const KINDS = { photoCamera: 'image', videoCamera: 'video' } as const;

function isUsable(path: string, extensions: readonly string[]): boolean {
  const extension = path.slice(path.lastIndexOf('.') + 1);
  // "jpg" and "JPG" both go on to the list, while "Jpg" fails for its mixed case.
  const isOneCase = extension === extension.toLowerCase() || extension === extension.toUpperCase();
  return path.startsWith('content://') || (isOneCase && extensions.includes(extension.toLowerCase()));
}

/** Some Android cameras hand back what can't be used; the user is told to try another way. */
export function validateAlbumPath(app: App, camera: keyof typeof KINDS, path: string): boolean {
  // Three pieces take two slashes: "/a/b.jpg" has them, "a/b.jpg" does not.
  const isPath = path.split('/').length >= 3;
  if (device.os === 'ios' || (isPath && isUsable(path, extensionsFor('camera', KINDS[camera])))) return true;
  void askPerson(app, texts, camera);
  return false;
}
