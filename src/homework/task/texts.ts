import { screenPack } from '../../app/texts/common';

export const homeworkTexts = screenPack({
  projectDescription: ['要做甚麼：', '要做什么：', 'What to do:'],
  noProjectDescription: ['沒有說明', '没有说明', 'There is no description'],
  readAloud: ['讀出來', '读出来', 'Read aloud'],
  relevantFiles: ['檔案：', '文件：', 'Files:'],
  document: ['文件', '文件', 'Document'],
  spreadsheet: ['表格', '表格', 'Table'],
  presentation: ['簡報', '演示文稿', 'Slides'],
  image: ['圖片', '图片', 'Picture'],
  pdf: ['PDF', 'PDF', 'PDF'],
  video: ['影片', '视频', 'Video'],
  audio: ['聲音', '声音', 'Sound'],

  uploadHomework: ['提交功課', '提交作业', 'Hand in homework'],
  reuploadHomework: ['重新提交', '重新提交', 'Hand in another instead'],
  openHomework: ['打開作品', '打开作品', 'Open the work'],
  openMarkingResult: ['老師的評語', '老师的评语', 'What the teacher says'],
  markHomework: ['批改功課', '批改作业', 'Mark homework'],

  markingTime: ['批改時間：', '批改时间：', 'Marked:'],
  markingComment: ['評語：', '评语：', 'Comment:'],
  markingCommentVoice: ['語音評語：', '语音评语：', 'Voice message:'],
  markingCommentFile: ['老師的文件：', '老师的文件：', 'File:'],
  isHighlight: ['已在貼堂區展出', '已在作品墙展出', 'It hangs in the Showcase'],

  busy: [
    '系統繁忙中，請稍後再嘗試。',
    '系统繁忙中，请稍后再尝试。',
    'System is busy, please try again later.',
  ],
  /** A task that didn't come can only be left. */
  iGotIt: ['返回', '返回', 'Back'],
});
export type HomeworkText = keyof typeof homeworkTexts;
