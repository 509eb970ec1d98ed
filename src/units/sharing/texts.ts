import { screenPack } from '../../app/texts/common';

/** The words of the exploration. Like all of a lesson, they speak its language. */
export const sharingTexts = screenPack({
  mainCaption: ['選一個活動，一起做吧！', '选一个活动，一起做吧！', 'Choose one, and do it together!'],
  thinking: ['想一想', '想一想', 'Think'],
  brainstorm: ['動動腦', '动动脑', 'Try it out'],
  worksheet: ['工作紙', '练习纸', 'Worksheet'],
  thinkingCaption: ['拍一張相片或一段影片', '拍一张照片或一段视频', 'Take a photo or a video of it'],

  pleaseUpload: ['提交作品', '提交作品', 'Hand in your work'],
  pleaseUpdate: ['換一份作品', '换一份作品', 'Hand in another instead'],
  forAllIdeas: [
    '這份作品適用於以上所有活動',
    '这份作品适用于以上所有活动',
    'This work is for all the activities',
  ],
  unknown: [
    '未能得知你們有沒有提交作品。',
    '不知道你们有没有提交作品。',
    'We could not find out whether you have handed in anything yet.',
  ],
  openAnswer: ['打開作品', '打开作品', 'Open the work'],
  openMarkingResult: ['老師的評語', '老师的评语', 'What the teacher says'],

  openOrNot: ['要打開這份工作紙嗎？', '要打开这份练习纸吗？', 'Open this worksheet?'],
});
export type SharingText = keyof typeof sharingTexts;
