import { screenPack } from '../../app/texts/common';

/** The words of a unit's menu. Like all of a lesson, they speak its language and not that of the app. */
export const menuTexts = screenPack({
  notSupported: [
    '這個內容不能在程式中打開。',
    '这个内容不能在应用中打开。',
    'This can’t be opened in the app.',
  ],
  noSuitableLanguage: [
    '這一課還沒有你所在地區的語言版本。',
    '这一课还没有您所在地区的语言版本。',
    'This lesson isn’t available in your region’s languages yet.',
  ],
  noContent: ['這裏還沒有內容', '这里还没有内容', 'There is nothing here yet'],
  teachingPoint: ['教學重點', '教学重点', 'What it teaches'],

  'news.MAIN': ['看影片', '看视频', 'Video'],
  'news.MC': ['想一想', '想一想', 'Think'],
  'row.document': ['工作紙', '练习纸', 'Worksheet'],
  'row.game': ['遊戲', '游戏', 'Game'],
  'row.missing': ['未能全部載入，請再試一次', '没有全部加载，请重试', 'Something is missing. Try again'],

  forGrownUps: ['家長與老師', '家长与老师', 'For grown-ups'],
  guide: ['家長老師指引', '家长老师指引', 'Guide'],
  resource: ['教學資源', '教学资源', 'Teaching material'],
  worksheet: ['工作紙', '练习纸', 'Worksheets'],
  language: ['語言：%voice%', '语言：%voice%', 'Language: %voice%'],
  chooseLanguage: ['請選擇語言', '请选择语言', 'Please choose a language'],
});
export type MenuText = keyof typeof menuTexts;
