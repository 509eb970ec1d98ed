import { pieceTexts } from '../../lessons/pieces/texts';

/** Lessons of schools call some things otherwise than the course series. */
export const mixTexts = {
  ...pieceTexts,
  autoPlayIsOnMsg: [
    '請先切換回「所有部份」模式。',
    '请先切换回「所有部份」模式。',
    'Please switch to "All Sections" mode.',
  ],
  'tab.redirect': ['連結', '连结', 'Hyperlink'],
  'tab.redirect_rs': ['資源', '资源', 'Resources'],
  useExternalBrowser: ['使用外置瀏覽器開啟', '使用外置浏览器开启', 'Opened By External Browser'],
  fullscreen: ['全螢幕', '全屏', 'Full screen'],
  sayAgain: ['再說一次', '再说一次', 'Say it again'],
} as const;
export type MixText = keyof typeof mixTexts;
