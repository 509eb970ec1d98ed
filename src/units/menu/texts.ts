/*
 * Holds the wordings of the menu, three to an entry and always in the same order: traditional
 * Chinese, simplified Chinese, English. The place in the list is all that tells them apart, so a
 * new entry has to keep it. Keys with 'row.' are put together from an `item_type` when a row is
 * labelled, so a search for the whole key doesn't find that use.
 */
import { screenPack } from '../../app/texts/common';

/** The words of a unit's menu. Like all of a lesson, they speak its language and not that of the app. */
export const menuTexts = screenPack({
  notSupported: [
    'PlumGrove App不支援這種課件格式。',
    'PlumGrove App不支援这种课件格式。',
    'PlumGrove App does not support this resource type.',
  ],
  noSuitableLanguage: [
    '暫時沒有合適閣下所屬地區的課件語言提供。',
    '暂时没有合适您所属地区的课件语言提供。',
    'There is no resource language version suitable for your region.',
  ],
  courseMenu: ['課件目錄', '课件目录', 'Courseware Menu'],
  noContent: ['未有內容', '未有内容', 'No Content'],
  teachingPoint: ['教學重點', '教学重点', 'Teaching Point'],

  'news.MAIN': ['看影片', '看影片', 'Movie'],
  'news.MC': ['思考問題', '思考问题', 'Thinking'],
  'row.document': ['工作紙', '工作纸', 'Worksheet'],
  'row.game': ['互動時間', '互动时间', 'Interaction'],
  'row.guide': ['家長及教師指引', '家长及教师指引', 'Parents and Teachers Guide'],
  'row.missing': ['未能全部載入，請再試一次', '没有全部加载，请重试', 'Something is missing. Try again'],

  forGrownUps: ['家長與老師', '家长与老师', 'For grown-ups'],
  guide: ['家長及教師指引', '家长及教师指引', 'Guide for Parents & Teachers'],
  resource: ['學與教相關資源', '学与教相关资源', 'Learning & Teaching Resources'],
  worksheet: ['分階工作紙', '分阶工作纸', 'Worksheets'],
  language: ['目前語言-%voice%', '目前语言-%voice%', 'Language (selected) : %voice%'],
  inEnglish: ['English', 'English', 'English'],
  chooseLanguage: ['請選擇語言', '请选择语言', 'Choose Language'],
});
/**
 * Derived from the pack, so there is no second list of names to keep in step.
 */
export type MenuText = keyof typeof menuTexts;
