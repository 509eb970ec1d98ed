import { screenPack } from '../../app/texts/common';

const takeIt = [
  '完成題目，並把答案拍攝成影片或拍下圖片。',
  '完成题目，并把答案拍摄成影片或拍下图片。',
  'Complete "Family Exploration" by taking a video or picture. ',
] as const;

/** The words of the exploration. Like all of a lesson, they speak its language. */
export const sharingTexts = screenPack({
  mainCaption: [
    '請選擇一項活動，完成後上傳提交。',
    '请选择一项活动，完成後上传提交。',
    'Please do one of the following to complete the “Family Exploration”.',
  ],
  thinking: ['想一想', '想一想', 'Q & A'],
  brainstorm: ['動動腦', '动动脑', 'THINK'],
  worksheet: ['工作紙', '工作纸', 'WORKSHEET'],
  thinkingCaption: takeIt,
  brainstormCaption: takeIt,
  worksheetCaption: takeIt,

  pleaseUpload: ['上傳檔案', '上传档案', 'Upload File'],
  pleaseUpdate: ['變更檔案', '变更档案', 'Update File'],
  photoLibrary: ['圖片庫', '图片库', 'Photo Library'],
  failureMsg: ['上傳檔案失敗。', '上传档案失败。', 'Fail to upload the file.'],
  unknown: [
    '未能得知你們是否已提交作品。',
    '未能得知你们是否已提交作品。',
    'We could not find out whether you have handed in anything yet.',
  ],
  openAnswer: ['打開作品', '打开作品', 'Open the answer'],
  teacherComment: ['批改結果', '批改结果', 'Comment'],
  openMarkingResult: ['查看老師評論', '查看老师评论', "Teacher's Comment"],

  query: ['詢問', '询问', 'Confirmation'],
  openOrNot: ['你是否需要開啟檔案？', '你是否需要开启档案？', 'Do you want to open the file?'],
});
export type SharingText = keyof typeof sharingTexts;
