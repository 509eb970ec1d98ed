import { screenPack } from '../../app/texts/common';

/** The words of the picture books. They speak the language of the lesson. */
export const bookTexts = screenPack({
  chooseGrade: ['請選擇年級', '请选择年级', 'Please choose the Grade'],
  noContent: ['未有內容', '未有内容', 'No Content'],

  MAIN: ['看動畫', '看动画', 'Animation'],
  STORYBOOK: ['聽故事', '听故事', 'Story'],
  MULTI: ['唱一唱', '唱一唱', 'Sing along'],
  EBOOK: ['翻圖書', '翻图书', 'Picture book'],
  GAME: ['玩遊戲', '玩游戏', 'Game'],
});
