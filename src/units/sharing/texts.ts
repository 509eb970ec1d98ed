/*
 * Supplies the labels and captions for choosing an activity, uploading or replacing work and
 * reading the teacher's comment, as triples in the same language order as campaignTexts. Identical
 * Chinese forms, as in hints, are still written twice to keep English third.
 */
import { screenPack } from '../../app/texts/common';

/** The words of the exploration. Like all of a lesson, they speak its language. */
export const sharingTexts = screenPack({
  hints: ['提示', '提示', 'Hints'],
  mainCaption: [
    '請選擇一項活動，完成後上傳提交。',
    '请选择一项活动，完成后上传提交。',
    'Please do one of the following to complete the “Family Exploration”.',
  ],
  thinking: ['想一想', '想一想', 'Q & A'],
  brainstorm: ['動動腦', '动动脑', 'THINK'],
  worksheet: ['工作紙', '工作纸', 'WORKSHEET'],
  thinkingCaption: [
    '完成題目，並把答案拍攝成影片或拍下圖片。',
    '完成题目，并把答案拍摄成影片或拍下图片。',
    'Complete "Family Exploration" by taking a video or picture. ',
  ],

  pleaseUpload: ['上傳檔案', '上传档案', 'Upload File'],
  pleaseUpdate: ['變更檔案', '变更档案', 'Update File'],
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
  teacherComment: ['批改結果', '批改结果', 'Comment'],
  openMarkingResult: ['查看老師評論', '查看老师评论', "Teacher's Comment"],

  openOrNot: ['你是否需要開啟檔案？', '你是否需要开启档案？', 'Do you want to open the file?'],
});
/**
 * Taken from sharingTexts itself, so code typed with it is checked against the keys of the pack.
 */
export type SharingText = keyof typeof sharingTexts;
