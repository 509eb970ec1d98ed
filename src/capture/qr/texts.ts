/*
 * Holds the words for reading, showing and saving QR codes, as one pack made by screenPack. Every
 * entry is a triple in a fixed order: traditional Chinese, simplified Chinese, English. Code
 * refers to an entry by its key, so a wording can change without touching the screens.
 */
import { screenPack } from '../../app/texts/common';

/**
 * Only the place within a triple tells its language, so two strings that change places still
 * compile and appear to the wrong readers.
 */
export const qrTexts = screenPack({
  showCode: ['把二維碼放進框內', '把二维码放进框内', 'Hold a QR code into the frame'],
  needsDisplay: [
    '看不到畫面？請以全螢幕使用PlumGrove。',
    '看不到画面？请全屏使用PlumGrove。',
    'Nothing to see? Open PlumGrove in full screen.',
  ],
  fromPhoto: ['從相片讀取', '从照片读取', 'Read from a photo'],
  noQRCode: ['未偵測到圖像標籤。', '未侦测到图像标签。', 'No QRCode is detected.'],
  invalidQRCode: ['圖像標籤格式不符', '图像标签格式不符', 'The QRCode is invalid.'],
  getDataFailure: [
    '獲取資料不成功，課件可能已不存在。',
    '获取资料不成功，课件可能已不存在。',
    'Fail to get data. The courseware may no longer exist.',
  ],
  notSupported: [
    'PlumGrove App不支援這種課件格式。',
    'PlumGrove App不支援这种课件格式。',
    'PlumGrove App does not support this resource type.',
  ],
  noCameraPermission: [
    '請檢查你是否已經允許PlumGrove對相機的使用權限。',
    '请检查你是否已经允许PlumGrove对相机的使用权限。',
    'Please check whether PlumGrove App is allowed to use the Camera.',
  ],
  noMediaPermission: [
    '請檢查你是否已經允許PlumGrove對相片庫/儲存空間的使用權限。',
    '请检查你是否已经允许PlumGrove对相片库/储存空间的使用权限。',
    'Please check whether PlumGrove App is allowed to use the Photos Library/Storage.',
  ],
  save: ['保存', '保存', 'Save'],
  saved: ['二維碼已被保存至圖片庫。', '二维码已被保存至图片库。', 'The QRCode is saved to photo library.'],

  course: ['(課程)', '(课程)', '(COURSE)'],
  sunnyleaf_answer: ['(參考答案)', '(参考答案)', '(ANSWER FOR REFERENCE)'],
  sunnyleaf_recommend: ['(活動建議)', '(活动建议)', '(ACTIVITY RECOMMENDED)'],
  drquill_answer: ['(活動冊答案)', '(活动册答案)', '(ANSWER OF ACTIVITY BOOK)'],
  drquill_recommend: ['(教學資源手冊)', '(教学资源手册)', '(TEACHER GUIDE)'],
});
/**
 * Taken from the pack itself, which leaves no second list of keys to keep in step.
 */
export type QrText = keyof typeof qrTexts;
