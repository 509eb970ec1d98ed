import { screenPack } from '../../app/texts/common';

export const qrTexts = screenPack({
  showCode: ['把二維碼放進框內', '把二维码放进框内', 'Hold a QR code into the frame'],
  needsDisplay: [
    '看不到畫面？請以全螢幕使用PlumGrove。',
    '看不到画面？请全屏使用PlumGrove。',
    'Nothing to see? Open PlumGrove in full screen.',
  ],
  fromPhoto: ['從相片讀取', '从照片读取', 'Read from a photo'],
  noQRCode: ['這張相片沒有二維碼。', '这张照片没有二维码。', 'There is no QR code in this photo.'],
  invalidQRCode: [
    '這個二維碼不能在這裏打開。',
    '这个二维码不能在这里打开。',
    'This QR code can’t be opened here.',
  ],
  openPage: [
    '這個連結會離開PlumGrove。要打開嗎？\n%address%',
    '这个链接会离开PlumGrove。要打开吗？\n%address%',
    'This link leads out of PlumGrove. Open it?\n%address%',
  ],
  noCameraPermission: [
    '請在裝置的設定中，允許PlumGrove使用相機。',
    '请在设备的设置中，允许PlumGrove使用相机。',
    'Please allow PlumGrove to use the camera, in the settings of your device.',
  ],
  noMediaPermission: [
    '請在裝置的設定中，允許PlumGrove使用相片。',
    '请在设备的设置中，允许PlumGrove使用照片。',
    'Please allow PlumGrove to use the photos, in the settings of your device.',
  ],
  save: ['儲存', '保存', 'Save'],
  saved: ['二維碼已儲存到相片。', '二维码已保存到照片。', 'The QR code is among your photos now.'],

  course: ['（課程）', '（课程）', ' (course)'],
  sunnyleaf_answer: ['（參考答案）', '（参考答案）', ' (answers)'],
  sunnyleaf_recommend: ['（活動建議）', '（活动建议）', ' (ideas)'],
  drquill_answer: ['（活動冊答案）', '（活动册答案）', ' (answers)'],
  drquill_recommend: ['（教學資源手冊）', '（教学资源手册）', ' (handbook)'],
});
export type QrText = keyof typeof qrTexts;
