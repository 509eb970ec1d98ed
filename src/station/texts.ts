import { screenPack } from '../app/texts/common';

export const gameTexts = screenPack({
  pressToExit: ['離開遊戲', '离开游戏', 'Leave the game'],
  selectLanguage: ['請選擇語言', '请选择语言', 'Please choose a language'],
  noEngine: [
    '這個遊戲不能在這部裝置玩。',
    '这个游戏不能在这台设备玩。',
    'This game doesn’t run on this device.',
  ],
});
