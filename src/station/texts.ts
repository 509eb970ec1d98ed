/*
 * Holds three game texts, each in traditional Chinese, simplified Chinese and English, in that
 * order.
 */
import { screenPack } from '../app/texts/common';

export const gameTexts = screenPack({
  pressToExit: ['按此離開', '按此离开', 'Click here to leave'],
  selectLanguage: ['選擇語言', '选择语言', 'Select Language'],
  noEngine: [
    '這個遊戲不能在這部裝置玩。',
    '这个游戏不能在这部装置玩。',
    'This game doesn’t run on this device.',
  ],
});
