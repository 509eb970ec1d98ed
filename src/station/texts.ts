import { screenPack } from '../app/texts/common';

export const gameTexts = screenPack({
  pressToExit: ['按此離開', '按此离开', 'Click here to leave'],
  selectLanguage: ['選擇語言', '选择语言', 'Select Language'],
  noEngine: [
    '這部裝置沒有這個遊戲需要的引擎。',
    '这台设备没有这个游戏需要的引擎。',
    "This device doesn't have the engine that this game needs.",
  ],
  /** What Putonghua is called in Taiwan. */
  mandarin: ['國語', '国语', 'PUTONGHUA'],
});
