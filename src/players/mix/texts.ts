import { pieceTexts } from '../../lessons/pieces/texts';

/** Lessons of schools call some things otherwise than the course series. */
export const mixTexts = {
  ...pieceTexts,
  'tab.redirect': ['連結', '连结', 'Hyperlink'],
  'tab.redirect_rs': ['資源', '资源', 'Resources'],
  useExternalBrowser: ['使用外置瀏覽器開啟', '使用外置浏览器开启', 'Opened By External Browser'],
  sayAgain: ['再說一次', '再说一次', 'Say it again'],
} as const;
export type MixText = keyof typeof mixTexts;
