import { screenPack } from '../../app/texts/common';

export const cropTexts = screenPack({
  title: ['調整相片', '调整照片', 'Fit the photo'],
  pleaseWait: ['正在準備相片…', '正在准备照片…', 'Getting the photo ready…'],
  doYouUpload: ['要使用這張相片嗎？', '要使用这张照片吗？', 'Use this photo?'],
  doYouExit: ['不使用這張相片嗎？', '不使用这张照片吗？', 'Leave without the photo?'],
  cropFailure: [
    '未能調整相片，請選另一張。',
    '照片调整失败，请选另一张。',
    'This photo can’t be used. Please choose another one.',
  ],
  mirror: ['左右反轉', '左右翻转', 'Mirror'],
  quarterTurn: ['旋轉', '旋转', 'Turn'],
  upsideDown: ['上下反轉', '上下翻转', 'Upside down'],
});
export type CropText = keyof typeof cropTexts;
