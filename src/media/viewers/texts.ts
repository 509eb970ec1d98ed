import { screenPack } from '../../app/texts/common';
import { playerTexts } from '../player/texts';

export const viewerTexts = screenPack({
  doYouOpenLink: ['要打開這個連結嗎？', '要打开这个链接吗？', 'Open this link?'],
  sharingCompleted: ['完成。', '完成。', 'Done.'],
  sharingFailed: [
    '未能分享檔案。請檢查網絡，然後再試。',
    '文件分享失败。请检查网络后重试。',
    'The file can’t be shared. Please check the network and try again.',
  ],
  assessment: ['批改', '批改', 'Mark'],
  noDocument: [
    '未能打開文件。請檢查網絡，然後再試。',
    '文件打开失败。请检查网络后重试。',
    'The document can’t be opened. Please check the network and try again.',
  ],

  // what a screen reader says
  share: ['分享', '分享', 'Share'],
  fullscreen: playerTexts.fullscreen,
  leave: playerTexts.leave,
});
export type ViewerText = keyof typeof viewerTexts;
