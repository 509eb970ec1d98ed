import { pieceTexts } from '../../lessons/pieces/texts';

/** Lessons of schools call some things otherwise than the course series. */
export const mixTexts = {
  ...pieceTexts,
  'tab.redirect': ['連結', '链接', 'Link'],
  'tab.redirect_rs': ['延伸學習', '延伸学习', 'More'],
  useExternalBrowser: ['在瀏覽器打開', '在浏览器打开', 'Open in the browser'],
  sayAgain: ['再說一次', '再说一次', 'Say it again'],
} as const;
export type MixText = keyof typeof mixTexts;
