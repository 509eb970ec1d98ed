/*
 * Holds the words of the photo cropper, each as a triple in the order traditional Chinese,
 * simplified Chinese, English. CropText is derived from the keys, so a misspelt key fails to
 * compile.
 */
import { screenPack } from '../../app/texts/common';

export const cropTexts = screenPack({
  title: ['相片編輯', '相片编辑', 'Photo Editor'],
  pleaseWait: ['請稍候，準備中。', '请稍候，准备中。', 'Please wait. The photo is being pre-rendered.'],
  doYouUpload: ['是否確定更換？', '是否确定更换？', 'Do you want to change?'],
  doYouExit: ['是否確定捨棄？', '是否确定舍弃？', 'Do you want to quit?'],
  cropFailure: [
    '相片生成出現問題，原因不明，請以其他裝置再嘗試。',
    '相片生成出现问题，原因不明，请以其他装置再尝试。',
    'There is an unknown error occurred during photo processing. Please use other mobile devices to retry.',
  ],
  mirror: ['左右反轉', '左右翻转', 'Mirror'],
  quarterTurn: ['旋轉', '旋转', 'Turn'],
  upsideDown: ['上下反轉', '上下翻转', 'Upside down'],
});
export type CropText = keyof typeof cropTexts;
