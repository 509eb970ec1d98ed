/*
 * Holds the words of the homework screens, each in traditional Chinese, simplified Chinese and
 * English. The type of the keys is derived from the table, so code that asks for a missing key
 * doesn't compile. A smaller pack for handing in is picked out of the same entries, which keeps
 * both in step.
 */
import { screenPack } from '../../app/texts/common';
import { captureTexts } from '../../capture/texts';

/** Over all but how an upload has ended. */
const hints = ['提示', '提示', 'Hints'] as const;

/**
 * The order of the three languages must be the same in each entry, as only the place tells them
 * apart. The keys named after kinds of files are looked up by that kind when a file has no name,
 * so renaming one breaks the lookup.
 */
export const homeworkTexts = screenPack({
  message: hints,
  confirmation: hints,

  projectDescription: ['任務說明：', '任务说明：', 'Description:'],
  noProjectDescription: ['沒有說明文字', '没有说明文字', 'No description'],
  readAloud: ['讀出來', '读出来', 'Read aloud'],
  relevantFiles: ['檔案：', '档案：', 'Documents: '],
  document: ['DOC格式', 'DOC格式', 'DOC'],
  spreadsheet: ['XLS格式', 'XLS格式', 'XLS'],
  presentation: ['PPT格式', 'PPT格式', 'PPT'],
  image: ['圖像格式', '图像格式', 'IMAGE'],
  pdf: ['PDF格式', 'PDF格式', 'PDF'],
  video: ['視頻格式', '视频格式', 'VIDEO'],
  audio: ['音頻格式', '音频格式', 'AUDIO'],

  uploadHomework: ['上載作品', '上载作品', 'Upload Homework'],
  severalPhotos: ['多選圖片庫', '多选图片库', 'Multiple Selection Photo Library'],
  reuploadHomework: ['重新上載', '重新上载', 'Re-upload Homework'],
  openHomework: ['打開作品', '打开作品', 'Open the Homework'],
  openMarkingResult: ['查看老師評論', '查看老师评论', "Teacher's Comment"],
  markHomework: ['批改功課', '批改功课', 'Marking'],

  markingTime: ['功課批改時間：', '功课批改时间：', 'Marking Time:'],
  markingComment: ['老師文字留言：', '老师文字留言：', "Teacher's Comment:"],
  markingCommentVoice: ['老師語音留言：', '老师语音留言：', "Teacher's Voice Message:"],
  markingCommentFile: ['老師附帶文件：', '老师附带文件：', "Teacher's Appended File:"],
  isHighlight: ['已被選為貼堂作品', '已被选为贴堂作品', 'Selected to Showcase'],

  /** Whoever helps a family asks for the type. */
  failureMsg: ['上傳檔案失敗。%type%', '上传档案失败。%type%', 'Fail to upload the file.%type%'],
  timeout: captureTexts.timeout,
  busy: [
    '系統繁忙中，請稍後再嘗試。',
    '系统繁忙中，请稍后再尝试。',
    'System is busy, please try again later.',
  ],
  /** A task that didn't come can only be left. */
  iGotIt: ['返回上一頁', '返回上一页', 'Go Back'],
});
export type HomeworkText = keyof typeof homeworkTexts;

/**
 * The entry severalPhotos goes by the name photoLibrary in the pack below.
 */
const { message, confirmation, failureMsg, severalPhotos: photoLibrary } = homeworkTexts;
/** What is said while a work is made and handed in. */
export const handInTexts = { hints, message, confirmation, failureMsg, photoLibrary };
